import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitleText } from '@/ui/atoms/texts';
import { ActionBarWithIcon } from '@/ui/bars/actionBars';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { ResultBody } from '@/ui/results/ResultBody';

type Props = {
  title: string;
  titleFontSize?: number;
  children: ReactNode;
  buttons: ReactNode;
};

/** One step of the change of address: a title and what it asks, which scroll above its buttons. */
export const StepTemplate = ({ title, titleFontSize = 24, children, buttons }: Props) => (
  <TemplateOrganism>
    <RoundedCornerTemplateOrganism padding={[0, 0, 24, 24]}>
      <ActionBarWithIcon rounded />
      <ResultBody buttons={<View style={styles.buttons}>{buttons}</View>}>
        <View style={styles.body}>
          <TitleText textContent={title} fontSize={titleFontSize} />
          {children}
        </View>
      </ResultBody>
    </RoundedCornerTemplateOrganism>
  </TemplateOrganism>
);

const styles = StyleSheet.create({ body: { gap: 16 }, buttons: { gap: 8 } });
