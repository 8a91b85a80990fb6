/*
 * Runs the contract state through the app's one store, so that the reducer and the middleware that
 * writes the stored gpon are tested together. A test loads contracts, dispatches a change and
 * compares the selection in memory with the gpon in storage, because some actions move one and
 * leave the other. The store is shared by the tests, so each begins with a reset and a marker in
 * storage.
 */
import { getContractAsyncStorage, setContractAsyncStorage } from '../storage/storedKeys';
import {
  resetRedux,
  setContract,
  setInitialInfoRedux,
  setPaymentMethod,
  setVersionUpdateRequested,
  switchContract,
  updateInvoice,
  updatePaymentMethod,
} from './contractActions';
import type { Contract, Invoice } from './records';
import { store } from './store';

/**
 * The cast lets a test give only the fields it is about; the others are undefined at run time,
 * whatever the type says.
 */
const contract = (gpon: string, more: Partial<Contract> = {}) => ({ gpon, ...more }) as Contract;
const [one, two, three] = [contract('GP1'), contract('GP2'), contract('GP3')];
const load = (contracts: Contract[], selected?: Contract) =>
  store.dispatch(setInitialInfoRedux({ contracts }, selected));
const state = () => store.getState().contract;
/**
 * The state is read before the wait for storage, so the pair shows memory as it was at the call.
 */
const selected = async () => [state().contract?.gpon, await getContractAsyncStorage()];

beforeEach(async () => {
  store.dispatch(resetRedux());
  // Belongs to no contract, so finding it at the end of a test proves that nothing was written.
  await setContractAsyncStorage('of earlier');
});

// Each row gives the change and then the expected pair, memory first. A selection handed over with
// the list is not written to storage, hence 'of earlier' beside GP2.
test.each<[string, () => unknown, [string | undefined, string]]>([
  ['the first of several', () => load([one, two]), ['GP1', 'GP1']],
  ['the one given, which is stored already', () => load([one, two], two), ['GP2', 'of earlier']],
  ['the first that has a key', () => load([{} as Contract, two, three]), ['GP2', 'GP2']],
  ['nothing of an empty list', () => load([]), [undefined, 'of earlier']],
  [
    'the one held so far',
    () => {
      load([one, two, three]);
      store.dispatch(setContract('GP3'));
      // Makes storage disagree with memory. The load that follows names no selection, so GP3 must
      // be written again although the selection does not move.
      void setContractAsyncStorage('of a link');
      load([one, two, contract('GP3', { title: 'new' })]);
      // Identity, not equality: the held object stays selected, and the one titled 'new' goes into
      // the list only.
      expect(state().contract).toBe(three);
    },
    ['GP3', 'GP3'],
  ],
  [
    'the only one, whatever was held',
    () => {
      // GP1 is selected here, yet a list of one contract outranks the selection held so far.
      load([one, two]);
      load([three]);
    },
    ['GP3', 'GP3'],
  ],
])('a list of contracts selects %s', async (_, change, expected) => {
  change();
  await expect(selected()).resolves.toEqual(expected);
});

test('a contract that the customer does not hold is never selected, nor named in a request', async () => {
  load([one, two], two);
  await setContractAsyncStorage('GP9'); // as the caller does who takes it from a link
  // The state does not change, but the action still makes the middleware store the current
  // selection, which puts GP2 back over GP9.
  store.dispatch(setContract('GP9'));
  await expect(selected()).resolves.toEqual(['GP2', 'GP2']);

  expect(store.dispatch(switchContract('GP9'))).toBe(false);
  await expect(selected()).resolves.toEqual(['GP2', 'GP2']);
  expect(store.dispatch(switchContract('GP1'))).toBe(true);
  await expect(selected()).resolves.toEqual(['GP1', 'GP1']);
});

test('a contract that names no means of payment has that of its file', () => {
  const unnamed = contract('GP1', { paymentMethod: { paymentType: 'creditcard' } });
  // Passed both in the list and as the selection, since the mean is filled in separately for each.
  load([unnamed, two], unnamed);
  expect(state().contracts.map(({ paymentMean }) => paymentMean)).toEqual([
    'creditcard',
    undefined,
  ]);
  expect(state().contract?.paymentMean).toBe('creditcard');
});

test('payment methods are laid over what is known; the mean is only filled in', () => {
  const method = { paymentType: 'billet', date: '5' } as const;
  // Mean and method disagree on purpose: only then can the test tell that 'dacc' outlives the new
  // type 'creditcard'.
  const known = contract('GP1', { paymentMean: 'dacc', paymentMethod: method });
  load([known, two, three]);
  store.dispatch(
    setPaymentMethod({
      GP1: { paymentType: 'creditcard', cardFlag: 'Visa' },
      GP2: { paymentType: 'dacc' },
    }),
  );
  const merged = {
    paymentMean: 'dacc',
    paymentMethod: { paymentType: 'creditcard', date: '5', cardFlag: 'Visa' },
  };
  expect(state().contract).toMatchObject(merged);
  expect(state().contracts).toEqual([
    expect.objectContaining(merged),
    expect.objectContaining({ gpon: 'GP2', paymentMean: 'dacc' }),
    expect.objectContaining({ gpon: 'GP3', paymentMethod: {} }),
  ]);
  // The merge must build new records; the one passed in keeps its identity and its content.
  expect(known.paymentMethod).toBe(method);
});

test('a changed payment method selects its contract, but requests go on as before', async () => {
  load([one, two]);
  store.dispatch(updatePaymentMethod({ paymentType: 'dacc' }, 'GP2'));
  expect(state().contract).toBe(state().contracts[1]);
  // This action is not among those that the middleware stores, so storage still has GP1 from the
  // load.
  await expect(selected()).resolves.toEqual(['GP2', 'GP1']);

  const before = state();
  store.dispatch(updatePaymentMethod({ paymentType: 'dacc' }, 'GP9'));
  // The very same state object, so subscribers see no change for an unknown gpon.
  expect(state()).toBe(before);
});

test('a new bill takes the place of the one of its period, in the list and in the selection', () => {
  const bill = (period: string, price: string) => ({ period, price }) as Invoice;
  const paymentInfo = [bill('202601', '10,00'), bill('202512', '20,00')];
  // Two separate objects with one gpon: the list entry has to be found by gpon, not by identity.
  load([one, contract('GP2', { paymentInfo })], contract('GP2', { paymentInfo }));
  store.dispatch(updateInvoice(bill('202601', '11,00'), paymentInfo[0]!));
  // No bill has the period 202001, so this one replaces nothing and its 99,00 appears nowhere.
  store.dispatch(updateInvoice(bill('202601', '99,00'), bill('202001', '')));
  expect(state().contract?.paymentInfo).toEqual([bill('202601', '11,00'), paymentInfo[1]]);
  expect(state().contracts).toEqual([one, state().contract]);
});

test('the update sheet counts as shown until the app is started anew', () => {
  store.dispatch(setVersionUpdateRequested());
  // This version info lacks the flag, so the value already in the state has to be carried over.
  store.dispatch(setInitialInfoRedux({ contracts: [one], versionInfo: { needUpgrade: true } }));
  expect(state().versionInfo).toEqual({ needUpgrade: true, alreadyAskForUpdate: true });
  // The flag outlasts the reset, so it would also be set in a test added after this one.
  store.dispatch(resetRedux());
  expect(state()).toEqual({ contracts: [], versionInfo: { alreadyAskForUpdate: true } });
});
