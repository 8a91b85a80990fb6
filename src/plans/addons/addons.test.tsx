import { act, screen, waitFor } from '@testing-library/react-native';

import { container, type Inside, navigateAndClearStack } from '@/core/navigation/navigation';
import { analytics } from '@/core/platform/telemetry';
import type { AddonCatalog, PaymentMethodRecord } from '@/core/store/records';
import { press } from '@/test/customer';
import { openApp } from '@/test/openApp';

import { receiveAddons } from './basket';
import { paymentMethodText, wifiExtensionStatus } from './purchase';

const offer = (code: string, type = 'SVA', facts = {}) => ({
  code,
  name: code,
  type,
  price: 10,
  ...facts,
});
const catalog = (...offers: unknown[]) => ({ SVA: { offers } }) as AddonCatalog;

async function open(params: Inside, switches = {}) {
  await openApp({ switches });
  const logged = jest.spyOn(analytics, 'logEvent').mockClear();
  await act(async () =>
    navigateAndClearStack(container, 'AppStack', { screen: 'UpDownSellingStack', params }),
  );
  return logged;
}

test('an offer that cannot be priced or ordered is not shown', () => {
  const offers = [
    offer('A', 'SVOD_PREMIUM', { price: '19,90' }),
    offer('B', 'SVA', { price: undefined }),
    offer('C', 'SVA', { code: undefined }),
    offer('D', 'SVA', { type: undefined }),
    null,
  ];
  expect(receiveAddons(catalog(...offers))).toMatchObject([
    { name: 'A', list: 'SVOD', price: 19.9, formatedPrice: 'R$ 19,90' },
    { name: 'D', list: 'SVA' },
  ]);
});

test.each([
  [[], []],
  [['svod'], ['FILMES']],
  [
    ['svod', 'svod_globoplay', 'sva_sulamerica'],
    ['FILMES', 'GLOBOPLAY'],
  ],
  [['sva', 'svod_globoplay'], ['AJUDA']],
  [
    ['sva', 'sva_sulamerica'],
    ['AJUDA', 'SVA_SULAMERICA'],
  ],
])('the switches %j put %j on offer', async (keys, names) => {
  const infoData = catalog(
    offer('FILMES', 'SVOD'),
    offer('GLOBOPLAY', 'SVOD'),
    offer('SVA_SULAMERICA'),
    offer('AJUDA'),
  );
  await open(
    { screen: 'AddonsShowcaseScreen', params: { infoData, prevScreen: 'HomeStack' } },
    Object.fromEntries(keys.map((key) => [`enable_purchase_addon_${key}`, true])),
  );
  await screen.findByText('Confirmar');
  const shown = screen
    .queryAllByLabelText(/^Saiba Mais/)
    .map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
  expect(shown).toEqual(names.map((name) => `Saiba Mais: ${name}`));
});

test.each([
  [[offer('X', 'SVA', { name: 'Zelto WÁ vio' }), offer('SVA_WAVIO_2')], 'hasFTTR'],
  [[offer('FILMES'), offer('SVA_WAVIO')], 'hasFttrAndOtherAddons'],
  [[offer('FILMES')], ''],
])('the Wi-Fi extension is known by its name or its code: %j', (offers, status) => {
  expect(wifiExtensionStatus(receiveAddons(catalog(...offers)))).toBe(status);
});

test.each<[PaymentMethodRecord, string]>([
  [{ paymentType: 'creditcard' }, 'Cartão de crédito'],
  [{ paymentType: 'creditcard', creditcard: '4321' }, 'Cartão de crédito \nXXXX-XXXX-XXXX-4321'],
  [
    { paymentType: 'dacc', bankName: 'Caixa', account: '12' },
    'Débito automático \nBanco: Caixa \nConta: 12',
  ],
])('what is not known of %j is left out', (method, text) => {
  expect(paymentMethodText(method)).toBe(text);
});

const current = () => container.getCurrentRoute()?.name;

test('a failed payment leads home when the app has been started anew', async () => {
  await open({ screen: 'AddonsFailFeedback' });
  await press('Tente novamente');
  await waitFor(() => expect(current()).toBe('HomeScreen'));
});

test.each([
  ['CANCELED', 'Sair', 'btn_sair', 'app_ptv_bloqueio_fibra_cancelamento'],
  ['NO_ADDONS_AVAILABLE', 'Ir pra tela inicial', 'btn_voltar', 'app_ptv_adicionais_indisponiveis'],
  ['OPEN_PAYMENT_METHOD_CHANGE_ORDER', 'Sair', 'btn_sair', 'app_ptv_troca_de_pgmto_em_andamento'],
  [
    'OPEN_OFFER_CHANGE_ORDER',
    'Ir pra tela inicial',
    'btn_tela_inicial',
    'app_ptv_troca_de_plano_em_andamento',
  ],
  ['FAIL', 'Tente novamente', 'btn_tentar_novamente', 'app_ptv_add_adicional_sucesso'],
  ['SUCCESS', 'Ir pra tela inicial', 'btn_ir_pra_tela_inicial', 'app_ptv_add_adicional_sucesso'],
] as const)('the outcome %s is left by %j', async (type, button, action, category) => {
  const logged = await open(
    { screen: 'AddonsFeedback', params: { type } },
    { enable_up_selling: false },
  );
  await press(button);
  await waitFor(() => expect(current()).toBe('HomeScreen'));
  expect(logged).toHaveBeenCalledWith(expect.any(String), { action, category, label: 'clicou' });
});
