import { useHardwareBack } from '@/core/navigation/back';
import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ResultScreen } from '@/ui/results/resultScreen';

import { config, type Context } from './daccResults';
import { DelayedBillSheet } from './OpenBillSheet';
import type { Row } from './resultRows';

/** The outcome of a change of bank data. */
export function FeedbackChangePaymentDacc(props: ScreenProps<'FeedbackChangePaymentDacc'>) {
  const { navigation, route } = props;
  const { type, userInfo } = route.params;
  const row: Row<Context> = Object.hasOwn(config, type) ? config[type as keyof typeof config] : {};
  // Below a result that stands alone there is nothing to go back to.
  useHardwareBack(navigation.getState().index === 0 ? () => exitToPayments(navigation) : undefined);
  return (
    <>
      <ResultScreen {...props} row={{ ...row, exitTestID: `${type}_EXIT_BUTTON` }} />
      <DelayedBillSheet flag={userInfo?.unpaidPaymentFlag} tags={row.openBillTags} />
    </>
  );
}
