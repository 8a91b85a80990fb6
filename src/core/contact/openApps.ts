import { company } from '../config/company';
import { configNames } from '../config/configNames';
import { eventBus } from '../platform/eventBus';
import { type InstalledApp, installedApps, openApp } from '../platform/otherApps';
import { remoteConfig } from '../platform/remoteConfig';

/** Asks the customer which of the apps to open; the payload is a list of `AppChoice`. */
export const CHOOSE_APP_EVENT = 'CHOOSE_APP_EVENT';

export type AppChoice = InstalledApp & { name: string; open: () => void };

const names: Record<string, string | undefined> = company.apps.banks;

export const isAppInstalled = async (packageId: string) =>
  (await installedApps([packageId])).length > 0;

/**
 * Opens the app, or of several the one that the customer chooses.
 * Resolves to how many of them are on the phone: with none, nothing opens.
 */
export async function openGenericShare(packageIds: string[] = []) {
  const found = await installedApps(packageIds);
  if (packageIds.length === 1) found.forEach(({ id }) => openApp(id));
  else if (found.length > 0) {
    const choices = found.map((app): AppChoice => {
      const { id } = app;
      return { ...app, name: names[id] ?? id, open: () => openApp(id) };
    });
    eventBus.emit(CHOOSE_APP_EVENT, choices);
  }
  return found.length;
}

export const openApps = (packageId: string) => openGenericShare([packageId]);

/** The list as the remote configuration has it: package ids with commas between them. */
export const openBankApps = (list = String(remoteConfig.get(configNames.BANK_APPS) ?? '')) =>
  openGenericShare(list.split(','));
