/*
 * Turns the verdict on a new address into the next screen. `followVerdict` looks the number up in
 * `verdicts` and runs the handler found there with the answer and the address. Some handlers are
 * built from others: `otherPlanOr` tries the plans on offer first and falls back to the refusal it
 * was given. An answer that can't be used is thrown, which the waiting screen turns into a retry.
 */
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { offersOf } from '@/plans/planOffers';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';

import * as result from '../changeAddressResultTypes';
import { showResult } from '../results/showResult';
import type { AddressChangeAvailability, NewAddress } from './checkServices';

/**
 * Narrowed to the two methods that the handlers and their helpers need.
 */
type Navigator = Pick<Navigation, 'reset' | 'replace'>;
type Verdict = (navigation: Navigator, answer: AddressChangeAvailability, at: NewAddress) => void;

const available: Verdict = (navigation, _, { addressId, complements }) =>
  navigateAndClearStack(navigation, 'ChangeAddressAvailable', {
    customerOption: 'agendamento',
    addressId,
    complements,
  });

const taken =
  (type: string): Verdict =>
  (navigation) =>
    showResult(navigation, { type });

const refused =
  (type: string): Verdict =>
  (navigation, { protocol }) => {
    // Thrown before any navigation, so the waiting screen is still there to offer the retry.
    if (!protocol) throw new Error('The refusal has no protocol');
    const rows = getProtocolNavigationParams(protocol);
    showResult(navigation, { type, existingProtocol: protocol.number, ...rows });
  };

/** The plans on offer replace only the wait: from them the customer can go back to the address. */
const otherPlanOr =
  (withoutOffers: Verdict): Verdict =>
  (navigation, answer, at) => {
    const { resource, offerDetailTexts } = answer;
    // No `resource`, or no group with usable plans, falls back to the refusal, but a `resource`
    // whose `offers` isn't a list counts as a broken answer: `{ offers: [] }` is refused, `{}`
    // throws.
    if (!resource) return withoutOffers(navigation, answer, at);
    const { offers } = resource;
    if (!Array.isArray(offers)) throw new Error('The plans on offer are missing');
    // `offersOf` sees one group at a time, so the first with a usable plan wins. Given a
    // 'downSelling' group without plans and then a 'sideSelling' one with FIBRA_500, `offerFilter`
    // becomes 'sideSelling'.
    const group = offers.find((one) => offersOf({ ...resource, offers: [one] }).length > 0);
    if (!group) return withoutOffers(navigation, answer, at);
    navigation.replace('UpDownSelling', {
      addressId: at.addressId,
      complements: at.complements,
      prevScreen: 'ChangeAddressLoading',
      infoData: resource,
      offerFilter: group.type,
      offerDetailTexts,
      fromChangeAddress: true,
      tagFlow: tagFlows.changeAddress,
    });
  };

/**
 * Unlike a refusal, this goes ahead without a protocol, so `existingProtocol` may be undefined.
 */
const settleWithAgent: Verdict = (navigation, { protocol }) =>
  navigateAndClearStack(navigation, 'ChangeAddressFeedbackV2', {
    option: 'CHANGE_ADDRESS_REDIRECT_TO_CALL_CENTER',
    childParams: { existingProtocol: protocol?.number },
  });

/**
 * The key type admits undefined so that a missing answer can be looked up too. It has no entry,
 * and neither has a number such as 8; both end in the throw below.
 */
const verdicts = new Map<number | undefined, Verdict>([
  [0, available],
  [1, refused(result.CHANGE_ADDRESS_FIBER_UNAVAILABLE)],
  [2, otherPlanOr(refused(result.CHANGE_ADDRESS_SPEED_DOWNGRADE))],
  [3, otherPlanOr(refused(result.CHANGE_ADDRESS_PRICE_UPGRADE))],
  [4, taken(result.CHANGE_ADDRESS_HAS_FIBER_INSTALLED)],
  [5, taken(result.CHANGE_ADDRESS_HAS_FIBER_IN_PROGRESS)],
  [6, taken(result.CHANGE_ADDRESS_HAS_FIBER_LEGACY_INSTALLED)],
  [7, settleWithAgent],
]);

/** Opens what the check of an address leads to. Throws when the answer does not say enough for that. */
export function followVerdict(
  navigation: Navigator,
  answer: AddressChangeAvailability | undefined,
  at: NewAddress,
) {
  const verdict = verdicts.get(answer?.availabilityType);
  if (!answer || !verdict) throw new Error('The verdict is unknown');
  verdict(navigation, answer, at);
}
