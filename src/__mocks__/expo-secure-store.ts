/** The phone's encrypted store, for the length of a test file. */
const values = new Map<string, string>();

export const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 0;
export const getItemAsync = async (key: string) => values.get(key) ?? null;
export const setItemAsync = async (key: string, value: string) => void values.set(key, value);
export const deleteItemAsync = async (key: string) => void values.delete(key);
