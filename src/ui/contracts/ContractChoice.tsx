import { useSelector } from '@/core/store/store';

import { useTheme } from '../theme/theme';
import { AddressCard } from './AddressCard';
import { TabListContracts } from './TabListContracts';

/** For who has several contracts: their tabs, and the address of the selected one. */
export function ContractChoice() {
  const { contract, contracts } = useSelector((state) => state.contract);
  const { greyBackground } = useTheme().theme;
  if (contracts.length < 2) return null;
  return (
    <>
      <TabListContracts contracts={contracts} currentSelectedContract={contract} />
      <AddressCard
        item={{ streetName: contract?.addressFull }}
        backgroundColor={greyBackground}
        marginBottom={0}
      />
    </>
  );
}
