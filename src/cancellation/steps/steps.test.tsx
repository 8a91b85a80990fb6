/*
 * Runs the cancellation in the whole app against a scripted company: from choosing a contract to
 * giving up, through a beginning that fails, and from the reasons to the registered request. The
 * tests jump to a screen by resetting the navigation, press buttons by their visible text, and
 * then look at the screen, the store, the logged events and the requests sent. Each test opens its
 * own app before it navigates.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container, type Inside, navigateAndClearStack } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import { store } from '@/core/store/store';
import { openApp, sentTo } from '@/test/openApp';
import { findFaultyResults } from '@/test/resultVisits';

// Takes the spies off the shared analytics object, so that one test's events are not counted in
// the next.
afterEach(() => jest.restoreAllMocks());

/**
 * Starts from a cleared stack with just the wanted screen of the cancellation; act lets the
 * resulting updates finish.
 */
const open = (params: Inside) =>
  act(async () =>
    navigateAndClearStack(container, 'AppStack', { screen: 'CancelProduct', params }),
  );
/**
 * Takes the last match, because the same text can be on the screen more than once, for example on
 * a button of a step and in a sheet rendered after it.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const chooseContract = () =>
  open({ screen: 'CancelationFeedback', params: { option: 'SELECT_CONTRACT_CANCEL' } });

// The type found for the chosen contract shows up in the tags: the category ends in
// "adimplente_sem_fidelizacao", the text for COMPLIANT_UNGRACE_CUSTOMER.
test('a chosen contract is the one asked about, and its steps are reported under its flow', async () => {
  const world = await openApp();
  const log = jest.spyOn(analytics, 'logEvent');
  const seen = (name: string, fields: object) =>
    waitFor(() => expect(log).toHaveBeenCalledWith(name, expect.objectContaining(fields)));
  await chooseContract();
  await press('Praia');
  // It comes without its payment method: the day is that of the next due date.
  const day = world.accounts()[1]!.dueDates.next.getDate();
  // The day is padded to two digits on the screen, so a 5 has to match as "05".
  await screen.findByText(new RegExp(`até o próximo dia 0?${day}\\.`));
  // The array must match in length too: one request, sent for the pressed contract and not for the
  // one selected before.
  expect(sentTo(world, '/domDateInfo')).toMatchObject([{ headers: { contract: 'GP0000000002' } }]);
  const flow = 'cancelamento_ad_sem_fidelizacao';
  await seen('confira_informacoes_importantes', { flow });

  await press('Desistir do cancelamento');
  await seen('ev_ptv_cancelamento_com_tratamento', {
    action: 'btn_desistir_do_cancelamento',
    category: 'app_ptv_produtos_confirmar_cancelamento_adimplente_sem_fidelizacao',
  });
  await press('Ir pra tela inicial');
  await seen('voce_desistiu_de_cancelar_sucesso', { flow, value: 'clicou_btn_ir_tela_inicial' });
});

test('the phone of the account is reported on the screen that shows it', async () => {
  await openApp();
  const log = jest.spyOn(analytics, 'logEvent');
  await open({ screen: 'PhoneContactCancel', params: {} });
  await screen.findByText('Vamos lá!');
  // A logged call is an array of the event's name and its fields, hence the skipped first element
  // here and the [0] below.
  const isFilled = ([, fields]: Parameters<typeof analytics.logEvent>) =>
    fields?.value === 'preencheu_campo_telefone_contato';
  await waitFor(() => expect(log.mock.calls.filter(isFilled)).toHaveLength(1));
  expect(log.mock.calls.find(isFilled)![0]).toBe('confirme_telefone_agendar_retirada');
});

test('a beginning that fails can be pressed again; a contract without products begins nothing', async () => {
  // The second account has no products, and the first answer about the due date is an empty
  // object, which prepare rejects. Later requests get the company's usual answer.
  const world = await openApp({
    before(company) {
      company.customer('ana').accounts[1]!.products = [];
      company.scripted.add([{ method: 'GET', path: '/domDateInfo', body: {} }]);
    },
  });
  await chooseContract();
  await press('Praia');
  // The press on "Praia" must not even switch the contract.
  expect(store.getState().contract.contract?.title).toBe('Casa');
  await press('Casa');
  // Waits until the failed beginning is over; the screen must still be the selection before "Casa"
  // is pressed again.
  await waitFor(() => expect(screen.queryByTestId('loadingOverlay')).toBeNull());
  expect(container.getCurrentRoute()?.name).toBe('CancelationFeedback');
  await press('Casa');
  await screen.findByText('Confira essas informações importantes');
  // One request failed and one succeeded, both for "Casa"; "Praia" would have made it three.
  expect(sentTo(world, '/domDateInfo')).toHaveLength(2);
});

test('a cancellation that is accepted without a word is registered, with the tick that was shown', async () => {
  const world = await openApp();
  // Status 204 comes without a body, so there is no protocol to show, and the success screen has
  // to manage without it.
  world.scripted.add([{ method: 'POST', path: '/cancelRequest', status: 204 }]);
  const infos = { name: 'Casa', type: 'COMPLIANT_UNGRACE_CUSTOMER' } as const;
  const contacts = { secondPhone: '21987654321', email: 'ana@exemplo.com' };
  const reasons = [{ title: 'Outros' }];
  await open({ screen: 'CancelReasonScreen', params: { infos, reasons, ...contacts } });
  await press('Selecione o motivo');
  await press('Outros');
  await fireEvent.press(await screen.findByRole('checkbox'));
  await press('Confirmar cancelamento');
  await press('Continuar cancelamento');
  await press('Continuar o cancelamento');
  await screen.findByText(/foi registrada/);
  expect(screen.queryByText(/pago até/)).toBeNull();
  // A reason without subreasons is still sent with a subreason text.
  expect(sentTo(world, '/cancelRequest')).toMatchObject([
    { body: { reason: 'Outros', subreason: 'Não quero informar o motivo' } },
  ]);
});

test('every result says something whole and leads on', async () => {
  await openApp();
  // No type at all is tested as well, since the result's route params are optional.
  const fibre = [undefined, 'CANCELATION_IN_PROGRESS', 'POST_PAID_CANCEL_IN_SEVEN_DAYS'];
  const addons = [
    'SVA',
    'SVOD',
    'SVASuccess',
    'SVODSuccess',
    'SVASVODAlreadyExist',
    'SVASVODError',
  ];
  // The add-on names become routes: 'SVA' turns into 'CancelSVAFbScreen'. An empty object in the
  // end means that no visit had a fault.
  const faults = await findFaultyResults([
    ...fibre.map((type) => ({
      path: ['CancelProduct', 'CancelProductFeedback'],
      params: { type },
    })),
    ...addons.map((name) => ({
      path: ['FixoraOptions', 'FixoraHomeSub', `Cancel${name}FbScreen`],
    })),
  ]);
  expect(faults).toEqual({});
});
