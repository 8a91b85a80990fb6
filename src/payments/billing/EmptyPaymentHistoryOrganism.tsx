/*
 * Fills the payment history with a badge and a short message when there is no paid bill to list.
 */
import { View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { SimpleText } from '@/ui/atoms/texts';
import { RippedFile } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { themed } from '@/ui/theme/theme';

export function EmptyPaymentHistoryOrganism() {
  // Defined further down as a constant, which works because it is first called on render, after
  // the module has loaded.
  const styles = useStyles();
  const onLayout = useViewTag('historico_de_pagamentos_nao_existem_contas_no_seu_historico');
  return (
    <View onLayout={onLayout} style={styles.block}>
      <View style={styles.badge}>
        <RippedFile width={26} height={33} />
      </View>
      <SimpleText
        textContent={texts.getThereAreStillNoBillsInYourHistoryText()}
        fontSize={14}
        textAlign="center"
      />
    </View>
  );
}

/**
 * A hook, since the border takes its colour from the current theme; call it only inside a
 * component. The badge is round because its radius of 32 is half its side of 64.
 */
const useStyles = themed(({ colors }) => ({
  block: {
    minHeight: 150,
    marginBottom: 24,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
  },
  badge: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: colors.light_gray,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
