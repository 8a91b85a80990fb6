import { useHardwareBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { WaitingPage } from '@/ui/frames/WaitingPage';

import { useChangePaymentMethod } from '../orders/useChangePaymentMethod';

const stay = () => {};

/** The card page has answered: the change to credit card is confirmed, once, and its result follows. */
export function ChangePayMethodLoadingScreen({
  route,
}: ScreenProps<'ChangePayMethodLoadingScreen'>) {
  const { fetchChangePaymentMean } = useChangePaymentMethod();
  useHardwareBack(stay);
  useWhenShown(() => {
    const { typeMethod, cardInfo, orderNumber } = route.params;
    void fetchChangePaymentMean({
      payMethod: { tpMethod: typeMethod, cardInfo },
      order: orderNumber,
    });
  });
  return <WaitingPage />;
}
