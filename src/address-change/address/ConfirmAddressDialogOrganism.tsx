/*
 * Fills the default dialog with a card of the address and its chosen complements. `item` and
 * `formatedComplements` are taken out for the card, and the remaining props are spread last, so
 * that a caller's ref, handlers and tags get through and may also replace the height, title or
 * button texts set here.
 */
import { AddressCard } from '@/ui/contracts/AddressCard';
import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { texts } from '@/ui/texts/texts';

import type { FullAddress } from './addressServices';
import { formatAddress } from './formatAddress';

type Props = DefaultDialogOrganismProps & { item: FullAddress; formatedComplements: string };

/** The last look at the address before it is checked: the primary button confirms, the link changes it. */
export const ConfirmAddressDialogOrganism = ({ item, formatedComplements, ...dialog }: Props) => (
  <DefaultDialogOrganism
    height={400}
    title={texts.getConfirmAddressText()}
    middleContent={
      <AddressCard
        item={item}
        {...formatAddress(item)}
        formatedComplements={formatedComplements}
        backgroundColor="transparent"
        marginBottom={0}
        paddingHorizontal={0}
      />
    }
    primaryButtonText={texts.getConfirmAddressButtonText()}
    secondaryButtonText={texts.getChangeInfoText()}
    {...dialog}
  />
);
