import { z } from 'zod';

import type { SlotDate, StatusHistoryEntry } from '../../src/core/store/records.ts';
import { addDays, clock, dayMonth, fullDate, monthName } from './dates.ts';
import type { Account, ServiceRequest } from './model.ts';

type Step = NonNullable<ServiceRequest['steps']>[number];
type Period = NonNullable<Step['visit']>;

const OFFER_SECONDS = 600;
const weekDays =
  'Domingo Segunda-feira Terça-feira Quarta-feira Quinta-feira Sexta-feira Sábado'.split(' ');
const hours = [
  [8, 12],
  [13, 18],
] as const;

export const visitsOf = (account: Account) => (account.visits ??= {});

/** The visit that is booked for a request, if it still stands. */
export const visitOf = (request: ServiceRequest) => request.steps?.at(-1)?.visit;

/** The periods of a day that no visit of the contract has taken. */
function freePeriods(account: Account, day: Date) {
  if (day.getDay() === 0 || visitsOf(account).areAllPeriodsTaken) return [];
  const at = (hour: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour);
  const taken = account.requests.map((request) => visitOf(request)?.[0].getTime());
  return hours
    .map(([from, to]): Period => [at(from), at(to)])
    .filter(([start]) => !taken.includes(start.getTime()));
}

const comingDays = (now: Date) => [1, 2, 3, 4, 5, 6, 7].map((days) => addDays(now, days));

/** Offers the free periods of the coming week, for a limited time. */
export function offerPeriods(account: Account, now: Date, motiveId?: string) {
  visitsOf(account).offerEnds = new Date(now.getTime() + OFFER_SECONDS * 1000);
  const days = comingDays(now).map((day): SlotDate => {
    const weekDay = weekDays[day.getDay()] ?? '';
    return {
      weekDay: weekDay.slice(0, 3),
      date: dayMonth(day),
      dateFull: `${weekDay}, ${day.getDate()} de ${monthName(day).toLowerCase()}`,
      timeSlots: freePeriods(account, day).map(([start, end]) => ({
        initialHour: clock(start),
        finalHour: clock(end),
        initialIsoDate: start.toISOString(),
        finalIsoDate: end.toISOString(),
        motiveId,
      })),
    };
  });
  return {
    days: days.filter(({ timeSlots }) => timeSlots.length > 0),
    expirationTime: OFFER_SECONDS,
  };
}

const mobile = z.string().regex(/^\d{11}$/, 'eleven digits');

/** What every booking of a visit sends. */
export const bookingFields = {
  initialIsoDate: z.iso.datetime(),
  finalIsoDate: z.iso.datetime(),
  phoneOne: mobile,
  phoneTwo: mobile,
};

/** The period of a booking, which uses the offer up; nothing when that has lapsed or the period is gone. */
export function takePeriod(
  account: Account,
  now: Date,
  booking: { initialIsoDate: string; finalIsoDate: string },
) {
  const visits = visitsOf(account);
  if (!visits.offerEnds || visits.offerEnds <= now) return undefined;
  const period = comingDays(now)
    .flatMap((day) => freePeriods(account, day))
    .find(
      ([start, end]) =>
        start.toISOString() === booking.initialIsoDate &&
        end.toISOString() === booking.finalIsoDate,
    );
  if (period) visits.offerEnds = undefined;
  return period;
}

export const addStep = (request: ServiceRequest, step: Step) =>
  void (request.steps = [...(request.steps ?? []), step]);

/** "2026-03-05 13:07:00": without a zone, so that every phone shows the hours that were booked. */
const stamp = (date: Date) => `${fullDate(date).split('/').reverse().join('-')} ${clock(date)}:00`;

export const historyOf = ({ steps = [], protocol }: ServiceRequest): StatusHistoryEntry[] =>
  steps.map(({ status, at, visit }) => ({
    statusChangedDate: stamp(at),
    repairStatus: status,
    protocol,
    initialScheduleDate: visit && stamp(visit[0]),
    endScheduleDate: visit && stamp(visit[1]),
  }));
