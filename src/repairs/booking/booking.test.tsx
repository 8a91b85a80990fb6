import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { container } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import { openApp } from '@/test/openApp';
import { watchTags } from '@/test/watchTags';

import type { RepairScope } from '../visit';
import { resetToBooking } from './resetToBooking';

afterEach(() => jest.restoreAllMocks());

const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));

async function reachCalendar(scope: RepairScope, customerOption: 'agendamento' | 'reagendamento') {
  await askForDates(scope, customerOption);
  await screen.findByText('Escolha a data');
}

async function askForDates(scope: RepairScope, customerOption: 'agendamento' | 'reagendamento') {
  const params = { scope, customerOption };
  await act(async () => resetToBooking(container, { screen: 'RepairWarningStep', params }));
  await promiseAdult();
}

async function promiseAdult() {
  await fireEvent.press(await screen.findByRole('checkbox'));
  await fireEvent.press(screen.getByRole('button', { name: /^Seguir com/ }));
}

async function confirmVisit() {
  for (const id of ['date-0', 'hour-0', 'ConfirmaDataButton']) await press(id);
  for (const id of ['phoneOneInput', 'phoneTwoInput'])
    await fireEvent.changeText(await screen.findByTestId(id), '11987654321');
  await press('confirmaTelefoneButton');
  await press('confirmaVisitaButton');
}

const path = '/fixora/repairconfirmschedule';

test.each([
  [{ status: '0001', errorType: 'crm' }, /^Nosso especialista pode ajudar por telefone/],
  [{}, /^Pra confirmar a visita com um especialista/],
  [{ status: '0000' }, /^\d{14}$/], // the protocol of the offer
])('a confirmation answered %j shows %s', async (body, words) => {
  await openApp({ before: ({ scripted }) => scripted.add([{ method: 'POST', path, body }]) });
  await reachCalendar('fixora', 'agendamento');
  await confirmVisit();
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

const openWithSlots = (repairSlots: object[]) =>
  openApp({
    before: ({ scripted }) =>
      scripted.add([{ method: 'POST', path: '/repairtimeslot', merge: { repairSlots } }]),
  });
const soldOut = [
  { weekDay: 'Qua', date: '14/10', timeSlots: [] },
  { weekDay: 'Qui', date: '15/10', timeSlots: null },
];

test('a day that is sold out is not offered, nor a period that no booking could name', async () => {
  const [initialIsoDate, finalIsoDate] = ['2026-10-16T16:00:00.000Z', '2026-10-16T21:00:00.000Z'];
  const timeSlots = [
    { initialHour: '08:00', finalHour: '12:00', initialIsoDate, finalIsoDate: null },
    { initialHour: '13:00', finalHour: '18:00', initialIsoDate, finalIsoDate },
  ];
  await openWithSlots([...soldOut, { weekDay: 'Sex', date: '16/10', timeSlots }]);
  await reachCalendar('fixora', 'agendamento');
  expect(screen.queryByText('14/10')).toBeNull();
  expect(screen.queryByText('15/10')).toBeNull();
  await press('date-0');
  expect(screen.getByText('13:00 - 18:00')).toBeOnTheScreen();
  expect(screen.queryByText('08:00 - 12:00')).toBeNull();
});

test('an offer of sold-out days is none', async () => {
  await openWithSlots(soldOut);
  await askForDates('fixora', 'agendamento');
  await waitFor(() =>
    expect(container.getCurrentRoute()?.name).toBe('SchedulingSlotsEmptyListFbScreen'),
  );
});

test('a business that moves its visit is reported as one, except at the phones', async () => {
  await openApp({ customer: 'padaria', now: '2026-10-15T12:00:00' });
  const log = jest.spyOn(analytics, 'logEvent');
  await reachCalendar('repairHistory', 'reagendamento');
  await confirmVisit();
  await screen.findByText('Visita não confirmada'); // it has no repair
  const clicks = log.mock.calls
    .filter(([name]) => name === 'ev_ptv_suporte_agendamento')
    .map(([, tag]) => `${String(tag?.category)} ${String(tag?.action)}`);
  const business = 'app_ptv_pme_suporte_agendar_visita_tecnica';
  const phones = 'app_ptv_suporte_agendar_visita_tecnica_telefone';
  expect(clicks).toEqual([
    `${business}_aviso_idade btn_check_confirmacao_idade`,
    `${business}_aviso_idade btn_seguir_com_reagendamento`,
    `${business}_data btn_data_sex`,
    `${business}_data btn_periodo_08h_as_12h`,
    `${business}_data btn_confirmar_data`,
    `${phones} btn_confirmar_telefone`,
    `${phones} campo_contato_1`,
    `${phones} campo_contato_2`,
    `${business}_confirmacao btn_confirmar_visita`,
  ]);
});

test('the first booking of a business is reported as one, except at the calendar and the phones', async () => {
  await openApp({ customer: 'padaria', now: '2026-10-15T12:00:00' });
  const sent = watchTags();
  await act(async () => resetToBooking(container, { screen: 'RepairConfirmationStep' }));
  await press('agendarVisitaButton');
  await promiseAdult();
  await confirmVisit();
  await screen.findByText('Visita agendada');
  const [repair, support] = ['ev_ptv_reparo_automatico', 'ev_ptv_suporte_agendamento'];
  const [business, anybody] = ['app_ptv_pme_abertura_reparo_auto', 'app_ptv_abertura_reparo_auto'];
  expect(sent()).toEqual([
    `${business}_vamos_olhar_mais_perto`,
    `${support} app_ptv_pme_suporte_agendar_visita_tecnica clicou btn_agendar_visita`,
    'app_ptv_suporte_agendamento_visita_tecnica_aviso_maior_de_idade',
    `${repair} ${business}_maior_idade clicou btn_check_18_anos_receber_tecnico`,
    `${support} ${business}_maior_idade clicou btn_seguir_com_agendamento`,
    `${anybody}_agenda_data`,
    `${repair} ${anybody}_agenda_data clicou btn_sex_16_10`,
    `${repair} ${anybody}_agenda_data clicou btn_08h_as_12h`,
    `${repair} ${anybody}_agenda_data clicou btn_confirmar`,
    `${anybody}_agenda_tel`,
    `${repair} ${anybody}_agenda_tel clicou btn_confirmar_telefone`,
    `${repair} ${anybody}_agenda_tel preencheu btn_telefone_whatsapp`,
    `${repair} ${anybody}_agenda_tel preencheu btn_contato_2`,
    `${business}_agenda_confirmar`,
    `${repair} ${business}_agenda_confirmar clicou btn_confirmar_visita`,
    'app_ptv_pme_reparoauto_com_agend_sucesso',
  ]);
});

test('an offer that has run out in the background says so on the return', async () => {
  await openApp();
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  await reachCalendar('fixora', 'agendamento');
  const offeredAt = Date.now();
  const returnAfter = (seconds: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(offeredAt + seconds * 1000);
    return act(async () => listeners.forEach((listener) => listener('active')));
  };
  await returnAfter(540);
  expect(screen.queryByText(/^Ainda precisa/)).toBeNull();
  await returnAfter(601);
  expect(screen.getByText(/^Ainda precisa/)).toBeOnTheScreen();
  expect(listeners.size).toBe(0);
});
