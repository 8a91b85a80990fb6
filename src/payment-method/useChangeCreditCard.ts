import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { isRefusal } from '@/core/http/client';
import type { Navigation } from '@/core/navigation/navigation';
import type { ParsedDeepLink } from '@/core/navigation/parseLink';
import { useNewest } from '@/core/navigation/useNewest';
import { useAuthentication } from '@/core/session/Authentication';
import type { CardScope, Protocol, ResultCode } from '@/core/store/records';
import { useSelector } from '@/core/store/store';

import { openBrowserForCreditCard, openBrowserForCreditCardHub } from './card/cardPage';
import { type Opener, processCardReturn, showCardChange } from './card/cardReturn';
import type { AddonCardPaymentRequest } from './cardServices';
import type { OrderNumber } from './orders/changeOrderModels';

export const CC_SCOPES = {
  /** Another card for who pays by card already. */
  changeCreditCard: 'troca-cartao',
  /** An open change order moves the contract to card. */
  changePaymentMeanToCC: 'migrar-cliente',
  purchaseAddon: 'payment',
} as const;

/** Which scopes use the payment gateway. */
const hubSwitches = {
  'troca-cartao': configNames.ENABLE_CHANGE_CC_HUB_F27428,
  'migrar-cliente': configNames.ENABLE_PAYMENT_CHANGE_CC_HUB_F27437,
  payment: configNames.ENABLE_PURCHASE_ADDON_CC_HUB_F27407,
} as const;

type Flags = {
  /** The card page is being prepared, or is open. */
  sessionIdLoading: boolean;
  /** The page could not be opened. */
  sessionIdError?: boolean;
  /** The answer of the page is being registered. */
  protocolLoading: boolean;
  protocolError?: boolean;
  /** How often one of the two has gone wrong: a retry may fail before the screen has seen it begin. */
  failures: number;
};
const atStart: Flags = { sessionIdLoading: false, protocolLoading: false, failures: 0 };

/** Card data is typed on a hosted page alone; its answer leads to the result by itself. */
export function useCreditcard(scope: CardScope, orderNumber?: OrderNumber) {
  const navigation = useNavigation<Navigation>();
  const { getConfigAsBoolean } = useRemoteConfig();
  const { userInfo } = useAuthentication();
  const hasHubCard = useSelector(
    ({ contract }) => contract.contract?.paymentMethod?.isHub === true,
  );
  const [flags, setFlags] = useState(atStart);
  const change = (changes: Partial<Flags>) =>
    setFlags((current) => {
      const hasFailed = changes.sessionIdError === true || changes.protocolError === true;
      return { ...current, ...changes, failures: current.failures + Number(hasFailed) };
    });
  const begin = useNewest({ ofAnyContract: true });
  const lastLink = useRef<ParsedDeepLink>({ scheme: '', values: [] });
  const opener: Opener = { navigation, orderNumber };

  /** Registers the answer of the page; without a link the last one once more. */
  const processCreditCardResult = async (link = lastLink.current) => {
    lastLink.current = link;
    change({ protocolLoading: true, protocolError: false });
    const protocolError = await processCardReturn(scope, link, {
      ...opener,
      isCurrent: begin(),
    }).then(
      () => false,
      () => true,
    );
    change({ protocolLoading: false, protocolError });
  };

  const taker = useRef<typeof processCreditCardResult>(undefined);
  useEffect(() => {
    taker.current = processCreditCardResult;
    return () => {
      taker.current = undefined;
    };
  });

  const beginOpening = useNewest();
  const isOpening = useRef(false);
  /** Answers whether the page has been open, or the company grants none; nothing else is certain. */
  const openCreditCardBrowser = async (params?: AddonCardPaymentRequest) => {
    if (isOpening.current) return undefined; // a second press, before the overlay was there
    isOpening.current = true;
    const isCurrent = beginOpening();
    change({ sessionIdLoading: true, sessionIdError: false, protocolError: false });
    const isHub =
      getConfigAsBoolean(hubSwitches[scope]) && (scope !== CC_SCOPES.purchaseAddon || hasHubCard);
    const user = {
      name: userInfo?.nome ?? '',
      phone: userInfo?.phone ?? '',
      email: userInfo?.email ?? '',
      birthDate: userInfo?.birthday ?? '',
    };
    const { orderNumber: addonOrder, items } = params ?? {};
    const page = { scope, orderNumber };
    const isWanted = () => isCurrent() && navigation.isFocused();
    const visit = isHub
      ? openBrowserForCreditCardHub(page, { user, orderNumber: addonOrder, items }, taker, isWanted)
      : openBrowserForCreditCard(page, params, taker, isWanted);
    const end = await visit.catch((failure) =>
      isRefusal(failure) ? ('refused' as const) : ('failed' as const),
    );
    isOpening.current = false;
    change({ sessionIdLoading: false, sessionIdError: end === 'refused' || end === 'failed' });
    return end;
  };

  return {
    openCreditCardBrowser,
    processCreditCardResult,
    processResult: (protocol?: Protocol, code?: ResultCode, tagFlow?: string) =>
      showCardChange(opener, protocol, code, tagFlow),
    ...flags,
  };
}

export const useChangeCreditCard = () => useCreditcard(CC_SCOPES.changeCreditCard);

export const useChangePaymentMeanToCC = (orderNumber?: OrderNumber) =>
  useCreditcard(CC_SCOPES.changePaymentMeanToCC, orderNumber);

export const useCreditcardToPurchaseAddon = () => useCreditcard(CC_SCOPES.purchaseAddon);
