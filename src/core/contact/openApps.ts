import { configNames } from '../config/configNames';
import { installedApps, openApp } from '../platform/otherApps';
import { remoteConfig } from '../platform/remoteConfig';
import { chooseApp } from './appChooser';

export const isAppInstalled = async (packageId: string) =>
  (await installedApps([packageId])).length > 0;

/**
 * Opens the app, or of several the one that the customer chooses.
 * Resolves to how many of them are on the phone: with none, nothing opens.
 */
export async function openGenericShare(packageIds: string[] = []) {
  const found = await installedApps(packageIds);
  if (packageIds.length === 1) found.forEach(({ id }) => openApp(id));
  else if (found.length > 0) chooseApp(found);
  return found.length;
}

export const openApps = (packageId: string) => openGenericShare([packageId]);

/** The list as the remote configuration has it: package ids with commas between them. */
export const openBankApps = (list = String(remoteConfig.get(configNames.BANK_APPS) ?? '')) =>
  openGenericShare(list.split(','));
