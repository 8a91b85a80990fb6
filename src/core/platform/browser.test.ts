import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

import { openBrowser } from './browser';
import { openExternal } from './links';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({})) }));

test.each(['javascript:alert(1)', ' javascript:alert(1)//https://', 'data:text/html,x', '/x', ''])(
  'the in-app browser refuses "%s"',
  async (address) => {
    await expect(openBrowser(address)).rejects.toThrow('web addresses only');
    expect(WebBrowser.openBrowserAsync).not.toHaveBeenCalled();
  },
);

test('the system is handed no address with blanks', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openExternal('tel:0800 555 1515,+');
  expect(open).toHaveBeenCalledWith('tel:0800%20555%201515,+');
});
