import { useEffect, useState } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { calculateDiffBetweenDatesFromNow } from '@/core/format/date';
import { storage } from '@/core/storage/storage';
import type { Contract } from '@/core/store/records';

/** Who pays by billet or bank debit has the first thirty days free. */
export function isWithinFreeMonth({ paymentMean, dueDateInfo, products }: Partial<Contract>) {
  if (paymentMean !== 'billet' && paymentMean !== 'dacc') return false;
  if (dueDateInfo?.useNewDueDateFormat) return dueDateInfo.typeMessageFlag === 'isFree';
  const broadband = products?.find(({ type }) => type === 'banda larga');
  return calculateDiffBetweenDatesFromNow(broadband?.adherenceDate ?? '') <= 30;
}

/** The notice of the free month greets a contract once, when the payments have been open for a second. */
export function useFreeMonth(contract: Partial<Contract>) {
  const { getConfigAsBoolean } = useRemoteConfig();
  const [isNoticeVisible, setIsNoticeVisible] = useState(false);
  const isFree =
    getConfigAsBoolean(configNames.ENABLE_BILLET_DACC_FIRST_INVOICE_EXEMPTION_ALERT) &&
    isWithinFreeMonth(contract);

  const key = `displayFreeMonthModal_${contract.gpon}`;
  useEffect(() => {
    if (!isFree) return;
    const greetOnce = async () => {
      if (await storage.getBoolean(key)) return;
      await storage.setBoolean(key, true);
      setIsNoticeVisible(true);
    };
    const timer = setTimeout(() => void greetOnce().catch(() => {}), 1000);
    return () => clearTimeout(timer);
  }, [isFree, key]);

  return { isFree, isNoticeVisible, hideNotice: () => setIsNoticeVisible(false) };
}
