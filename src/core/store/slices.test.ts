/*
 * Tests the request filters, the visit slots and the password marks through the app's one store,
 * dispatching actions and reading the resulting state. As that store outlives each test, it is
 * reset before every one, and the filter tests then load their list. Expectations name protocol
 * numbers, so a failure shows at once which request was kept or lost.
 */
import { resetRedux } from './contractActions';
import { networkDevicesSuccess, setResetedPassword } from './networkDevicesSlice';
import type { CustomerRequest, SlotDate, SlotOffer, WifiNetwork } from './records';
import type { RequestPeriod } from './requestFilter';
import {
  clearFilter,
  requestFetchPending,
  requestFetchSuccess,
  setRequestPeriodFilter,
  setRequestReasonFilter,
  setRequestStatusFilter,
} from './requestSlice';
import { scheduleConfirmationError, scheduleSlotsSuccess } from './scheduleSlotsSlice';
import { store } from './store';

const { dispatch } = store;
const getState = () => store.getState();
beforeEach(() => void dispatch(resetRedux()));

describe('the filters of the request history', () => {
  // Status and reason have defaults, so an entry spells out only what sets it apart.
  const request = (protocolNumber: string, more: Partial<CustomerRequest>) =>
    ({ protocolNumber, status: 'Concluído', reason: 'Cobrança', ...more }) as CustomerRequest;
  // The null entry stands for a gap in the list, which the filters must skip without failing.
  const list = [
    request('1', { is90DaysOldOrLess: true, reason: 'Reparo' }),
    request('2', { is90DaysOldOrLess: false, reason: 'Reparo Automático' }),
    request('3', { is90DaysOldOrLess: true, status: 'Aberto' }),
    request('4', { is90DaysOldOrLess: false, is180DaysOldOrLess: true }),
    null as never,
  ];
  const shown = () => getState().request.filteredRequests.map((item) => item.protocolNumber);
  // Runs after the reset of the outer hook, so the list is not wiped again.
  beforeEach(() => void dispatch(requestFetchSuccess(list)));

  // Each row gives the title, the action and the protocol numbers kept. Request 2 drops out of the
  // longest period as it has neither a true flag nor a start date.
  test.each([
    ['the status, in any case', () => setRequestStatusFilter(['CONCLUÍDO']), ['1', '2', '4']],
    ['no status', () => setRequestStatusFilter([]), ['1', '2', '3', '4']],
    ['a period', () => setRequestPeriodFilter(90), ['1', '3']],
    [
      'the longest period, with all that a shorter one keeps',
      () => setRequestPeriodFilter(180),
      ['1', '3', '4'],
    ],
    ['an unknown period', () => setRequestPeriodFilter(7 as RequestPeriod), []],
    ['repairs, automatic ones too', () => setRequestReasonFilter(['Reparo']), ['1', '2']],
    ['several reasons', () => setRequestReasonFilter(['reparo', 'cobrança']), ['1', '2', '3', '4']],
  ])('%s', (_, filter, expected) => {
    dispatch(filter());
    expect(shown()).toEqual(expected);
    // The count is a field of its own in the state and must follow the list.
    expect(getState().request.filteredRequestsLength).toBe(expected.length);
  });

  test('a request without a status passes no filter of statuses', () => {
    // Loaded over the list from the hook. The undefined overrides the default status, and is then
    // compared as empty text, which equals no chosen status.
    dispatch(requestFetchSuccess([request('5', { status: undefined }), ...list]));
    dispatch(setRequestStatusFilter(['Aberto']));
    expect(shown()).toEqual(['3']);
  });

  test('work together, and one by one are taken back', () => {
    dispatch(setRequestStatusFilter(['concluído']));
    dispatch(setRequestPeriodFilter(90));
    // The status alone keeps 1, 2 and 4, the period alone 1 and 3; only request 1 passes both.
    expect(shown()).toEqual(['1']);
    // Lifting the status brings back request 3, which shows that the result is computed from the
    // whole list.
    dispatch(setRequestStatusFilter([]));
    expect(shown()).toEqual(['1', '3']);
    expect(getState().request).toMatchObject({ hasStatusFilter: false, hasFilter: true });
    // Clearing leaves the data in place but empties the filtered list.
    dispatch(clearFilter());
    expect(getState().request).toMatchObject({
      data: list,
      filteredRequests: [],
      hasFilter: false,
    });
    // Set again so that the pending action has a filter to drop.
    dispatch(setRequestPeriodFilter(90));
    dispatch(requestFetchPending());
    expect(getState().request).toMatchObject({ data: null, hasFilter: false, loading: true });
  });
});

test('visits keep the number of failed confirmations over a new offer, and hold for ten minutes', () => {
  const slots = [{ date: '05/03' } as SlotDate];
  const offer = (more: Partial<SlotOffer>) => scheduleSlotsSuccess({ status: '0000', ...more });
  // One failure before the offer arrives; the count of 1 must still be there afterwards.
  dispatch(scheduleConfirmationError());
  dispatch(offer({ slots, expirationTime: 0 }));
  expect(getState().scheduleSlots).toMatchObject({
    data: slots,
    expirationTime: 600,
    confirmationAttempts: 1,
  });
  // An empty list of repair slots still wins over the plain ones, and a positive time is taken as
  // given.
  dispatch(offer({ repairSlots: [], slots, expirationTime: 30 }));
  expect(getState().scheduleSlots).toMatchObject({ data: [], expirationTime: 30 });
});

test('a changed password marks both bands of a network', () => {
  const network = (wifiIndex: string, ssid: string) => ({ wifiIndex, ssid }) as WifiNetwork;
  // Before a list is loaded there is nothing to mark, and data must stay null rather than become
  // an empty list.
  dispatch(setResetedPassword('ZELTO'));
  expect(getState().networkDevices.data).toBeNull();
  dispatch(
    networkDevicesSuccess([network('1', 'ZELTO'), network('2', 'ZELTO'), network('3', 'X')]),
  );
  // The mark goes by ssid, so indexes 1 and 2 are both marked and 'X' is not.
  dispatch(setResetedPassword('ZELTO'));
  expect(getState().networkDevices.data?.map(({ isReseted }) => isReseted)).toEqual([
    true,
    true,
    false,
  ]);
});
