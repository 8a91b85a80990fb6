/*
 * Provides sample parameters with which the repair screens can be opened directly, keyed by screen
 * name. One day, one period and one visit are defined first and shared, so that the screens tell
 * the same story.
 */
import { keyValues, protocol, type Samples } from '../samples.ts';

/**
 * The hours and the instants have to agree: 11:00 and 15:00 UTC are 08:00 and 12:00 at UTC-3.
 */
const slot = {
  initialHour: '08:00',
  finalHour: '12:00',
  initialIsoDate: '2026-12-28T11:00:00.000Z',
  finalIsoDate: '2026-12-28T15:00:00.000Z',
};
/**
 * Day, weekday and long form are written by hand and must change together; 28 December 2026 is a
 * Monday.
 */
const date = {
  weekDay: 'Seg',
  date: '28/12',
  dateFull: 'Segunda-feira, 28 de dezembro',
  timeSlots: [slot],
};
const visit = { scope: 'fixora', customerOption: 'agendamento' } as const;
/**
 * Some screens take the visit's fields directly, the feedback screens take them inside context.
 */
const ofRepair = { context: visit };
/**
 * The later scope wins over the spread one, while customerOption stays "agendamento".
 */
const ofAddress = { context: { ...visit, scope: 'changeAddress' } } as const;

/**
 * Texts for display repeat the raw values by hand, so both need the same change: 11987654321 in
 * data is (11) 98765-4321 in infoList.
 */
export const repairs: Samples = {
  parameters: () => ({
    RequestDetail: {
      request: {
        protocolNumber: protocol.number,
        reason: 'Reparo Automático',
        subReason: 'Pedido feito pelo aplicativo',
        showSubReason: true,
        status: 'Em andamento',
        description: 'A internet cai todos os dias à noite.',
        startDate: protocol.date,
      },
    },
    RepairStatusHistory: {
      customerOption: 'reagendamento',
      protocolNumber: protocol.number,
      repairTimelineData: [
        {
          movementDate: '26/12/2026 às 10:42',
          title: 'Abertura da solicitação',
          description: `Seu pedido já foi solicitado.\nProtocolo: ${protocol.number}`,
          circleStyle: 'filled',
        },
        {
          movementDate: '26/12/2026 às 10:45',
          title: 'Agendamento confirmado',
          description: 'Nosso técnico fará a visita prevista para 28/12/2026, de 08:00 às 12:00',
          circleStyle: 'bordered',
        },
      ],
    },
    RepairWarningStep: visit,
    RepairMotive: visit,
    RepairPhoneConfirmation: { ...visit, date, slot },
    RepairScheduleConfirmation: {
      ...visit,
      type: 'scheduleConfirmation',
      data: { date, slot, phoneOne: '11987654321', phoneTwo: '11987654322' },
      infoList: [
        { title: 'Data', content: date.dateFull, icon: 'calendar' },
        {
          title: 'Telefone pra contato',
          content: '(11) 98765-4321\n(11) 98765-4322',
          icon: 'phone',
        },
      ],
    },
    SchedulingFeedback: { ...ofRepair, type: 'FAILED_REPAIR_TRY_AGAIN' },
    SuccessRepairScheduleFbScreen: { ...ofRepair, keyValues },
    SchedulingSuccessNoMotiveFbScreen: { ...ofRepair, keyValues },
    CancelScheduleSuccessFbScreen: { ...ofRepair, keyValues },
    SchedulingSlotsEmptyListFbScreen: ofAddress,
    SchedulingErrorMaxAttemptsFbScreen: { ...ofAddress, keyValues },
  }),
};
