/*
 * Opens a cancellation by picking the add-on or the fibre page from the type in the route, and
 * reports the screen to analytics. The report needs to know whether the bills are paid, so it
 * waits for a lookup, while the page itself is drawn at once.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import type { ContractProduct } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { getCompliantPaymentStatus } from '@/plans/planServices';

import { screenNames } from '../steps/cancelTags';
import { AddonConfirmation } from './AddonConfirmation';
import { FibreConfirmation } from './FibreConfirmation';

/** A customer who has got this far while the bills were looked up is not reported as back at the beginning. */
const laterScreens: string[] = [
  ...Object.values(screenNames),
  'confirme_telefone_agendar_retirada',
];

/**
 * A trial period outranks the rest. Otherwise a paid-up customer in a free cancellation period
 * gives "cancelamento_ad_sem_fidelizacao", and a missing product counts as "com".
 */
function flowOf(isCompliant: boolean, product?: ContractProduct) {
  if (product?.isTrialPeriod) return 'cancelamento_7d';
  const loyalty = product?.isFreeCancellationPeriod ? 'sem' : 'com';
  return `cancelamento_${isCompliant ? 'ad' : 'inad'}_${loyalty}_fidelizacao`;
}

/** The first screen of every cancellation. */
export function CancelProductScreen({ route }: ScreenProps<'CancelProductConfirmation'>) {
  const { type, productDetail } = route.params;
  const gpon = useSelector((state) => state.contract.contract?.gpon ?? '');
  const { changeScreen, currentScreenRef } = useAnalytics();
  const begin = useNewest();

  useWhenShown(async () => {
    // Taken before the wait, so that an answer overtaken by a newer lookup is dropped.
    const isCurrent = begin();
    // A failed lookup becomes undefined, which is kept apart from false: it means no report, not
    // unpaid bills.
    const isCompliant = await getCompliantPaymentStatus(gpon).catch(() => undefined);
    if (isCompliant === undefined || !isCurrent()) return;
    if (laterScreens.includes(currentScreenRef.current)) return;
    changeScreen('confira_informacoes_importantes', flowOf(isCompliant, productDetail));
  });

  // Passing the type again after the spread hands each page the narrowed type it asks for.
  return type === 'sva' || type === 'svod' ? (
    <AddonConfirmation {...route.params} type={type} />
  ) : (
    <FibreConfirmation {...route.params} type={type} />
  );
}
