import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';

import type { Contract } from '@/core/store/records';

import { BottomSheetDialog } from '../sheets/BottomSheetDialog';
import { texts } from '../texts/texts';
import { ContractListOrganism } from './ContractListOrganism';

type Props = Omit<ComponentProps<typeof BottomSheetDialog>, 'height' | 'children'> & {
  contractList?: readonly Contract[];
  selectedContract?: Contract;
  onContractSelected?: (contract: Contract) => void;
};

/** The sheet for those who have more contracts than tabs can show. */
export function ContractListDialogOrganism(props: Props) {
  const { contractList = [], selectedContract, onContractSelected, ...sheet } = props;
  const height = Math.min(99 * contractList.length + 120, useWindowDimensions().height - 75);
  return (
    <BottomSheetDialog
      height={height}
      label={texts.getChangeContractText()}
      tagId="modal_outros_contratos"
      closeOnDragDown={false}
      paddingToCloseIcon={24}
      closeIconHeight={64}
      childrenWrapperStyle={{}}
      justifyContentToBottom
      hasOwnScroll
      {...sheet}
    >
      <ContractListOrganism
        contractList={contractList}
        selectedContract={selectedContract}
        getInfoFromSelectedContract={onContractSelected}
      />
    </BottomSheetDialog>
  );
}
