import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { Icon } from '@/ui/icons/Icon';
import { useTheme } from '@/ui/theme/theme';

import type { ScheduleInfoRow } from './visit';
import { VisitBar, VisitPage } from './VisitPage';

type Props = {
  bar?: ReactNode;
  title: string;
  titleFontSize?: number;
  infoList: readonly ScheduleInfoRow[];
  primaryButtonTitle: string;
  secondaryButtonTitle: string;
  confirmationClick: () => void;
  secondaryButtonClick: () => void;
};

/** A whole screen: what is about to be sent, to confirm or to change. */
export const VisitReview = ({ bar = <VisitBar />, titleFontSize = 24, ...props }: Props) => (
  <VisitPage
    bar={bar}
    buttons={
      <>
        <ButtonPrimary
          testID="confirmaVisitaButton"
          title={props.primaryButtonTitle}
          onPress={props.confirmationClick}
        />
        <ButtonHyperLink
          testID="alterarDatasButton"
          title={props.secondaryButtonTitle}
          onPress={props.secondaryButtonClick}
        />
      </>
    }
  >
    <TitleText textContent={props.title} fontSize={titleFontSize} />
    {props.infoList.map((row) => (
      <ScheduleInfoItem key={row.title} {...row} />
    ))}
  </VisitPage>
);

function ScheduleInfoItem({ title, content, icon }: ScheduleInfoRow) {
  const color = useTheme().theme.colors.light_black_text;
  return (
    <View style={styles.row}>
      <Icon testID={`${title}Icon`} name={icon} width={20} style={{ color }} />
      <View style={styles.texts}>
        <SubtitleText textContent={title} />
        <MessageText textContent={content} fontSize={14} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20, marginTop: 14 },
  texts: { flex: 1, gap: 4 },
});
