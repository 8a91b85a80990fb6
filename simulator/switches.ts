import { type ConfigName, configNames } from '../src/core/config/configNames.ts';

/** These close a way when they are on. */
const closing: ConfigName[] = [
  configNames.ENABLE_CHANGE_ADDRESS_MUDEND,
  configNames.ENABLE_CANCEL_PRODUCT_ONLY_ON_ZELTO_CONNECTION,
];

/** The remote settings with which the whole app shows: the built-in ones hide a third of it. */
export const everythingOpen: Partial<Record<ConfigName, string>> = Object.fromEntries(
  Object.values(configNames)
    .filter((key) => key.startsWith('enable_') || key === configNames.COPY_PIX)
    .filter((key) => !closing.includes(key))
    .map((key) => [key, 'true']),
);
