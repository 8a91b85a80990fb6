import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';

import { useAuthentication } from '@/core/session/Authentication';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { type StyledPart, StyleText } from '@/ui/atoms/StyleText';
import { TitleText } from '@/ui/atoms/texts';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';

type Props = {
  /** One list of plain and bold parts for each paragraph. */
  content: readonly (readonly StyledPart[])[];
  buttons: ReactNode;
  imgSrc: ImageSourcePropType;
  goBack: () => void;
  onLayout?: ViewProps['onLayout'];
};

/** Sends the customer to another app of the company. */
export function RedirectToAppTemplate({ content, buttons, imgSrc, goBack, onLayout }: Props) {
  const name = useAuthentication().userInfo?.firstName?.trim() ?? '';
  return (
    <TemplateOrganism>
      <ScrollArea contentContainerStyle={styles.page} onLayout={onLayout}>
        <ActionBarArrow onPress={goBack} />
        <Image source={imgSrc} aria-hidden style={styles.picture} />
        <TitleText textContent={texts.getHiYoureOnAppPortavoText({ name })} fontSize={20} />
        {content.map((parts, index) => (
          // eslint-disable-next-line react/no-array-index-key -- paragraphs never move
          <StyleText key={index} content={parts} customStyle={styles.paragraph} />
        ))}
        <View style={styles.buttons}>{buttons}</View>
      </ScrollArea>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24, paddingTop: 0, gap: 8 },
  picture: { width: 160, height: 160, alignSelf: 'center' },
  paragraph: { fontSize: 16, lineHeight: 24 },
  buttons: {
    minHeight: 128,
    marginTop: 'auto',
    paddingTop: 16,
    gap: 8,
    justifyContent: 'space-between',
  },
});
