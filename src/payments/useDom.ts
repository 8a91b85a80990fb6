import { useSelector } from '@/core/store/store';

/** The day of the month on which the selected contract's bills fall due: "5", or null. */
export function useDom() {
  const date = useSelector(({ contract }) => contract.contract?.paymentMethod?.date);
  return { getDom: () => date || null };
}
