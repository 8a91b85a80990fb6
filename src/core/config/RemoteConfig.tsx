import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import { remoteConfig } from '../platform/remoteConfig';
import { crashReporter } from '../platform/telemetry';
import type { ConfigName } from './configNames';
import { remoteDefaults } from './remoteDefaults';

type Configs = Record<string, string | number | undefined>;

/** The values of this run; they are asked for once. */
async function fetchAndActivateConfigs(): Promise<Configs> {
  try {
    remoteConfig.setDefaults(remoteDefaults);
    await remoteConfig.fetch({ timeout: 2000, cacheSeconds: 300 });
    remoteConfig.activate();
    const values = Object.entries(remoteConfig.getAll());
    return Object.fromEntries(values.map(([key, value]) => [key, String(value)]));
  } catch (failure) {
    crashReporter.log(`remote configuration: ${String(failure)}`);
    return remoteDefaults;
  }
}

const readers = (configs: Configs, loadingRemoteConfig: boolean) => ({
  /** Only the exact text "true" switches something on. */
  getConfigAsBoolean: (key: ConfigName) => configs[key] === 'true',
  getConfigAsString: (key: ConfigName) => configs[key] as string,
  /** The number with which the value begins, also with a decimal comma; 0 without a value. */
  getConfigAsNumber: (key: ConfigName) =>
    parseFloat(String(configs[key] ?? '').replace(',', '.') || '0'),
  /** Until the values have come, or have failed to. */
  loadingRemoteConfig,
});

const RemoteConfigContext = createContext(readers(remoteDefaults, true));

export function RemoteConfig({ children }: { children: ReactNode }) {
  const [value, setValue] = useState(() => readers(remoteDefaults, true));
  useEffect(() => {
    void fetchAndActivateConfigs().then((configs) => setValue(readers(configs, false)));
  }, []);
  return <RemoteConfigContext value={value}>{children}</RemoteConfigContext>;
}

export const useRemoteConfig = () => useContext(RemoteConfigContext);
