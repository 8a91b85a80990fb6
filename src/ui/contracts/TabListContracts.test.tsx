import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { getHeaders } from '@/core/http/headers';
import { keyValueStore } from '@/core/platform/keyValueStore';
import { setInitialInfoRedux } from '@/core/store/contractActions';
import type { Contract } from '@/core/store/records';
import { store, useSelector } from '@/core/store/store';

import { OverlayOutlet } from '../sheets/Overlay';
import { TabListContracts } from './TabListContracts';

const titles = ['Casa', 'Loja', 'Praia', 'Sítio'];
const contracts = titles.map(
  (title) => ({ gpon: `GP-${title}`, title, addressFull: '' }) as Contract,
);

function Selector() {
  const { contracts: held, contract } = useSelector((state) => state.contract);
  return <TabListContracts contracts={held} currentSelectedContract={contract} />;
}
async function open(count: number) {
  const initialInfo = { contracts: contracts.slice(0, count) };
  store.dispatch(setInitialInfoRedux(initialInfo, contracts[0]));
  await render(
    <Provider store={store}>
      <OverlayOutlet>
        <Selector />
      </OverlayOutlet>
    </Provider>,
  );
}
const selected = () => store.getState().contract.contract?.title;
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('a tab selects its contract, which is written down first', async () => {
  await open(3);
  const written: unknown[] = [];
  jest.spyOn(keyValueStore, 'set').mockImplementation(async (_, value) => {
    written.push([value, selected()]);
  });
  await userEvent.press(screen.getByRole('tab', { name: 'Loja' }));
  expect(written[0]).toEqual(['GP-Loja', 'Casa']);
  expect(selected()).toBe('Loja');
  expect(screen.getByRole('tab', { name: 'Loja', selected: true })).toBeTruthy();
});

test('four contracts are chosen from a sheet, which closes after the choice', async () => {
  await open(4);
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  await userEvent.press(screen.getByText('Outros contratos'));
  await wait(300);
  await userEvent.press(screen.getByTestId('contractItem_GP-Praia'));
  await wait(400);
  expect(selected()).toBe('Praia');
  expect(screen.queryByTestId('flatList')).toBeNull();
});

test('a choice that cannot be written down changes nothing', async () => {
  await open(2);
  jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('disk full'));
  await userEvent.press(screen.getByRole('tab', { name: 'Loja' }));
  expect(selected()).toBe('Casa');
  expect((await getHeaders()).get('Contract')).toBe('GP-Casa');
});
