import { storage } from '@/core/storage/storage';

const KEY = 'hasPreviousNetChangeInfo';
const LIFETIME = 5 * 60_000;

// The flag only spares the customer a check, so a failure of the phone's store holds nothing up.
const ignore = () => undefined;

/** Whether a password has been changed within the last five minutes. */
export async function getPreviousChangeNetInfoAsyncStorage() {
  const flag = await storage.getObject<{ value?: unknown; expiry?: unknown }>(KEY).catch(ignore);
  if (typeof flag?.expiry !== 'number') return false;
  if (Date.now() <= flag.expiry) return Boolean(flag.value);
  await setPreviousChangeNetInfoAsyncStorage(false);
  return false;
}

export const setPreviousChangeNetInfoAsyncStorage = (value: boolean) =>
  (value
    ? storage.setObject(KEY, { value, expiry: Date.now() + LIFETIME })
    : storage.remove(KEY)
  ).catch(ignore);
