import { environment } from '@/core/config/environment';
import { openApps } from '@/core/contact/openApps';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { openExternal } from '@/core/platform/links';

const { apps, pages } = environment;

const storePages = {
  ios: `https://apps.apple.com/br/app/id${apps.appStoreId}`,
  android: `https://play.google.com/store/apps/details?id=${apps.androidPackage}`,
};
const openTesterBuilds = {
  ios: () => openExternal(pages.testerPage),
  android: () => openApps(apps.testerApp),
};

/** Where this build's successor is to be had; builds of the developers have none. */
export async function openStore() {
  const platform = deviceInfo.platform === 'ios' ? 'ios' : 'android';
  if (environment.name === 'prod') await openExternal(storePages[platform]);
  if (['trg', 'ti', 'ti2'].includes(environment.name)) await openTesterBuilds[platform]();
}
