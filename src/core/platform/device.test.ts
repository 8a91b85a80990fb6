import { getDeviceInfos, getPhoneNumbers } from './device';
import { deviceInfo } from './deviceInfo';
import * as phone from './phoneNumbers';

test('brand and model are reduced to plain letters', () => {
  Object.assign(deviceInfo, {
    brand: 'Sam Sung',
    device: 'iPhone14,2',
    version: '1.13.20',
    build: '7',
  });
  expect(getDeviceInfos()).toMatchObject({
    brand: 'samsung',
    device: 'iphone142',
    appVersion: '1.13.20.7',
  });
});

const [a, b] = ['11987654321', '21912345678'];
test.each([
  [
    ['+55 (11) 98765-4321', b],
    [a, b],
  ],
  [
    [a, `55${a}`],
    [a, null],
  ],
  [
    ['1133334444', b],
    [b, null],
  ],
  [
    ['11333344445', null],
    [null, null],
  ], // a fixed line
  [[], [null, null]],
])('the SIM cards %j give %j', async (raw, pair) => {
  jest.spyOn(phone, 'simNumbers').mockResolvedValue(raw);
  await expect(getPhoneNumbers()).resolves.toEqual(pair);
});

test('without the module that reads them there are no numbers', async () => {
  jest.spyOn(phone, 'simNumbers').mockRejectedValue(new Error('missing'));
  await expect(getPhoneNumbers()).resolves.toEqual([null, null]);
});
