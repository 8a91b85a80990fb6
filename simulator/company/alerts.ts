import type { AlertBlockMessage } from '../../src/core/store/records.ts';
import { daysLate, invoiceOf, money } from './bills.ts';
import { dayMonth, daysBetween } from './dates.ts';
import type { Account, Bill, Customer } from './model.ts';

/** What the bills and the data of a customer give cause to tell. */
export const alertsOf = (customer: Customer, now: Date): AlertBlockMessage[] => [
  ...customer.accounts.flatMap((account) => [...billAlerts(account, now), ...activations(account)]),
  ...contactAlerts(customer),
];

function billAlerts(account: Account, now: Date): AlertBlockMessage[] {
  const bill = account.bills.find(({ paidOn }) => !paidOn);
  if (!bill) return [];
  const about = {
    shouldDisplay: true,
    gpon: account.gpon,
    contract: account.title,
    price: `R$ ${money(bill.price)}`,
    date: dayMonth(bill.due),
    dayMonth: dayMonth(bill.due),
    delayedDays: daysLate(bill, now),
    invoiceDetail: invoiceOf(account, bill, now),
  };
  if (bill.refused === 'for good' && !bill.billet) return [{ ...about, ...refusal(bill) }];
  if (about.delayedDays > 0)
    return [
      {
        ...about,
        primaryAction: 'NAVIGATE_TO_BILLING_LIST',
        alertTitle: 'Sua conta venceu',
        alertMessage: 'A conta de {price} venceu em {date}.',
        message: 'Pague pra continuar aproveitando sua Zelto Fibra.',
        button: 'Ver conta',
      },
    ];
  if (daysBetween(now, bill.due) > 0) return [];
  return [
    {
      ...about,
      primaryAction: 'NAVIGATE_TO_INVOICE_DETAILS',
      secondaryAction: 'NAVIGATE_TO_PAYMENT_INFO',
      alertTitle: 'Sua conta vence hoje',
      alertMessage: 'A conta de {price} vence em {date}.',
      button: 'Pagar conta',
      buttonSecond: 'Ver dados de pagamento',
    },
  ];
}

/** The charge failed for good: a sheet explains what to do. */
const refusal = ({ means }: Bill): AlertBlockMessage =>
  means === 'creditcard'
    ? {
        primaryAction: 'OPEN_BOTTOM_SHEET',
        alertTitle: 'Seu cartão não autorizou a cobrança',
        alertMessage: 'A conta de {price} venceu em {date}.',
        button: 'Resolver',
        cardTitle: 'CcCouldntPay',
        cardMessage: 'CcCheckDetailsNeedToPay',
        bottomSheetFirstButton: 'Ver dados de pagamento',
        bsPrimaryAction: 'NAVIGATE_TO_PAYMENT_INFO',
        bottomSheetSecondButton: 'Ligar pra Zelto',
        bsSecondaryAction: 'CALLS_SPECIALIST',
      }
    : {
        primaryAction: 'OPEN_MESSAGE_WITH_LINK',
        alertTitle: 'Seu banco não autorizou o débito',
        alertMessage: 'A conta de {price} venceu em {date}.',
        button: 'Resolver',
        cardTitle: 'DaccCouldntPay',
        cardMessage: 'DaccChangePaymentDetails',
        bottomSheetFirstButton: 'Alterar dados de pagamento',
        bsPrimaryAction: 'NAVIGATE_TO_PAYMENT_INFO',
        bottomSheetSecondButton: 'Gerar boleto',
        bsSecondaryAction: 'NAVIGATE_TO_BILLING_LIST',
      };

const activations = ({ gpon, title, products }: Account): AlertBlockMessage[] =>
  products
    .filter(({ needsActivate }) => needsActivate)
    .map(({ name, offerId }) => ({
      shouldDisplay: true,
      primaryAction: 'CALL_TOKEN_PRODUCT',
      gpon,
      contract: title,
      alertTitle: `${name} já é seu`,
      alertMessage: 'Falta só ativar pra começar a usar.',
      button: 'Ativar',
      buttonSecond: '',
      offerId,
    }));

const contactAlerts = ({ mailReturned }: Customer): AlertBlockMessage[] =>
  mailReturned
    ? [
        { shouldDisplay: false, primaryAction: 'NO_OP', alertTitle: 'Aviso já lido' },
        {
          shouldDisplay: true,
          primaryAction: 'NAVIGATE_TO_CHANGE_EMAIL',
          secondaryAction: 'CALLS_SPECIALIST',
          alertTitle: 'Seu e-mail precisa de atenção',
          alertMessage: 'As mensagens que enviamos estão voltando.',
          button: 'Alterar e-mail',
          buttonSecond: 'Ligar pra Zelto',
        },
      ]
    : [];
