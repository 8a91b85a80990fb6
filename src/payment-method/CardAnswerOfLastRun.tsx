import { useEffect, useState } from 'react';

import type { ParsedDeepLink } from '@/core/navigation/parseLink';
import { useWhenShown } from '@/core/navigation/useWhenShown';

import { type CardPage, takeCardPage } from './card/pendingPage';
import { CreditCardChangeDialogs } from './CreditCardChangeDialogs';
import { useCreditcard } from './useChangeCreditCard';

/** The answer of a card page has started the app: it is registered if the last run had opened that page. */
export function CardAnswerOfLastRun({ link }: { link: ParsedDeepLink }) {
  const [page, setPage] = useState<CardPage>();
  useEffect(() => void takeCardPage().then(setPage), []);
  return page && <CardAnswer link={link} {...page} />;
}

function CardAnswer({ link, scope, orderNumber }: CardPage & { link: ParsedDeepLink }) {
  const card = useCreditcard(scope, orderNumber);
  useWhenShown(() => void card.processCreditCardResult(link));
  return <CreditCardChangeDialogs {...card} />;
}
