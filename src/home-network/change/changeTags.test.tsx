import { fireEvent, screen } from '@testing-library/react-native';

import { wait } from '@/test/renderScreen';
import { openWithNetworks, press, show, type, watchTags } from '@/test/wifiScreens';

/** Clicks and filled-in fields, without what the screens that follow report of themselves. */
function watchActions() {
  const tags = watchTags();
  return () => tags().filter((tag) => !/^(screen_view|visualizou)_/.test(String(tag)));
}

const top = 'clicou_btn_tente_novamente';
const exit = 'clicou_btn_sair';

test.each([
  ['NO_NETWORK_IN_DEVICE', 'Tente novamente', [top, top, 'btn_tente_novamente']],
  ['CHECK_NETWORK_NAME_FAIL', 'Começar', [top, 'clicou_btn_comecar']],
  ['CHECK_NETWORK_NAME_FAIL', 'Sair', [exit, exit]],
  ['CHANGE_NETWORK_PASS_SUCCESS', 'Ir pra tela inicial', [top, 'btn_ir_pra_tela_inicial']],
  [
    'CHANGE_NETWORK_NAME_SUCCESS',
    'Ir pra tela inicial',
    [top, 'clicou_btn_ir_tela_inicial', 'btn_ir_pra_tela_inicial'],
  ],
  ['CHANGE_NETWORK_TOTAL_FAIL', 'Tentar novamente', [top, 'clicou_btn_tentar_novamente']],
  ['CHANGE_NETWORK_TOTAL_FAIL', 'Sair', [exit]],
])('on the result %s, "%s" reports %j', async (result, button, expected) => {
  await openWithNetworks();
  await show(['FeedbackChangeNetwork'], { type: result, context: 'changePass' });
  const actions = watchActions();
  await press(button);
  expect(actions()).toEqual(expected);
});

test('the warning reports under the tile that was pressed last', async () => {
  await openWithNetworks();
  await show(['ChangeNetwork', 'ChangeNetworkMain']);
  const tags = watchTags();
  await fireEvent.press(screen.getByRole('button', { name: /senha/ }));
  await press(/nome/);
  await press('Continuar');
  const modal = 'modal_dispositivo_conectado_wifi_alteracao_nome';
  expect(tags()).toEqual([
    'clicou_btn_trocar_senha',
    'clicou_btn_trocar_nome',
    `visualizou_${modal}`,
    `clicou_${modal}_btn_continuar`,
    `fechou_${modal}`,
    'screen_view_verificando_zelto_fibra_loading', // from the waiting template
    'screen_view_verificando_zelto_fibra_loading', // from the router
    'screen_view_diagnostico_tela_loading',
  ]);
});

test('from the list to a new password, each step is reported once', async () => {
  await openWithNetworks();
  await show(['ChangeNetwork', 'ChangeNetworkList'], { context: 'changePass' });
  const actions = watchActions();
  await fireEvent.press(screen.getByText('Selecionar todas', { includeHiddenElements: true }));
  await press('Visitas 2.4GHz', 'checkbox');
  await press('Continuar');
  expect(actions()).toEqual([
    'clicou_btn_dispositivo',
    'clicou_btn_nome_da_rede',
    'btn_visitas',
    'btn_visitas_24ghz',
    'btn_continuar',
    'clicou_btn_continuar',
  ]);

  await wait(500);
  await press('Continuar');
  const leaveField = () => fireEvent(screen.getByLabelText('Nova senha'), 'blur');
  await leaveField();
  await type('Nova senha', 'Zelto@2024');
  await leaveField();
  await type('Confirme a nova senha', 'Zelto@2024');
  await press('Alterar senha');
  expect(actions()).toEqual([
    'fechou_modal_anote_nova_senha',
    'clicou_modal_anote_nova_senha_btn_continuar',
    'btn_nova_senha_continuar',
    'campo_nova_senha',
    'preencheu_campo_nova_senha',
    'campo_nova_senha',
    'clicou_btn_alterar_senha',
    'btn_alterar_senha',
  ]);
});
