import type { StatusHistoryEntry } from '@/core/store/records';
import { texts } from '@/ui/texts/texts';

import type { TimelineEntry } from '../RepairTimelineOrganism';
import { type CustomerOption, GETSLOTS_OPTIONS } from '../visit';

type Entry = Partial<StatusHistoryEntry>;

type Kind = {
  /** A stamp such as "2026-03-05T13:07:00.000Z" means 13:07 at the customer's, whatever it says. */
  showsUtcAsSent: boolean;
  /** The statuses after which nothing follows. */
  last: string[];
  /** `visit` fills the marks of a text about the booked visit. */
  textsOf: (
    entry: Entry,
    visit: (end?: string) => Record<string, string>,
  ) => [title?: string, description?: string];
};

/** Day and hour of a date text, both in the same zone. Throws when there is none, or it cannot be read. */
function read(text = '', { showsUtcAsSent }: Kind) {
  const moment = new Date(/^\d{4}-\d\d-\d\d/.test(text) ? text.replace(' ', 'T') : NaN);
  const utc = moment.toISOString();
  const local = new Date(moment.getTime() - moment.getTimezoneOffset() * 60_000).toISOString();
  const shown = showsUtcAsSent && utc === text ? utc : local;
  const isDayAlone = text.length === 10;
  const day = (isDayAlone ? text : shown.slice(0, 10)).split('-').reverse().join('/');
  return { day, time: shown.slice(11, 16) };
}

function timelineOf(history: Entry[] = [], kind: Kind): TimelineEntry[] {
  if (history.length === 0) throw new Error('The history is empty');
  return history.map((entry, index) => {
    const { day, time } = read(entry.statusChangedDate, kind);
    const [title, description = ''] = kind.textsOf(entry, (end = entry.endScheduleDate) => {
      const start = read(entry.initialScheduleDate, kind);
      const endTime = read(end, kind).time;
      return { scheduleDate: start.day, startTime: start.time, endTime };
    });
    const isOpen = index === history.length - 1 && !kind.last.includes(entry.repairStatus ?? '');
    return {
      movementDate: `${day} às ${time}`,
      title,
      description,
      circleStyle: isOpen ? 'bordered' : 'filled',
    };
  });
}

const booked = ['Agendamento confirmado', 'Reagendamento confirmado'];
const unbooked = ['Em andamento', 'Agendamento desmarcado'];

const repair: Kind = {
  showsUtcAsSent: true,
  last: ['Concluído'],
  textsOf({ repairStatus: status = '', protocol, initialScheduleDate, endScheduleDate }, visit) {
    if (booked.includes(status)) {
      const text = texts.getConfirmedScheduleMessageText(
        visit(endScheduleDate || initialScheduleDate),
      );
      // A visit without an end is told by its day: it can still be moved or cancelled.
      return [status, endScheduleDate ? text : text.split(', de ')[0]];
    }
    if (status === 'Em andamento') return [status, texts.getInProgressMessageText()];
    if (status !== 'Abertura da solicitação') return [status];
    const opening = texts.getRequestOpeningMessageText({ protocol });
    return [status, protocol ? opening : opening.split('\n')[0]];
  },
};

const addressChange: Kind = {
  showsUtcAsSent: false,
  last: ['finished', 'canceled'],
  textsOf({ repairStatus }, visit) {
    switch (repairStatus as string) {
      case 'draft':
        return [texts.getRequestOpeningAddressChangeText(), texts.getChangeAddressMessageText()];
      case 'in_progress':
        return [
          texts.getRequestConfirmedText(),
          texts.getChangeAddressInProgressMessageText(visit()),
        ];
      case 'pending_client':
        return [texts.getClientPendingText(), texts.getClientPendingMessageText()];
      case 'tech_pending':
        return [texts.getTechPendingText(), texts.getTechPendingMessageText()];
      case 'finished':
        return [texts.getRequestCompletedText()];
      case 'canceled':
        return [texts.getRequestCanceledText()];
      default:
        return [];
    }
  },
};

// Both throw for a history that cannot be shown truthfully.
export const repairTimelineOf = (history?: Entry[]) => timelineOf(history, repair);
export const addressChangeTimelineOf = (history?: Entry[]) => timelineOf(history, addressChange);

/** What can be done about the visit of a repair whose last status is this. */
export function visitOptionOf(status = ''): CustomerOption | undefined {
  if (booked.includes(status)) return GETSLOTS_OPTIONS.rescheduling;
  return unbooked.includes(status) ? GETSLOTS_OPTIONS.scheduling : undefined;
}
