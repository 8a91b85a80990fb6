/*
 * Checks the address step from its plain functions up to its screens. The formatting and the
 * complement tree are called directly, the search hook runs on fake timers with a replaced
 * `client.request`, and the number screen is opened inside the whole app. The search cases depend
 * on exact pauses, so a change to the hook's waiting time has to be followed here.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { client } from '@/core/http/client';
import { container } from '@/core/navigation/navigation';
import { openStep } from '@/test/addressChange';
import { openApp, sentTo } from '@/test/openApp';
import { wait } from '@/test/renderScreen';

import { chosenComplements, levelsOf } from './complementTree';
import { formatAddress } from './formatAddress';
import { useAddressSearch } from './useAddressSearch';

// The search tests swap in fake timers and a spy on the client. Left in place, they would reach
// the number tests, which send their requests through the app.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// The odd spacing is part of the expectation: pieces are joined with a space even where one is
// empty, so a missing city leaves three spaces before "SP". The codes cover eight digits, which
// are masked, and five and nine, which are shown as they came.
test.each([
  [
    { neighborhood: 'Centro', city: 'Campinas', stateAbbreviation: 'SP ', zipCode: '01234-567' },
    'Centro  -  Campinas ,  SP',
    'CEP 01.234-567',
  ],
  [
    { neighborhood: 'Centro', stateAbbreviation: 'SP', zipCode: '1234-5' },
    'Centro  -   SP',
    'CEP 1234-5',
  ],
  [{ city: 'Campinas', zipCode: '012345678' }, 'Campinas', 'CEP 012345678'],
  [{}, '', ''],
])('%j reads "%s" and "%s"', (address, addressLineTwo, addressLineThree) => {
  expect(formatAddress(address)).toEqual({ addressLineTwo, addressLineThree });
});

test('of two blocks that are alike the first opens its flats, whose number is said once', () => {
  const flat = (value: string) => ({ placeholder: `APTO ${value}`, type: 'AP', value });
  const block = (value: string) => ({
    placeholder: 'BLOCO',
    type: 'BL',
    value: 'A',
    children: [flat(value)],
  });
  // Both blocks have type "BL" and value "A" and differ only in their flats.
  const tree = [block('101'), block('901')];
  // The second block is chosen, yet flat 101 of the first is offered, because the lookup compares
  // type and value and stops at the first match. `toEqual` passes over the undefined `selection`.
  expect(levelsOf(tree, [tree[1]!]).at(-1)).toEqual({ options: [flat('101')] });
  // The free text is ignored as no level is "custom". "APTO 101" already contains its value, so
  // the line says "Apto 101" and not "Apto 101 101", while "BLOCO" gets its "A" added.
  expect(chosenComplements(levelsOf(tree, [tree[1]!, flat('101')]), 'no longer counts')).toEqual({
    complements: [
      { type: 'BL', value: 'A' },
      { type: 'AP', value: '101' },
    ],
    formatedComplements: 'Bloco A | Apto 101',
  });
});

describe('the search', () => {
  /** Every street that begins with "Rua" is found, a second after it is asked for. */
  async function begin() {
    jest.useFakeTimers();
    // The typed text can be read from the header as it is, because `searchAddresses` does not
    // encode it.
    const request = jest.spyOn(client, 'request').mockImplementation(async ({ headers }) => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      const streetName = String(headers?.address);
      return { data: { addresses: streetName.startsWith('Rua') ? [{ streetName }] : [] } };
    });
    const hook = await renderHook(useAddressSearch);
    // The default pause covers both the wait before a request leaves and the second that its
    // answer takes.
    const type = async (text: string, pause = 3000) => {
      await act(async () => hook.result.current.onTyping(text));
      await wait(pause);
    };
    return { ...hook, type, request };
  }

  test.each([
    ['Rua B', true],
    ['', false],
  ])('does not list the answer to an older text under "%s"', async (text, loading) => {
    const { result, type, request } = await begin();
    // After 2500 ms the first request is under way; its answer falls into the 1500 ms after the
    // second text, which are too short for a request of its own. That is why one call is counted,
    // and why "Rua B" is still loading while the empty text is not.
    await type('Rua A', 2500);
    await type(text, 1500);
    expect(request).toHaveBeenCalledTimes(1);
    expect(result.current).toMatchObject({ addressesList: [], loading });
  });

  test('counts failures in a row, and takes its hint back at the next letter', async () => {
    const { result, type } = await begin();
    // "x" fails, "Rua A" is found and sets the count back, then "y" and "z" fail, which makes 2
    // and not 3.
    for (const text of ['x', 'Rua A', 'y', 'z']) await type(text);
    expect(result.current).toMatchObject({ attempts: 2, showErrorMessage: true });
    // With no pause there is no time for a new answer, so it must be the typing itself that
    // removes the hint.
    await type('zz', 0);
    expect(result.current.showErrorMessage).toBe(false);
  });

  test('that is still waiting ends with its screen', async () => {
    const { type, request, unmount } = await begin();
    // One millisecond short of two seconds the request has not left yet. The 5000 ms after the
    // unmount would show a timer that outlived the screen.
    await type('Rua A', 1999);
    await unmount();
    await wait(5000);
    expect(request).not.toHaveBeenCalled();
  });
});

describe('the number', () => {
  // The item brings number "10", so the search by number is enabled without typing.
  async function openNumber(description: string) {
    const world = await openApp();
    await openStep('ChangeAddressNumberConfirmation', {
      props: { item: { description, number: '10' }, addressLineTwo: '', addressLineThree: '' },
    });
    return world;
  }

  // The rows follow the branches of `goOn`: no number and no tree, no number but a tree, no id
  // with a protocol, and no id without one.
  test.each([
    [
      'Rua dos Ipês, Barão Geraldo, Campinas, SP',
      'Endereço sem número',
      { type: 'NOT_FOUND_COMPLEMENT' },
    ],
    [
      'Rua do Sol, Cambuí, Campinas, SP',
      'Endereço sem número',
      { result: { address: { number: 'SN' } } },
    ],
    [
      'Estrada Velha, Joaquim Egídio, Campinas, SP',
      'Buscar com número',
      { type: 'CHANGE_ADDRESS_WITHOUT_ADDRESSID', existingProtocol: expect.any(String) },
    ],
    [
      'Beco do Sapo',
      'Buscar com número',
      { type: 'CHANGE_ADDRESS_WITHOUT_ADDRESSID', existingProtocol: undefined },
    ],
  ])('in %s, "%s" leads to %j', async (description, button, params) => {
    await openNumber(description);
    await fireEvent.press(await screen.findByText(button));
    await waitFor(() => expect(container.getCurrentRoute()?.params).toMatchObject(params));
  });

  // The field holds "10" all along, so a retry that forgot the kind of search would send "10" as
  // the second number.
  test('a failed search without a number is repeated without one', async () => {
    const world = await openNumber('Viela Perdida, Centro, Campinas, SP');
    await fireEvent.press(await screen.findByText('Endereço sem número'));
    await fireEvent.press(await screen.findByText('Tentar novamente'));
    const numbers = () => sentTo(world, '/getFullAddress').map(({ headers }) => headers.number);
    await waitFor(() => expect(numbers()).toEqual(['SN', 'SN']));
  });
});
