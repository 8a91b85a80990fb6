/*
 * Runs the address check in the app against a test backend, where the house number in the address
 * id decides the verdict. `check` opens the app, scripts an answer if one is given and opens the
 * waiting screen; the tests then look at the screen that follows, the stack and the requests sent.
 * They cover final results, plans on offer, unusable answers and a customer who leaves too early.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { container } from '@/core/navigation/navigation';
import { openStep } from '@/test/addressChange';
import { openApp, sentTo } from '@/test/openApp';

afterEach(() => jest.restoreAllMocks());

const path = '/checkAddressChangeAvailability';
const at = (number: string) => ({ addressId: `ADDR-R5-${number}`, complements: [] });

/**
 * The answer has to be scripted before the step opens, since the screen sends its request as soon
 * as it is shown.
 */
async function check(number: string, answer?: object) {
  const world = await openApp();
  if (answer) world.scripted.add([{ method: 'POST', path, ...answer }]);
  await openStep('ChangeAddressLoading', at(number));
  return world;
}

test.each([
  ['10', /Olha só que boa notícia/, false],
  ['11', /Ainda não tem Zelto Fibra/, true],
  ['14', /Não é possível concluir o pedido de mudança/, false],
  ['15', /Não é possível concluir o pedido de mudança/, false],
  ['16', /Não é possível concluir o pedido de mudança/, false],
  ['17', /A velocidade atual não está disponível/, false],
  ['18', /Não é possível manter a/, true],
  ['19', /Podemos te ajudar pelo telefone/, true],
])('the house number %s is told %s', async (number, words, hasProtocol) => {
  await check(number);
  await screen.findByText(words);
  expect(screen.queryByText(/^Protocolo/) !== null).toBe(hasProtocol);
  // These results clear the stack, so there is no way back to the wait.
  expect(container.canGoBack()).toBe(false);
});

test.each([[[]], [[{ type: 'upSelling', offers: [] }]], [[{ type: 'upSelling', offers: [{}] }]]])(
  'no plan to choose among %j is no plan there',
  async (offers) => {
    // An empty list, a group without plans and a group whose plan is blank must all end in the
    // refusal, not in a screen with nothing to choose.
    await check('13', { merge: { resource: { offers } } });
    expect(await screen.findByText(/Podemos te ajudar pelo telefone/)).toBeOnTheScreen();
  },
);

/**
 * Comes second in the last row below: the group before it has no plans and is passed over, so
 * 'sideSelling' becomes the filter.
 */
const plans = { type: 'sideSelling', offers: [{ code: 'FIBRA_500', name: 'Fibra 500' }] };
test.each([
  ['12', undefined, 'downSelling'],
  ['13', undefined, 'upSelling'],
  ['13', { merge: { resource: { offers: [{ type: 'downSelling' }, plans] } } }, 'sideSelling'],
])('the house number %s, with %j, opens the plans of %s', async (number, answer, offerFilter) => {
  await check(number, answer);
  await waitFor(() =>
    expect(container.getCurrentRoute()).toMatchObject({
      name: 'UpDownSelling',
      params: { ...at(number), offerFilter, fromChangeAddress: true },
    }),
  );
});

// In turn: a server error, an empty body, a verdict outside 0 to 7, a refusal without its protocol
// and plans without their list. Only the first request gets the scripted answer, so the retry
// succeeds.
test.each([
  { status: 500 },
  { body: '' },
  { body: { availabilityType: 8 } },
  { body: { availabilityType: 1 } },
  { body: { availabilityType: 2, resource: {} } },
])('the answer %j is a failed check, which can be repeated', async (answer) => {
  const world = await check('10', answer);
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  await screen.findByText(/Olha só que boa notícia/);
  expect(sentTo(world, path).map(({ body }) => body)).toEqual([at('10'), at('10')]);
});

test('a verdict for an address that the customer has left is dropped', async () => {
  const world = await openApp();
  world.scripted.add([{ method: 'POST', path, delayMs: 700 }]);
  await openStep('ChangeAddressConsult');
  await screen.findByText('Endereço ou CEP');
  await act(async () => container.navigate('ChangeAddressLoading', at('11')));
  await act(async () => container.goBack());
  await waitFor(() => expect(sentTo(world, path)[0]?.status).toBe(200));
  // The answer has arrived by now; the extra 100 ms give a late navigation time to happen before
  // the route is checked.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(container.getCurrentRoute()?.name).toBe('ChangeAddressConsult');
});
