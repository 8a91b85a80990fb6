import { useNavigation } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';

import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import type {
  Gpon,
  PlanOffer,
  Protocol,
  SlotDate,
  SlotOffer,
  TimeSlot,
} from '@/core/store/records';
import { scheduleSlotsError, scheduleSlotsSuccess } from '@/core/store/scheduleSlotsSlice';
import { useDispatch, useSelector } from '@/core/store/store';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { getRepairSlots, getSlots } from './services/repairServices';
import {
  activityTypeOf,
  type AddressVisit,
  GETSLOTS_scopesMapping,
  protocolNumberOf,
  type RepairScope,
  type RepairVisit,
} from './visit';

export type SlotRequest =
  | (RepairVisit & { scope: RepairScope })
  | (AddressVisit & { scope: 'changeAddress'; selectedOffer?: PlanOffer & { type?: string } });

type Options = {
  /** An offer opens the calendar of its scope. Without it the offer is only stored. */
  navigateToRepair?: boolean;
  /** Opens when a technician is already on the way; without it nothing shows then. */
  tecIsGoingRefRBSheet?: RefObject<SheetRef | null>;
  tagTechIsGoing?: () => void;
};

function ask(gpon: Gpon, request: SlotRequest) {
  if (request.scope !== 'changeAddress')
    return getRepairSlots(gpon, request.repairProtocol, request.scope === 'repairHistory');
  const { addressId, complements, protocolNumber, selectedOffer, customerOption } = request;
  return getSlots({
    addressId,
    activityType: activityTypeOf(customerOption),
    complements,
    protocolNumber: protocolNumberOf(protocolNumber),
    offerType: selectedOffer?.type,
    offerCode: selectedOffer?.code,
  });
}

function emptyOfferParams(request: SlotRequest) {
  const { scope, customerOption } = request;
  if (scope !== 'changeAddress') return { context: { scope: 'fixora' as const, customerOption } };
  return {
    context: { scope, customerOption, activityType: activityTypeOf(customerOption) },
    existingProtocol: request.protocolNumber,
  };
}

/** A booking names its period by these two. */
const isBookable = ({ initialIsoDate, finalIsoDate }: TimeSlot) =>
  Boolean(initialIsoDate && finalIsoDate);

/** The days on which a period can be booked, with these periods alone. */
const stillFree = (days?: SlotDate[]) =>
  days
    ?.map((day) => ({ ...day, timeSlots: (day.timeSlots ?? []).filter(isBookable) }))
    .filter(({ timeSlots }) => timeSlots.length > 0);

/**
 * Asks which periods are free for a visit, keeps the offer in the store and leads on. The screen
 * draws the overlay while `loading`, and the retry sheet with `refRBSheet` and `retry`.
 */
export function useGetSlots(options: Options = {}) {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  const begin = useNewest();
  const isTechnicianGoing = useRef(false);

  function follow(offer: SlotOffer | undefined, request: SlotRequest) {
    const status = offer?.status;
    isTechnicianGoing.current = status === '9998';
    if (offer?.status !== '0000') {
      dispatch(scheduleSlotsError(status));
      if (status !== '9998') throw new Error('No periods are offered');
      options.tagTechIsGoing?.();
      return options.tecIsGoingRefRBSheet?.current?.open();
    }
    const isAddress = request.scope === 'changeAddress';
    const selectedOffer = isAddress ? request.selectedOffer : undefined;
    const [slots, repairSlots] = [offer.slots, offer.repairSlots].map(stillFree);
    dispatch(scheduleSlotsSuccess({ ...offer, slots, repairSlots, selectedOffer }));
    if (((isAddress ? slots : repairSlots) ?? []).length === 0)
      navigateAndClearStack(
        navigation,
        'SchedulingSlotsEmptyListFbScreen',
        emptyOfferParams(request),
      );
    else if (options.navigateToRepair)
      GETSLOTS_scopesMapping[request.scope]({ ...request, navigation });
  }

  const { run, retry, loading, refRBSheet } = useRetryableRequest(
    (request: SlotRequest) => {
      const isCurrent = begin();
      return ask(gpon, request).catch((failure: unknown) => {
        if (isCurrent()) dispatch(scheduleSlotsError(failure));
        throw failure;
      });
    },
    { onAnswer: follow },
  );
  const hasLedOn = (isAnswered: boolean) => isAnswered && !isTechnicianGoing.current;

  /** The way out when the retries are used up. A protocol gives rows only as a record. */
  function maxAttemptsFunction(
    scope: 'fixora' | 'changeAddress' = 'fixora',
    protocol?: string | Protocol,
  ) {
    const isCurrent = begin();
    const params = {
      context: { scope, error: scope === 'changeAddress' },
      ...(typeof protocol === 'object' && getProtocolNavigationParams(protocol)),
    };
    setTimeout(() => {
      if (isCurrent())
        navigateAndClearStack(navigation, 'SchedulingErrorMaxAttemptsFbScreen', params);
    }, 500);
  }

  return {
    /** Both answer whether there was an offer, an empty one included. */
    fetchSlots: (request: SlotRequest) => run(request).then(hasLedOn),
    retry: () => retry().then(hasLedOn),
    loading,
    refRBSheet,
    maxAttemptsFunction,
  };
}
