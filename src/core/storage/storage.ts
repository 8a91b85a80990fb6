import { keyValueStore } from '../platform/keyValueStore';

const SURVIVES_SIGN_OUT = 'hasAlreadyOnboarding';

/** What this run has written: it is read back at once, also while the phone is still writing. */
const written = new Map<string, string>();

/** Small values that outlive the app's run; a failure of the phone's store is thrown to the caller. */
export const storage = {
  set(key: string, text: string) {
    written.set(key, text);
    return keyValueStore.set(key, text);
  },

  async get(key: string): Promise<string | null> {
    return written.get(key) || keyValueStore.get(key);
  },

  remove(key: string) {
    written.delete(key);
    return keyValueStore.remove([key]);
  },

  setBoolean: (key: string, value: boolean) => storage.set(key, String(value)),

  getBoolean: async (key: string) => (await storage.get(key)) === 'true',

  setObject: (key: string, value: unknown) => storage.set(key, JSON.stringify(value)),

  async getObject<Value>(key: string): Promise<Value | null> {
    const text = await storage.get(key);
    return text === null ? null : JSON.parse(text);
  },

  /** A signed-out customer has seen the introduction; nothing else is kept. */
  async logoutClearAll() {
    written.clear();
    const keys = await keyValueStore.keys();
    await keyValueStore.remove(keys.filter((key) => key !== SURVIVES_SIGN_OUT));
  },

  clearAll() {
    written.clear();
    return keyValueStore.clear();
  },
};
