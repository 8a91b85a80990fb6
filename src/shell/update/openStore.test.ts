import { environment } from '@/core/config/environment';
import * as otherApps from '@/core/contact/openApps';
import { deviceInfo } from '@/core/platform/deviceInfo';
import * as links from '@/core/platform/links';

import { openStore } from './openStore';

test.each([
  ['android', 'prod', 'https://play.google.com/store/apps/details?id=br.zelto.portavo'],
  ['ios', 'prod', 'https://apps.apple.com/br/app/id1500000000'],
  ['android', 'ti2', 'dev.firebase.appdistribution'],
  ['ios', 'trg', 'https://testes.zelto.example/portavo'],
  ['android', 'e2e', undefined],
] as const)(
  'on %s a build for "%s" is followed by the one at %s',
  async (platform, name, place) => {
    const opened: string[] = [];
    jest.spyOn(links, 'openExternal').mockImplementation(async (url) => opened.push(url) > 0);
    jest.spyOn(otherApps, 'openApps').mockImplementation(async (id) => opened.push(id));
    jest.replaceProperty(deviceInfo, 'platform', platform);
    jest.replaceProperty(environment, 'name', name);
    await openStore();
    expect(opened).toEqual(place === undefined ? [] : [place]);
    jest.restoreAllMocks();
  },
);
