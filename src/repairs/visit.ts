import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/tagConstants';
import type {
  AddressComplement,
  Protocol,
  RepairProtocol,
  SlotDate,
  TimeSlot,
} from '@/core/store/records';

/** What a visit is booked from: a repair's history, a diagnosis, a change of address. */
export const GETSLOTS_SCOPES = {
  repairHistory: 'repairHistory',
  fixora: 'fixora',
  changeAddress: 'changeAddress',
} as const;
export type VisitScope = keyof typeof GETSLOTS_SCOPES;
export type RepairScope = Exclude<VisitScope, 'changeAddress'>;

export const GETSLOTS_OPTIONS = {
  scheduling: 'agendamento',
  rescheduling: 'reagendamento',
  cancellation: 'cancelamento',
} as const;
export type CustomerOption = (typeof GETSLOTS_OPTIONS)[keyof typeof GETSLOTS_OPTIONS];

/** What the screens of a repair's visit hand on to each other. */
export type RepairVisit = { customerOption?: CustomerOption; repairProtocol?: RepairProtocol };

/** The same of an installation. A first booking has the address, a later one the protocol. */
export type AddressVisit = {
  customerOption?: CustomerOption;
  addressId?: string;
  complements?: AddressComplement[];
  /** The whole record when a plan change came before. */
  protocolNumber?: string | Protocol;
};

/** A protocol travels as its number or, after a change of plan or a refusal, as the whole record. */
export const protocolNumberOf = (protocol?: string | Protocol) =>
  typeof protocol === 'string' ? protocol : protocol?.number;

export type ChosenSlot = { date: SlotDate; slot: TimeSlot };
/** The phones are eleven digits. */
export type VisitData = ChosenSlot & { phoneOne: string; phoneTwo: string };
export type ScheduleInfoRow = { title: string; content?: string; icon: string };

/** "08:00 - 12:00" */
export const periodOf = ({ initialHour, finalHour }: Partial<TimeSlot>) =>
  [initialHour, finalHour].filter(Boolean).join(' - ');

/** "08h_as_12h", for analytics. */
export const hoursOf = ({ initialHour = '', finalHour = '' }: Partial<TimeSlot>, joint = '_as_') =>
  `${initialHour.slice(0, 2)}h${joint}${finalHour.slice(0, 2)}h`;

export const activityTypeOf = (option?: CustomerOption) =>
  option === GETSLOTS_OPTIONS.scheduling ? 'addressChangeScheduling' : 'addressChangeRescheduling';

/** The analytics flow of an option. */
export const flowOf = (option?: CustomerOption) =>
  option &&
  {
    agendamento: tagFlows.scheduling,
    reagendamento: tagFlows.rescheduling,
    cancelamento: undefined,
  }[option];

type From = { navigation: Pick<Navigation, 'navigate'> };

/** Opens the calendar of a scope on the offer that the store holds, or returns to it. */
export const GETSLOTS_scopesMapping = {
  repairHistory: ({ navigation, customerOption, repairProtocol }: From & RepairVisit) =>
    navigation.navigate('RepairHistoryScheduleCalendar', {
      fetchGetSlots: false,
      customerOption,
      repairProtocol,
    }),
  fixora: ({ navigation, customerOption }: From & RepairVisit) =>
    navigation.navigate('FixoraScheduleCalendar', { fetchGetSlots: false, customerOption }),
  changeAddress: ({ navigation, ...visit }: From & AddressVisit) =>
    navigation.navigate('ChangeAddressScheduleCalendar', {
      fetchGetSlots: false,
      customerOption: visit.customerOption,
      addressId: visit.addressId,
      complements: visit.complements,
      protocolNumber: visit.protocolNumber,
      showOnlyBackButton: true,
      tagName: 'agendar_visita_tecnica_data',
      tagFlow: 'alterar_endereco',
    }),
};
