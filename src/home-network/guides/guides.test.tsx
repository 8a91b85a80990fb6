/*
 * Walks through the TV help and the Wi-Fi tips as a user would, by the names of buttons and links.
 * The position in the TV help is read from the route param, that in the tips from the text on
 * screen. Tags are gathered from the moment watchTags is called, so each test starts watching once
 * the screen stands.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { wait } from '@/test/renderScreen';
import { openWithNetworks, press, route, show, watchTags } from '@/test/wifiScreens';

const showStep = (steps: string) => show(['TVConnectionHelp', 'TVConnectionHelpScreen'], { steps });
/**
 * A function, since the params change with every step; it gives the raw param, even a name the
 * help does not know.
 */
const step = () => (route().params as { steps: string }).steps;

beforeEach(openWithNetworks);

describe('the help for the TV', () => {
  const on = 'Avançar';
  test.each([
    [
      'Conectar via Wi-Fi',
      [
        'Sim, tem opção de conectar via Wi-Fi',
        on,
        on,
        on,
        'Não',
        on,
        on,
        'Sim, está conectada',
        'Não',
      ],
      'tvConnectFailedWiFi',
    ],
    [
      'Conexão via cabo',
      [on, on, on, 'Não', on, on, 'Não está conectada', 'Feito! Cabo trocado', 'Não'],
      'tvConnectFailedWired',
    ],
    ['Conexão via cabo', [on, on, on, 'Sim'], 'tvConnectSuccess'],
    ['Conectar via Wi-Fi', ['Não tem essa opção', 'Voltar'], 'isYourTvConnectedWifiCheck'],
  ])('%s, then %j: %s', async (branch, buttons, end) => {
    // An unknown name has to open the first step, so each of these walks also covers that
    // fallback.
    await showStep('no such step');
    // Three presses lead from the first step to the one that offers cable or Wi-Fi as links.
    for (const button of ['Ok, vamos lá!', on, on]) await press(button);
    await press(branch, 'link');
    for (const button of buttons) await press(button);
    expect(step()).toBe(end);
  });

  test.each([
    ['stepsMayVaryByTv', 'Ok, vamos lá!', ['clicou_btn_vamos_la']],
    ['openTvConfig', on, ['clicou_btn_avancar_tela', 'visualizou_selecione_rede_config_ligacao']],
    ['checkIfTvHasWifi', /^Sim/, ['visualizou_selecione_opcao_sem_fio']],
    [
      'tvConnectFailedWired',
      'Voltar',
      ['clicou_btn_voltar', 'visualizou_nao_conectar_internet_via_cabo', 'clicou_btn_voltar_tela'],
    ],
  ])('on %s, %s reports %j', async (from, button, expected) => {
    await showStep(from);
    const tags = watchTags();
    await press(button);
    expect(tags()).toEqual(expected);
  });

  test('a double press goes one step on, and leaving drops a step that is still to come', async () => {
    await showStep('openTvConfig');
    // Fires the press with no wait of its own, so that two can fall within the delay of 180 before
    // a step changes.
    const pressAtOnce = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
    await pressAtOnce(on);
    await pressAtOnce(on);
    // Long enough for a second move to have happened, had the double press started one.
    await wait(1000);
    expect(step()).toBe('openNetworkConfig');

    const tags = watchTags();
    await pressAtOnce(on);
    await press('Sair');
    expect(route().name).toBe('HomeScreen');
    // The tag sits in the delayed callback, so its absence shows that the pending step was dropped
    // and not merely overtaken.
    expect(tags()).not.toContain('clicou_btn_avancar_tela');
  });
});

test('the tips: an explanation returns to its tip, and the last asks whether they were useful', async () => {
  await show(['TVConnectionHelp', 'ImproveWifiTutorialScreen']);
  const tags = watchTags();
  await press('Não achou as duas redes?');
  await press('Entendi');
  expect(tags()).toEqual([
    'clicou_btn_nao_achou_as_duas_redes',
    'visualizou_modal_nao_achou_as_duas_redes',
    'clicou_modal_nao_achou_as_duas_redes_btn_entendi',
    'fechou_modal_nao_achou_as_duas_redes',
  ]);

  // From tip 1 to tip 4 in three presses; tip 4 has the link to the explanation.
  for (let tip = 1; tip < 4; tip++) await press('Próxima');
  await press('O que é um repetidor', 'link');
  expect(screen.getByText(/O repetidor replica o sinal/)).toBeOnTheScreen();
  // Reading the tags also empties them, so this call discards those gathered so far and the next
  // check sees only what follows.
  tags();
  await press('Entendi');
  expect(screen.getByText('Dica 4 de 10')).toBeOnTheScreen();
  await press('Próxima');
  // "Entendi" on an explanation counts as going back, and no view is reported for the tip that
  // reappears. The view here belongs to tip 5.
  expect(tags()).toEqual([
    'clicou_btn_voltar_tela',
    'clicou_btn_proxima_tela',
    'visualizou_interferem_sinal_wifi',
  ]);

  // Five presses, from tip 5 to tip 10, where the button reads "Concluir".
  for (let tip = 5; tip < 10; tip++) await press('Próxima');
  await press('Concluir');
  // Closing the sheet by its cross must not leave the tips: "Concluir" has to be there to open it
  // again.
  await press('Fechar');
  await press('Concluir');
  await press('Sim');
  expect(tags()).toContain('clicou_clicou_consumir_capacidade_internet_btn_sim');
  expect(route().name).toBe('HomeScreen');
});
