import { useEffect, useEffectEvent } from 'react';

import { useHardwareBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/navigation';
import { LoadingTemplate } from '@/ui/frames/LoadingTemplate';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';

import { useChangePaymentMethod } from '../orders/useChangePaymentMethod';

const stay = () => {};

/** The card page has answered: the change to credit card is confirmed, once, and its result follows. */
export function ChangePayMethodLoadingScreen({
  route,
}: ScreenProps<'ChangePayMethodLoadingScreen'>) {
  const { fetchChangePaymentMean } = useChangePaymentMethod();
  useHardwareBack(stay);
  const confirm = useEffectEvent(() => {
    const { typeMethod, cardInfo, orderNumber } = route.params;
    void fetchChangePaymentMean({
      payMethod: { tpMethod: typeMethod, cardInfo },
      order: orderNumber,
    });
  });
  useEffect(() => confirm(), []);
  return (
    <TemplateOrganism>
      <LoadingTemplate />
    </TemplateOrganism>
  );
}
