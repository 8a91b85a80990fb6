import { type ComponentRef, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import type { Contract } from '@/core/store/records';
import { useDispatch } from '@/core/store/store';

import { ScrollArea } from '../atoms/ScrollArea';
import { SimpleText } from '../atoms/texts';
import { Touchable } from '../atoms/Touchable';
import { Icon } from '../icons/Icon';
import type { SheetRef } from '../sheets/Sheet';
import { texts } from '../texts/texts';
import { fontFamily } from '../theme/fonts';
import { useTheme } from '../theme/theme';
import { ContractListDialogOrganism } from './ContractListDialogOrganism';
import { received, selectContract } from './selectContract';
import { TabListContractsItem } from './TabListContractsItem';

type Props = { contracts: readonly Contract[]; currentSelectedContract?: Contract };

/** Shows which of the customer's contracts is selected and lets him change it. */
export function TabListContracts({ contracts, currentSelectedContract }: Props) {
  const dispatch = useDispatch();
  const sheet = useRef<SheetRef>(null);
  return (
    <View testID="contractSelector">
      {contracts.length < 4 ? (
        <Tabs {...{ contracts, currentSelectedContract }} />
      ) : (
        <View style={styles.row}>
          <View role="tablist" style={styles.selected}>
            <TabListContractsItem
              gpon={currentSelectedContract?.gpon ?? ''}
              title={currentSelectedContract?.title ?? ''}
              currentSelectedContract={currentSelectedContract}
              first
            />
          </View>
          <OtherContracts onPress={() => sheet.current?.open()} />
        </View>
      )}
      <ContractListDialogOrganism
        refRBSheet={sheet}
        contractList={contracts}
        selectedContract={currentSelectedContract}
        onContractSelected={(contract) => void received(dispatch, sheet)(contract)}
      />
    </View>
  );
}

function Tabs({ contracts, currentSelectedContract }: Props) {
  const dispatch = useDispatch();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const isScrolled = useRef(false);
  /** Long titles may push the selected tab out of sight. */
  const scrollOnce = (x: number) => {
    if (!isScrolled.current) row.current?.scrollTo({ x, animated: false });
    isScrolled.current = true;
  };
  return (
    <ScrollArea
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      testID="ContractListScroll"
      role="tablist"
    >
      {contracts.map((contract, index) => (
        <TabListContractsItem
          key={contract.gpon}
          gpon={contract.gpon}
          title={contract.title}
          currentSelectedContract={currentSelectedContract}
          onPressHandler={() => void selectContract(dispatch, contract)}
          onLayout={
            contract.gpon === currentSelectedContract?.gpon
              ? ({ nativeEvent }) => scrollOnce(nativeEvent.layout.x)
              : undefined
          }
          first={index === 0}
          last={index === contracts.length - 1}
          tagId={`btn_contrato_${contract.title}`}
        />
      ))}
    </ScrollArea>
  );
}

function OtherContracts({ onPress }: { onPress: () => void }) {
  const { text } = useTheme().theme;
  const { color } = text.title;
  return (
    <Touchable
      testID="changeContractButton"
      tagId="btn_outros_contratos"
      onPress={onPress}
      style={styles.others}
    >
      <SimpleText
        textContent={texts.getChangeContractText()}
        textTestID="outros_ontratos"
        fontSize={text.sizes.regular}
        fontFamily={fontFamily.openSansSemiBold}
        color={color}
        style={styles.shrink}
      />
      <Icon name="chevron-down" width={text.sizes.big} style={{ color }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingEnd: 24,
  },
  selected: { maxWidth: '65%', flexShrink: 1 },
  shrink: { flexShrink: 1 },
  /** Its text stands beside that of the tab. */
  others: {
    maxWidth: '65%',
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingTop: 14,
  },
});
