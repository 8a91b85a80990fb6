import type { Protocol } from '@/core/store/records';
import { getProtocolNavigationParamsToCancelSvaSvod } from '@/ui/results/protocolRows';
import { texts } from '@/ui/texts/texts';

import type { CancellationProductInfo } from '../steps/cancelParams';
import { getFullDom } from '../steps/dueDay';

/** The rows of a cancellation that the company has registered. */
export function getProtocolNavigationParams(infos?: CancellationProductInfo, protocol?: Protocol) {
  const { name, type = '', dom, cancelFee } = infos ?? {};
  const { number, date } = protocol ?? {};
  const rows = getProtocolNavigationParamsToCancelSvaSvod({ product: name, number, date });
  const terms = [
    {
      keyName: texts.getLastActiveDateText(),
      value: type.startsWith('COMPLIANT_') ? getFullDom(dom, date) : undefined,
    },
    {
      keyName: 'Taxa de habilitação proporcional',
      value: type.endsWith('_GRACE_CUSTOMER') ? cancelFee : undefined,
    },
  ];
  return { keyValues: [...rows.keyValues, ...terms.filter(({ value }) => value)] };
}
