import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { DefaultIcon } from '@/ui/atoms/DefaultIcon';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { SimpleText } from '@/ui/atoms/texts';
import {
  DefaultDialogOrganismV2,
  type DefaultDialogOrganismV2Props,
} from '@/ui/sheets/DefaultDialogOrganismV2';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import type { RichTextSegment } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

type Props = Omit<DefaultDialogOrganismV2Props, 'label' | 'bodyContent'> & {
  /** A sign of `DefaultIcon`, or a drawing. */
  icon?: string | ReactElement;
  title: string;
  titleFont?: string;
  content: string | readonly RichTextSegment[];
};

/** The dialog of all changes of payment: a sign, a title and a paragraph above the buttons. */
export const PaymentMethodDialog = ({
  icon,
  title,
  titleFont = fontFamily.simplonBold,
  content,
  ...dialog
}: Props) => (
  <DefaultDialogOrganismV2
    {...dialog}
    label={title}
    contentStyle={styles.content}
    bodyContent={
      <TextIconBody
        iconContent={typeof icon === 'string' ? <DefaultIcon iconType={icon} /> : icon}
        headerContent={
          <SimpleText
            role="heading"
            textContent={title}
            fontSize={20}
            lineHeight={24}
            fontFamily={titleFont}
          />
        }
        bodyContent={<StyleTextV2 content={content} />}
      />
    }
  />
);

const styles = StyleSheet.create({ content: { gap: 24, paddingBottom: 24 } });
