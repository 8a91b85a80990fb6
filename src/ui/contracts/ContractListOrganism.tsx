import { useState } from 'react';
import { FlatList } from 'react-native';

import type { Contract } from '@/core/store/records';

import { SubtitleText } from '../atoms/texts';
import { texts } from '../texts/texts';
import { ContractItem } from './ContractItem';

type Props = {
  contractList: readonly Contract[];
  selectedContract?: Contract;
  getInfoFromSelectedContract?: (contract: Contract) => void;
};

/** The contracts to choose from. The mark moves at once, whatever comes of the choice. */
export function ContractListOrganism(props: Props) {
  const { contractList, selectedContract, getInfoFromSelectedContract } = props;
  const [marked, setMarked] = useState(selectedContract?.gpon);
  return (
    <FlatList
      testID="flatList"
      role="radiogroup"
      data={contractList}
      keyExtractor={({ gpon }) => gpon}
      showsVerticalScrollIndicator
      persistentScrollbar
      ListHeaderComponent={
        <SubtitleText
          textContent={texts.getChooseYourContractText()}
          style={{ marginStart: 24, marginBottom: 30 }}
        />
      }
      renderItem={({ item, index }) => (
        <ContractItem
          title={item.title}
          contractNumber={item.gpon}
          contractAdress={item.addressFull}
          selected={item.gpon === marked}
          onPress={() => {
            setMarked(item.gpon);
            getInfoFromSelectedContract?.(item);
          }}
          index={index}
          length={contractList.length}
          tagId={`modal_outros_contratos_btn_contrato_${item.title}`}
        />
      )}
    />
  );
}
