import { inTab } from '@/core/navigation/exits';
import type { Inside, Routes } from '@/core/navigation/navigation';
import type { ParsedDeepLink } from '@/core/navigation/parseLink';
import { switchContract } from '@/core/store/contractActions';
import { isSameGpon } from '@/core/store/contractSlice';
import type { Contract } from '@/core/store/records';
import { store } from '@/core/store/store';
import { invoiceDetailRoute } from '@/payments/invoiceRecord';

type Context = { contracts: Contract[]; extras: { shoudUseInvoiceDetailV2: boolean } };

const payments = (params?: Routes['PaymentScreen']) =>
  inTab('PaymentStack', { screen: 'PaymentScreen', params });

function invoice({ values: [gpon, period] }: ParsedDeepLink, { contracts, extras }: Context) {
  const contract = contracts.find((held) => held.gpon === gpon);
  const invoiceDetail = contract?.paymentInfo?.find((bill) => bill.period === period);
  if (!contract || !invoiceDetail) return payments();
  store.dispatch(switchContract(contract.gpon)); // the list of bills shows those of the selected one
  return inTab('PaymentStack', invoiceDetailRoute(invoiceDetail, extras.shoudUseInvoiceDetailV2));
}

/** A link comes from outside: of the contracts it may name, only the customer's own count. */
const isHeld = (gpon: string | undefined, { contracts }: Context) =>
  contracts.some((contract) => isSameGpon(contract.gpon, gpon ?? ''));

/** Where the main app opens for a link, by its type in lower case; nowhere: all stays as it is. */
export const deepLinkRoutes: Record<string, (link: ParsedDeepLink, context: Context) => Inside> = {
  ajuda: () => ({ screen: 'CallSpecialist' }),
  boleto: () => payments({ scrollToBillingList: true }),
  // While the app runs, a card page answers to the screen that has opened it.
  creditcard: (link) => (link.hasStartedApp ? payments({ cardAnswer: link }) : undefined),
  daccfeedback: ({ values: [contractId, type] }, context) =>
    contractId && type && isHeld(contractId, context)
      ? { screen: 'DaccRegistrationFeedBack', params: { contractId, type } }
      : payments(),
  dadospgto: () => payments({ scrollToPaymentInfo: true }),
  fatura: invoice,
  histpgto: () => payments({ scrollToBillingList: true }),
  histprotocols: ({ values: [gpon] }, context) =>
    inTab('MoreStack', {
      screen: 'MoreScreen',
      params: {
        navigateToRequestHistory: true,
        notificationContract: isHeld(gpon, context) ? gpon : undefined,
      },
    }),
  pagamentos: () => payments(),
  userprofile: () => ({ screen: 'UserProfileStack', params: { screen: 'UserProfile' } }),
};
