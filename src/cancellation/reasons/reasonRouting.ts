import type { Invoice } from '@/core/store/records';

export const OTHER_REASON = 'Outros';
export const TECHNICAL_REASON = 'Problemas técnicos';

const answers = new Map<string, 'OFFER_PROPOSAL' | 'OFFER_HELP' | 'ADDRESS_CHANGE'>([
  ['Mudança de endereço', 'ADDRESS_CHANGE'],
  ['Contenção de Despesas', 'OFFER_PROPOSAL'],
  ['Indisponibilidade para upgrade de velocidade', 'OFFER_PROPOSAL'],
  ['Oferta Concorrência', 'OFFER_PROPOSAL'],
  ['Pouca utilização do serviço', 'OFFER_PROPOSAL'],
  [OTHER_REASON, 'OFFER_PROPOSAL'],
  ['Não concorda com a cobrança', 'OFFER_HELP'],
  ['Problema de venda', 'OFFER_HELP'],
  ['Produtos não instalados', 'OFFER_HELP'],
  ['Transferência de Titularidade', 'OFFER_HELP'],
]);

/** What the company answers to a reason before the last question, if anything. */
export function answerTo(reason: string) {
  const isListed = [...answers.keys()].some(
    (title) => title.toLowerCase() === reason.toLowerCase(),
  );
  return isListed ? (answers.get(reason) ?? 'OFFER_PROPOSAL') : undefined;
}

/** The service lasts until the current bill falls due, as long as that is still to come. */
export function upcomingDueDate({
  paymentStatus,
  delayedDays = 0,
  ...bill
}: Partial<Invoice> = {}) {
  const isPast = paymentStatus === 'paid' || paymentStatus === 'delayed' || delayedDays > 0;
  return isPast ? undefined : bill.formatedDate;
}
