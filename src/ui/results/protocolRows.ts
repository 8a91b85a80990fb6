import { toLocaleBRL } from '@/core/format/money';
import type { Protocol } from '@/core/store/records';

import { texts } from '../texts/texts';
import type { KeyValueRow } from './feedbackConfig';

/** Rows as the parameters of a result's route take them. */
type Rows = { keyValues: KeyValueRow[] };

const filled = (rows: KeyValueRow[]): Rows => ({ keyValues: rows.filter(({ value }) => value) });

/** "Protocolo", "Data" and "Hora", as far as the protocol has them. */
export const getProtocolNavigationParams = (protocol?: Protocol | null) =>
  filled([
    { keyName: texts.getProtocolText(), value: protocol?.number },
    { keyName: texts.getDateText(), value: protocol?.date },
    { keyName: texts.getHourText(), value: protocol?.time || protocol?.hour },
  ]);

const listNames = (names: readonly string[]) =>
  [names.slice(0, -1).join(', '), ...names.slice(-1)].filter(Boolean).join(' e ');

export const getProtocolNavigationParamsToAddonSuccessPurchase = ({
  number,
  date,
  time,
  products = [],
}: Protocol & { products?: readonly string[] }): Rows => ({
  keyValues: [
    { keyName: texts.getProtocolText(), value: number },
    { keyName: texts.getDateText(), value: date },
    { keyName: texts.getHourText(), value: time },
    { keyName: 'Você assinou', value: listNames(products) },
  ],
});

export const getProtocolNavigationParamsToCancelSvaSvod = ({
  product,
  number,
  date,
}: Pick<Protocol, 'number' | 'date'> & { product?: string }): Rows => ({
  keyValues: [
    { keyName: texts.getProductText(), value: product },
    { keyName: texts.getProtocolText(), value: number },
    { keyName: texts.getCancelationDateText(), value: date },
  ],
});

/** The rows of a new plan, each only with a value. */
export const getProtocolNavigationParamsWithCurrency = (
  newSpeed: string | undefined,
  protocol: Protocol | null | undefined,
  price: number | string | undefined,
  offerType?: string,
  dueDate?: string,
) =>
  filled([
    { keyName: 'Nova velocidade de internet', value: newSpeed },
    {
      keyName: offerType === 'sideSelling' ? 'Valor do novo plano' : 'Valor da nova oferta',
      value: price === undefined ? undefined : toLocaleBRL(price),
    },
    { keyName: texts.getDueDateText(), value: dueDate },
    ...getProtocolNavigationParams(protocol).keyValues,
  ]);
