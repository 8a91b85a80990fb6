import { z } from 'zod';

import { houseOf } from '../company/addressBook.ts';
import type { Account, ServiceRequest } from '../company/model.ts';
import { completeOrder } from '../company/orders.ts';
import { addStep, bookingFields, takePeriod, visitsOf } from '../company/visits.ts';
import { type Endpoints, forContract, refuse, text } from '../endpoint.ts';
import type { World } from '../world.ts';

const refused = { status: '0001' };
const reasons = ['Não vou mais me mudar', 'A mudança foi adiada', 'Vou contratar outra empresa'];
const cancellation = { activityType: z.literal('addressChangeCancellation'), protocolNumber: text };

const moveNumbered = ({ requests }: Account, number: string) =>
  requests.find(
    ({ protocol, reason }) => protocol === number && reason === 'Mudança de Endereço',
  ) ?? refuse(`body.protocolNumber: ${number} is no change of address of the contract`);

const isOver = ({ status }: ServiceRequest) => status === 'Concluído';

function end(world: World, move: ServiceRequest, status: 'finished' | 'canceled') {
  addStep(move, { status, at: world.now() });
  move.requestTheme = 'Mudança de Endereço';
  move.status = 'Concluído';
  move.closed = world.now();
}

/** The installation at the new address: its booking opens the order. */
export const addressVisit = {
  'POST /customer-care/scheduling/scheduleTimeSlot': forContract({
    body: z.strictObject({
      activityType: z.literal('addressChangeScheduling'),
      ...bookingFields,
      addressId: text,
    }),
    answer({ world, account, body }) {
      const { addressId } = body;
      const { addressFull } = houseOf(addressId) ?? refuse('body.addressId: no such address');
      if (account.orders.some(({ kind }) => kind === 'address'))
        return { ...refused, errorType: 'CRM', protocol: world.protocol() };
      const at = world.now();
      const visit = takePeriod(account, at, body);
      if (!visit) return refused;
      const protocol = world.open(account, 'Mudança de Endereço', {
        steps: [
          { status: 'draft', at },
          { status: 'in_progress', at, visit },
        ],
      });
      // A plan that was chosen for the new address has waited for this, and comes with the move.
      const plan = account.orders.find((order) => order.kind === 'plan' && !order.isProcessing);
      account.orders = account.orders.filter((order) => order !== plan);
      account.orders.push({
        kind: 'address',
        number: protocol.number,
        isProcessing: true,
        complete() {
          if (plan) completeOrder(account, plan, world.now());
          Object.assign(account, { addressId, addressFull });
          end(world, moveNumbered(account, protocol.number), 'finished');
        },
      });
      return { status: '0000', protocol };
    },
  }),

  'POST /customer-care/scheduling/rescheduleTimeSlot': forContract({
    body: z.strictObject({
      activityType: z.literal('addressChangeRescheduling'),
      ...bookingFields,
      protocolNumber: text,
    }),
    answer({ world, account, body }) {
      const move = moveNumbered(account, body.protocolNumber);
      if (isOver(move) || visitsOf(account).isTechnicianOnWay) return refused;
      const visit = takePeriod(account, world.now(), body);
      if (!visit) return refused;
      addStep(move, { status: 'in_progress', at: world.now(), visit });
      return { status: '0000', protocol: { ...world.protocol(), number: move.protocol } };
    },
  }),

  'POST /customer-care/scheduling/getWorkOrderStatus': forContract({
    body: z.strictObject({
      activityType: z.enum(['addressChangeRescheduling', 'addressChangeCancellation']),
      protocolNumber: text,
    }),
    answer({ account, body }) {
      moveNumbered(account, body.protocolNumber);
      if (visitsOf(account).isTechnicianOnWay) return { status: '9998' };
      return { status: '0000', cancellationReasons: reasons.map((valor) => ({ valor })) };
    },
  }),

  // Only a protocol for the call: the change of address stays open.
  'POST /customer-care/scheduling/cancelRescheduling': forContract({
    body: z.strictObject(cancellation),
    answer({ world, account, body }) {
      moveNumbered(account, body.protocolNumber);
      return { protocol: world.protocol() };
    },
  }),

  'POST /customer-care/scheduling/cancelSchedule': forContract({
    body: z.strictObject({ ...cancellation, reason: z.enum(reasons) }),
    answer({ world, account, body }) {
      const move = moveNumbered(account, body.protocolNumber);
      if (isOver(move) || visitsOf(account).isTechnicianOnWay)
        return Response.json({}, { status: 409 });
      end(world, move, 'canceled');
      account.orders = account.orders.filter(({ number }) => number !== move.protocol);
      return { protocol: world.protocol() };
    },
  }),
} satisfies Endpoints;
