import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import type { Inside } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import { setOrigin } from '@/core/store/fixoraSlice';
import { store } from '@/core/store/store';
import { open, pass, settle } from '@/test/diagnosis';
import { openApp } from '@/test/openApp';

import type { WorldOptions } from '../../simulator/world.ts';

jest.setTimeout(60_000);

async function start(options?: WorldOptions) {
  const world = await openApp(options);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  store.dispatch(setOrigin('noNetwork'));
  return world;
}
afterEach(() => jest.useRealTimers());

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

/** What `action` reports: the value of a screen's event, the action and category of a button's, the name of a view. */
async function tagsOf(action: () => Promise<unknown>) {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockClear();
  await action();
  await settle();
  return logEvent.mock.calls
    .filter(([name]) => !name.startsWith('api_'))
    .map(([, tag = {}]) => tag.value ?? tag.screen_name ?? `${tag.action} ${tag.category}`);
}

const blocked = 'app_ptv_suporte_sua_internet_foi_bloqueada';
const outage = 'app_ptv_suporte_sua_regiao_esta_com_instabilidade_no_sinal';
const loading = 'app_ptv_suporte_diagnostico_tela_de_loading';

test('a screen reports itself, and its button', async () => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await start();
  const step = (type: string) => ({ screen: 'FixoraDiagnostic', params: { type } });
  const cases: [route: object, shown: string[], button: string, pressed: string[]][] = [
    [
      step('SuccessBlockSearch'),
      ['screen_view_verificacao_previa', 'visualizou_etapa_verificacao_rede'],
      'Verificar rede',
      [
        'clicou_btn_verificacao_rede',
        'btn_verificar_rede app_ptv_suporte_fizemos_uma_verificacao_previa',
      ],
    ],
    [
      step('manualRebootModem'),
      ['screen_view_ultimo_passo_reiniciar_modem', 'visualizou_etapa_reboot_manual'],
      'Continuar',
      [
        'clicou_btn_continuar',
        'clicou_btn_continuar',
        'btn_continuar app_ptv_suporte_agora_vamos_pro_ultimo_passo',
      ],
    ],
    [
      { screen: 'FixoraAutoReboot' },
      ['screen_view_diagnostico_tela_loading', 'visualizou_etapa_reboot_automatico', loading],
      'Sair',
      [`btn_sair ${loading}`, 'clicou_btn_sair'],
    ],
    [
      { screen: 'MassiveFailureFbScreen' },
      ['screen_view_sua_regiao_esta_com_instabilidade_sinal', outage],
      'Ir pra tela inicial',
      ['clicou_btn_ir_tela_inicial', `btn_ir_pra_tela_inicial ${outage}`],
    ],
    [
      { screen: 'FinancialBlockOtherFbScreen' },
      ['screen_view_internet_bloqueada', 'visualizou_etapa_consulta_bloqueios', `${blocked}_dacc`],
      'Ligar pra Zelto',
      ['clicou_btn_ligar_zelto', `btn_ligar_pra_zelto ${blocked}`],
    ],
    [
      { screen: 'FinancialBlockSlipFbScreen' },
      ['screen_view_internet_bloqueada', 'visualizou_etapa_consulta_bloqueios'],
      'Gerar boleto',
      [`btn_gerar_boleto ${blocked}_gerar_boleto`, 'clicou_btn_gerar_boleto'],
    ],
  ];
  for (const [route, shown, button, pressed] of cases) {
    const whenShown = await tagsOf(() => open(route as Inside));
    expect(whenShown.slice(-shown.length)).toEqual(shown);
    const whenPressed = await tagsOf(() => fireEvent.press(screen.getByText(button)));
    expect(whenPressed.slice(0, pressed.length)).toEqual(pressed);
  }
});

test('the check of the line stays in the flow of its diagnosis', async () => {
  await start();
  await open({ screen: 'FixoraLoadPreDiag', params: { _origin: 'noNetwork' } });
  await open({ screen: 'FixoraLoadVerifyNetwork' });
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await press('exitButton');
  expect(logEvent).toHaveBeenCalledWith(
    'diagnostico_tela_loading',
    expect.objectContaining({ value: 'clicou_btn_sair', flow: 'diagnostico_sem_conexao' }),
  );
});

test('a manual reboot that has not helped is reported step by step', async () => {
  await start();
  await open({ screen: 'FixoraImageStep', params: { type: 'manualReboot' } });
  await press('StepButton');
  await settle();
  await fireEvent.press(screen.getByText('Ainda não'));
  const logEvent = jest.spyOn(analytics, 'logEvent');
  await settle();
  const tags = logEvent.mock.calls
    .filter(([name]) => !name.startsWith('api_'))
    .map(
      ([name, { value, action, screen_name } = {}]) => `${name} ${value ?? action ?? screen_name}`,
    );
  expect(tags.slice(-5)).toEqual([
    'sv_ptv_suporte_diagnostico btn_ainda_nao',
    'screenView app_ptv_abertura_reparo_auto_nao_possivel_resolver_aqui',
    'nao_foi_possivel_resolver_insucesso screen_view_nao_foi_possivel_resolver_insucesso',
    'nao_foi_possivel_resolver_insucesso visualizou_etapa_reboot_manual',
    'screenView app_ptv_suporte_nao_foi_possivel_resolver_por_aqui',
  ]);
});

test.each([
  [
    'SuccessImageStepFbScreen',
    'FIXORA_GENERIC_SUCCESS',
    'user_feedback_F10687F10689',
    'app_ptv_fixora_problema_resolvido_sucesso',
  ],
  [
    'VantelOpenOrderFbScreen',
    'FIXORA_OPEN_OS',
    'user_feedback_F10832',
    'app_ptv_suporte_vc_tem_visita_agend',
  ],
] as const)('%s asks for a rating of %s while %s is on', async (name, flow, key, category) => {
  async function openResult(isOn: boolean) {
    const world = await start({ switches: { [key]: isOn } });
    world.scripted.add([
      { method: 'GET', path: '/getLastFeedback', body: { shouldAskNewFeedback: true } },
    ]);
    await open({ screen: name });
    await pass(1);
    return world;
  }
  const world = await openResult(true);
  expect(await tagsOf(() => fireEvent.press(screen.getByLabelText('Sim')))).toContain(
    `btn_sim ${category}`,
  );
  expect(world.received.map(({ body }) => body)).toContainEqual(expect.objectContaining({ flow }));

  jest.useRealTimers();
  await screen.unmount();
  await openResult(false);
  expect(screen.queryByLabelText('Sim')).toBeNull();
});
