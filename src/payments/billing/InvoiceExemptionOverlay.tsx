/*
 * Shows a small modal about the free first month, with one button that leads back to the payments.
 * Visibility belongs to the parent: the modal and the button share one callback, and nothing here
 * hides the modal by itself.
 */
import { StyleSheet } from 'react-native';

import { ButtonPrimary } from '@/ui/atoms/buttons';
import { StyleText } from '@/ui/atoms/StyleText';
import { TitleText } from '@/ui/atoms/texts';
import { Alert } from '@/ui/icons/Icon';
import { DefaultModal } from '@/ui/sheets/DefaultModal';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

/**
 * `handleVisibility` gets no new value from the button, so the parent has to change `isVisible` in
 * it.
 */
type Props = { isVisible: boolean; handleVisibility: () => void };

/**
 * Also the beginning of the button's tag, so changing it renames both.
 */
const tagId = 'modal_primeiros_30_dias_gratis';
/**
 * Serves as the visible heading and as the modal's label, which keeps the two the same.
 */
const title = 'Zelto Fibra';

/** Tells a new customer that the first month costs nothing. */
export function InvoiceExemptionOverlay({ isVisible, handleVisibility }: Props) {
  const { colors } = useTheme().theme;
  return (
    <DefaultModal {...{ isVisible, handleVisibility, tagId }} label={title} width={300}>
      <Alert width={32} style={{ color: colors.green }} />
      <TitleText
        textContent={title}
        fontSize={20}
        fontFamily={fontFamily.openSansBold}
        style={styles.title}
      />
      <StyleText
        content={[
          texts.getYouAreEnjoyingInternetWithTheText(),
          { text: texts.getFirstThirtyDaysFreeText(), bold: true },
        ]}
        customStyle={styles.message}
      />
      <ButtonPrimary
        title={texts.getBackToPaymentsText()}
        tagId={`${tagId}_btn_voltar_para_pagamentos`}
        onPress={handleVisibility}
      />
    </DefaultModal>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16 },
  message: { fontSize: 16, lineHeight: 24, marginTop: 8, marginBottom: 24 },
});
