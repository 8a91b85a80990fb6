/*
 * Checks calls to the company and the opening of other apps with the platform modules spied on, so
 * no dialer or app opens. Requests end in a replaced HTTP adapter that records their bodies and
 * then fails. The configured phone number and bank list come from defaults set once for all the
 * tests.
 */
import { configNames } from '../config/configNames';
import { client } from '../http/client';
import * as links from '../platform/links';
import * as otherApps from '../platform/otherApps';
import * as phone from '../platform/phoneNumbers';
import { remoteConfig } from '../platform/remoteConfig';
import { setAppChooser } from './appChooser';
import { callSpecialist, sendPhoneNumber } from './callCompany';
import { openApps, openBankApps } from './openApps';

remoteConfig.setDefaults({
  [configNames.ESPECIALIST_PHONE]: '0800 1,+',
  [configNames.BANK_APPS]: 'a.b,c.d',
});

describe('a call to the company', () => {
  const posted = jest.fn();
  let now = 0;
  client.defaults.adapter = async ({ data }) => {
    posted(JSON.parse(data));
    // Each report fails, which shows that neither the call nor its caller depends on the answer.
    throw new Error('no connection');
  };

  test.each([
    [true, '11987654321'],
    [false, null],
  ])('opens the dialer once, may the numbers be read: %s', async (isAllowed, phoneOne) => {
    // `lastCall` outlives a test case, so the clock moves on 5000 ms to make the first call a new
    // one. The second call comes 0 ms later, under the limit of 500, and is dropped.
    jest.spyOn(Date, 'now').mockReturnValue((now += 5000));
    posted.mockClear();
    const opened = jest.spyOn(links, 'openExternal').mockResolvedValue(true);
    jest.spyOn(phone, 'requestPhonePermission').mockResolvedValue(isAllowed);
    jest.spyOn(phone, 'simNumbers').mockResolvedValue(['11987654321', null]);
    await callSpecialist('GP1', 'repair');
    await callSpecialist('GP1', 'repair'); // a double press
    expect(opened).toHaveBeenLastCalledWith('tel:0800 1,+');
    // The report is not awaited by `callSpecialist`, so the request needs a turn of the event loop
    // to reach the adapter.
    await new Promise(setImmediate);
    const call = {
      cdContrato: 'GP1',
      context: 'repair',
      phoneOne,
      phoneTwo: null,
      generateProtocol: false,
      existingProtocol: null,
    };
    expect(posted.mock.calls).toEqual([[call]]);
  });

  test('names no contract for a customer who has none', async () => {
    posted.mockClear();
    sendPhoneNumber('', 'home', null);
    await new Promise(setImmediate);
    // An empty contract becomes undefined, which JSON leaves out of the body.
    expect(posted.mock.lastCall).toEqual([expect.not.objectContaining({ cdContrato: '' })]);
  });
});

describe('other apps', () => {
  const offered = jest.fn();
  const opened = jest.spyOn(otherApps, 'openApp').mockReturnValue();
  const installed = ['a.b', 'e.f'];
  setAppChooser((apps) => offered(apps.map(({ id }) => id)));
  beforeEach(() => {
    jest.clearAllMocks();
    jest
      .spyOn(otherApps, 'installedApps')
      .mockImplementation(async (ids) =>
        ids.filter((id) => installed.includes(id)).map((id) => ({ id, icon: '' })),
      );
  });

  test('the customer chooses among the banks that he has', async () => {
    // Without an argument the list is the configured 'a.b,c.d', of which only 'a.b' is installed.
    await expect(openBankApps()).resolves.toBe(1);
    await expect(openBankApps('a.b,x.y,e.f')).resolves.toBe(2);
    await expect(openBankApps('x.y,c.d')).resolves.toBe(0);
    // One bank found in a longer list is still offered as a choice; with none found, the chooser
    // is not called.
    expect(offered.mock.calls).toEqual([[['a.b']], [['a.b', 'e.f']]]);
  });

  test('a single app opens at once', async () => {
    await openApps('e.f');
    await openApps('x.y');
    // 'x.y' is not installed, so nothing opens for it.
    expect(opened.mock.calls).toEqual([['e.f']]);
    expect(offered).not.toHaveBeenCalled();
  });
});
