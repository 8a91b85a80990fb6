import type { OrderType } from '../../src/core/store/records.ts';
import type { Account, Order } from './model.ts';
import { addStep } from './visits.ts';

/** What an order that is being processed keeps from being started, and the codes that say so. */
const blocking: Record<
  Order['kind'],
  { blocks: OrderType[]; changePayment?: string; changePlan?: string; buyAddon?: string }
> = {
  payment: {
    blocks: ['mudancaendereco'],
    changePayment: '9997',
    changePlan: '9991',
    buyAddon: '9999',
  },
  plan: {
    blocks: ['mudancaendereco'],
    changePayment: '9991',
    changePlan: '9994',
    buyAddon: '9998',
  },
  addon: { blocks: ['mudancaendereco'], changePayment: '9990' },
  cancellation: { blocks: ['mudancaendereco'], changePayment: '9989' },
  address: { blocks: ['altpagamento', 'inclusaoaddon'], changePlan: '9990' },
};

const processing = ({ orders }: Account) =>
  orders.filter(({ isProcessing }) => isProcessing).map(({ kind }) => blocking[kind]);

export const isBlocked = (account: Account, type: OrderType) =>
  processing(account).some(({ blocks }) => blocks.includes(type));

/** "0000" when nothing stands in the way. */
export const codeFor = (account: Account, action: 'changePayment' | 'changePlan' | 'buyAddon') =>
  processing(account)
    .map((order) => order[action])
    .find(Boolean) ?? '0000';

/** The order of this kind that was only opened: it is used again. */
export function openOrder(account: Account, kind: Order['kind']): Order {
  const open = account.orders.find((order) => order.kind === kind && !order.isProcessing);
  if (open) return open;
  const order: Order = {
    kind,
    number: `ORD-${account.gpon.slice(-4)}${String(account.orders.length + 1).padStart(2, '0')}`,
    isProcessing: false,
  };
  account.orders.push(order);
  return order;
}

/** The company has done what was ordered, and the history says so. */
export function completeOrder(account: Account, order: Order, now: Date) {
  order.complete?.();
  const request = account.requests.find(({ protocol }) => protocol === order.protocol?.number);
  if (request) Object.assign(request, { status: 'Concluído', closed: now });
}

export function completeOrders(account: Account, now: Date) {
  account.hasChanged ||= account.orders.some(({ isProcessing }) => isProcessing);
  for (const order of account.orders) if (order.isProcessing) completeOrder(account, order, now);
  account.orders = account.orders.filter(({ isProcessing }) => !isProcessing);
  for (const request of account.requests)
    if (request.reason === 'Reparo' && request.status !== 'Concluído') {
      addStep(request, { status: 'Concluído', at: now });
      Object.assign(request, { status: 'Concluído', closed: now });
    }
}
