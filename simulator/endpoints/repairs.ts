/*
 * Serves repair requests and technician visits. A slot request picks a repair, new or already
 * known, and keeps it in the account's visits as offeredFor. The booking, rebooking and no-date
 * calls then work on that repair, so they depend on a slot request having come first and are
 * refused without one. Cancelling, histories and the block check instead look a request up by its
 * protocol number. Business refusals are plain objects with a status code in the body, whereas an
 * unknown protocol number goes through refuse.
 */
import { z } from 'zod';

import type { RepairProtocol, RepairStatus } from '../../src/core/store/records.ts';
import { requestOf } from '../company/answers.ts';
import { clock, fullDate } from '../company/dates.ts';
import type { Account, ServiceRequest } from '../company/model.ts';
import {
  addStep,
  bookingFields,
  historyOf,
  offerPeriods,
  takePeriod,
  visitOf,
  visitsOf,
} from '../company/visits.ts';
import { type Endpoints, forContract, forCustomer, gpon, refuse, text } from '../endpoint.ts';
import type { World } from '../world.ts';
import { accountNamed } from './diagnostics.ts';

/**
 * These codes travel in the body of an ordinary answer, so the HTTP status does not show that a
 * call was refused.
 */
const refused = { status: '0001' };
const technicianOnWay = { status: '9998' };
const motiveId = 'REPARO-FIBRA';
const noSchedulingReasons = [
  { value: 'Não estarei em casa nessas datas', hasDecription: false },
  { value: 'Preciso de uma data mais próxima', hasDecription: false },
  { value: 'Outro motivo', hasDecription: true },
];

/**
 * Searches the requests of this one contract only, whatever their theme. A repair that was offered
 * periods but never confirmed is not in that list yet, so its number is refused here.
 */
const requestNumbered = (account: Account, number: string) =>
  account.requests.find(({ protocol }) => protocol === number) ??
  refuse(`${number} is no request of the contract`);

/**
 * Gives the date and time of opening, not of the latest step. The shape matches what the slot
 * endpoint accepts back as actualRepairProtocol.
 */
const protocolOf = ({ protocol, opened }: ServiceRequest): RepairProtocol => ({
  protocol: { numero: protocol, data: fullDate(opened), hora: clock(opened) },
});

/**
 * Draws a protocol number but does not add the repair to the account; confirm does that. A
 * customer who only looks at the periods therefore leaves no request in the history.
 */
const newRepair = (world: World): ServiceRequest => ({
  requestTheme: 'Reparo',
  reason: 'Reparo',
  status: 'Em andamento',
  protocol: world.protocol().number,
  opened: world.now(),
  steps: [{ status: 'Abertura da solicitação', at: world.now() }],
});

/** Adds a step to the repair that periods were last offered for. */
function confirm(world: World, account: Account, status: RepairStatus, visit?: [Date, Date]) {
  // No repair has been offered periods yet, so there is nothing to add a step to.
  const repair = visitsOf(account).offeredFor;
  if (!repair) return refused;
  // The check is by object identity. A new repair goes in at the front on its first confirmation,
  // and a repair that is already listed is not added twice.
  if (!account.requests.includes(repair)) account.requests.unshift(repair);
  addStep(repair, { status, at: world.now(), visit });
  // The number is the repair's own, but date and time are those of this confirmation. For a repair
  // opened on Monday and confirmed on Tuesday, protocolOf gives Monday and this gives Tuesday.
  const protocol = {
    number: repair.protocol,
    date: fullDate(world.now()),
    time: clock(world.now()),
  };
  return { status: '0000', protocol };
}

const booking = z.strictObject({ cdContrato: gpon, ...bookingFields, motiveId: text.optional() });

function book(world: World, account: Account, body: z.infer<typeof booking>, status: RepairStatus) {
  // The period has to be taken first: when takePeriod yields no visit, the repair gets no step and
  // a new one stays out of the account's requests.
  const visit = takePeriod(account, world.now(), body);
  return visit ? confirm(world, account, status, visit) : refused;
}

export const repairs = {
  'POST /customer-care/customerRequests/history': forCustomer({
    body: z.strictObject({ cdContrato: gpon }),
    answer({ world, customer, body }) {
      const { requests } = accountNamed(customer, body);
      const customerRequests = requests.map((request) => requestOf(request, world.now()));
      return { crStatus: '0000', customerRequests };
    },
  }),

  'POST /customer-care/customerRequests/repairHistory': forCustomer({
    body: z.strictObject({ contractId: gpon, protocol: text }),
    // This endpoint calls the contract contractId, while accountNamed reads cdContrato, hence the
    // renaming.
    answer: ({ customer, body }) => ({
      repairHistory: historyOf(
        requestNumbered(accountNamed(customer, { cdContrato: body.contractId }), body.protocol),
      ),
    }),
  }),

  'GET /customer-care/customerRequests/addressChangeHistory': forContract({
    headers: z.looseObject({ protocol: text }),
    // The request number comes from the protocol header here, not from a body.
    answer: ({ account, headers }) => ({
      addressChangeHistory: historyOf(requestNumbered(account, headers.protocol)),
    }),
  }),

  'POST /customer-care/fixora/repairtimeslot': forCustomer({
    body: z.strictObject({
      cdContrato: gpon,
      actualRepairProtocol: z
        .strictObject({ protocol: z.strictObject({ numero: text, data: text, hora: text }) })
        .optional(),
      isRepairHistoryFlow: z.boolean(),
    }),
    answer({ world, customer, body }) {
      const account = accountNamed(customer, body);
      const visits = visitsOf(account);
      // This comes before any change to offeredFor, so a slot request made while the technician is
      // on the way leaves the earlier offer as it was.
      if (visits.isTechnicianOnWay) return technicianOnWay;
      const number = body.actualRepairProtocol?.protocol.numero;
      // Without a number each call starts another repair and replaces the one on offer. With a
      // number equal to the one on offer, that repair is kept without a lookup, because it may not
      // be among the account's requests yet. For example, a first call creates repair P1; asking
      // again with P1 keeps it, while asking with P2 searches the contract's requests for P2.
      if (number === undefined) visits.offeredFor = newRepair(world);
      else if (visits.offeredFor?.protocol !== number)
        visits.offeredFor = requestNumbered(account, number);
      const { days, expirationTime } = offerPeriods(account, world.now(), motiveId);
      return {
        status: '0000',
        repairSlots: days,
        expirationTime,
        noSchedulingReasons,
        repairProtocol: protocolOf(visits.offeredFor),
      };
    },
  }),

  'POST /customer-care/fixora/repairconfirmschedule': forCustomer({
    body: booking,
    // The repair is not named in the body: the step goes to whichever one was last offered
    // periods.
    answer: ({ world, customer, body }) =>
      book(world, accountNamed(customer, body), body, 'Agendamento confirmado'),
  }),

  'POST /customer-care/fixora/repairconfirmreschedule': forCustomer({
    body: booking.extend({ protocolNumber: text.optional() }),
    answer({ world, customer, body }) {
      const account = accountNamed(customer, body);
      // A rebooking must name the repair that periods were last offered for. If P1 is on offer,
      // both P2 and a missing number are refused before any period is taken.
      if (body.protocolNumber !== visitsOf(account).offeredFor?.protocol) return refused;
      return book(world, account, body, 'Reagendamento confirmado');
    },
  }),

  'POST /customer-care/fixora/repairconfirm': forCustomer({
    body: z.strictObject({
      cdContrato: gpon,
      motive: z.enum(noSchedulingReasons.map(({ value }) => value)),
      description: z.string().max(250),
    }),
    // The customer found no suitable date, so the step is added without a visit. The schema takes
    // as motive only one of the values that were sent along with the slots.
    answer: ({ world, customer, body }) =>
      confirm(world, accountNamed(customer, body), 'Em andamento'),
  }),

  'POST /customer-care/fixora/blockconsult': forCustomer({
    body: z.strictObject({ cdContrato: gpon, idprotocolo: text }),
    answer({ customer, body }) {
      const account = accountNamed(customer, body);
      const repair = requestNumbered(account, body.idprotocolo);
      // Either cause is enough: the flag on the account's visits, or a repair that is already
      // finished.
      const hasBlock = visitsOf(account).isBlocked === true || repair.status === 'Concluído';
      return { blockConsult: { hasBlock, repairProtocol: protocolOf(repair) } };
    },
  }),

  'POST /customer-care/fixora/repairschedulecancellation': forCustomer({
    body: z.strictObject({ cdContrato: gpon, protocolNumber: text }),
    answer({ world, customer, body }) {
      const account = accountNamed(customer, body);
      const repair = requestNumbered(account, body.protocolNumber);
      if (visitsOf(account).isTechnicianOnWay) return technicianOnWay;
      // A repair without a visit has nothing to cancel, so it gets no further step.
      if (!visitOf(repair)) return refused;
      addStep(repair, { status: 'Agendamento desmarcado', at: world.now() });
      // The cancellation answers with a protocol drawn for itself, not with the repair's number.
      return { status: '0000', protocol: world.protocol() };
    },
  }),

  'POST /customer-care/scheduling/getTimeSlots': forContract({
    body: z.strictObject({
      addressId: text.optional(),
      activityType: z.enum(['addressChangeScheduling', 'addressChangeRescheduling']),
      complements: z.array(z.strictObject({ type: z.string(), value: z.string() })).optional(),
      protocolNumber: z.union([text, z.looseObject({ number: text })]).optional(),
      offerType: text.optional(),
      offerCode: text.optional(),
    }),
    answer({ world, account }) {
      // Unlike the repair slots, these periods are offered without a motive and leave offeredFor
      // untouched.
      if (visitsOf(account).isTechnicianOnWay) return technicianOnWay;
      const { days, expirationTime } = offerPeriods(account, world.now());
      return { status: '0000', slots: days, expirationTime };
    },
  }),
} satisfies Endpoints;
