/*
 * Lists the contracts that can be cancelled as touchable rows and hands the pressed one to the
 * caller. It keeps no state of its own: the list and the callback come in as props, and the screen
 * view is reported from an effect. The styles are built from the theme's colours.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import type { Contract } from '@/core/store/records';
import { useAnalytics, useTheme } from '@/hooks';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { ChevronRight } from '@/ui/icons/Icon';
import { fontFamily } from '@/ui/theme/fonts';
import { themed } from '@/ui/theme/theme';

type Props = {
  tagScreenName: string;
  contracts: readonly Contract[];
  /**
   * Gets the whole contract, not just its gpon.
   */
  onPressCancel: (contract: Contract) => void;
};

/**
 * Rows are keyed by gpon, so two contracts with the same gpon would clash. An address is passed on
 * when it is longer than two characters: "Rua 1" is shown, ", " is not.
 */
export function SelectContract({ tagScreenName, contracts, onPressCancel }: Props) {
  const { changeScreen } = useAnalytics();
  const { colors } = useTheme().theme;
  const styles = useStyles();
  // Runs after the first render, and again when the tag name changes.
  useEffect(() => changeScreen(tagScreenName), [changeScreen, tagScreenName]);

  return (
    <View style={styles.list}>
      <TitleText textContent="Selecione qual produto deseja cancelar " fontSize={20} />
      {contracts.map((contract) => (
        <Touchable
          key={contract.gpon}
          tagId={`btn_produto_${contract.products?.[0]?.name ?? ''}`}
          onPress={() => onPressCancel(contract)}
          style={styles.box}
        >
          <View style={styles.names}>
            <MessageText
              textContent={contract.title}
              fontFamily={fontFamily.simplonMedium}
              numberOfLines={1}
            />
            <MessageText
              textContent={contract.addressFull?.length > 2 && contract.addressFull}
              fontFamily={fontFamily.simplonRegular}
              fontSize={14}
              color={colors.neutral_black_text}
            />
          </View>
          <ChevronRight style={{ color: colors.green }} />
        </Touchable>
      ))}
    </View>
  );
}

const useStyles = themed(({ colors }) => ({
  list: { gap: 15 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.gray_disabled_redesign,
  },
  names: { flex: 1 },
}));
