import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { container, navigateAndClearStack } from '@/core/navigation/navigation';
import { store } from '@/core/store/store';
import { press } from '@/test/customer';
import { openApp } from '@/test/openApp';

import type { World } from '../../../simulator/world';

type Options = Parameters<typeof openApp>[0];

const shows = (name: string) =>
  waitFor(() => expect(container.getCurrentRoute()?.name).toContain(name), { timeout: 5000 });

const noChanges = { enable_up_selling: false, enable_down_selling: false };
test.each<[Options, product: number, isEnableChangePlan: boolean]>([
  [{}, 0, true],
  [{}, 1, false],
  [{ customer: 'bruno' }, 0, false],
  [{ switches: noChanges }, 0, false],
  [{ switches: { ...noChanges, enable_side_selling: true } }, 0, true],
])('with %j, product %i may change its plan: %s', async (options, index, isEnableChangePlan) => {
  await openApp(options);
  const productDetail = store.getState().contract.contract!.products![index]!;
  await act(async () => container.navigate('ProductDetail', { productDetail }));
  const states: string[] = [];
  const stop = container.addListener('state', ({ data }) => states.push(JSON.stringify(data)));
  await press('Gerenciar plano');
  stop();
  expect(states[0]).toContain(`"isEnableChangePlan":${isEnableChangePlan}`);
});

describe('opened to begin a change of address', () => {
  async function begin(answer: object) {
    const before = ({ scripted }: World) =>
      scripted.add([{ method: 'GET', path: '/incompatibleOrders/validate', ...answer }]);
    const world = await openApp({ before });
    await act(async () =>
      navigateAndClearStack(container, 'AppStack', { screen: 'CallSpecialist' }),
    );
    await shows('CallSpecialist');
    await act(async () => container.navigate('ProductDetail', { startAddressChange: true }));
    return world;
  }

  test('it goes back with a dismissed retry sheet', async () => {
    await begin({ status: 500 });
    await screen.findByText('Tentar novamente', {}, { timeout: 5000 });
    expect(screen.queryByText('Gerenciar plano')).toBeNull();
    await act(() => new Promise((resolve) => setTimeout(resolve, 450)));
    await userEvent.press(screen.getByTestId('sheetMask', { includeHiddenElements: true }));
    await shows('CallSpecialist');
  });

  test('it does not wait again for whoever comes back to it', async () => {
    const { received } = await begin({ body: { blocked: true } });
    await shows('ChangeAddress');
    await act(async () => container.goBack());
    await shows('CallSpecialist');
    expect(received.filter(({ path }) => path.endsWith('/validate'))).toHaveLength(1);
  });
});

test('an iPhone is told where add-ons are sold, and asks for none', async () => {
  const switches = { enable_purchase_addon_sva: true, enable_purchase_addon_cc: true };
  const { received } = await openApp({ switches });
  await act(async () => container.navigate('ProductsStack'));
  await screen.findByText('Exibir todos os produtos');
  await press('Eu quero');
  expect(await screen.findByText(/Quer assinar canais/)).toBeVisible();
  expect(received.filter(({ path }) => path.endsWith('/getAddons'))).toEqual([]);
});
