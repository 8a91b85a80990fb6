import {
  getProtocolNavigationParams,
  getProtocolNavigationParamsToAddonSuccessPurchase,
  getProtocolNavigationParamsWithCurrency,
} from './protocolRows';

type Rows = ReturnType<typeof getProtocolNavigationParams>;
const lines = ({ keyValues }: Rows) => keyValues.map(({ keyName, value }) => `${keyName}=${value}`);

test.each([
  [
    { number: '42', date: '26/12/2026', time: '', hour: '10:42' },
    'Protocolo=42 Data=26/12/2026 Hora=10:42',
  ],
  [{ number: '42' }, 'Protocolo=42'],
  [undefined, ''],
])('the rows of the protocol %o', (protocol, expected) => {
  expect(lines(getProtocolNavigationParams(protocol)).join(' ')).toBe(expected);
});

test.each([
  [['A'], 'A'],
  [['A', 'B'], 'A e B'],
  [['A', 'B', 'C'], 'A, B e C'],
  [[], ''],
])('the purchase of %o reads "%s"', (products, expected) => {
  const rows = getProtocolNavigationParamsToAddonSuccessPurchase({ products });
  expect(rows.keyValues.at(-1)).toEqual({ keyName: 'Você assinou', value: expected });
});

test('a change of plan without a protocol still shows its price', () => {
  const rows = getProtocolNavigationParamsWithCurrency('', undefined, 119.9, 'sideSelling');
  expect(lines(rows)).toEqual(['Valor do novo plano=R$ 119,90']);
});
