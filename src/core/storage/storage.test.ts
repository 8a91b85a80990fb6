import AsyncStorage from '@react-native-async-storage/async-storage';

import { storage } from './storage';

beforeEach(() => storage.clearAll());

test('flags and records come back as they were written', async () => {
  await storage.setBoolean('on', true);
  await storage.setBoolean('off', false);
  await storage.setObject('record', {});
  await expect(Promise.all(['on', 'off', 'never'].map(storage.getBoolean))).resolves.toEqual([
    true,
    false,
    false,
  ]);
  await expect(storage.getObject('record')).resolves.toEqual({});
  await expect(storage.getObject('never')).resolves.toBeNull();
});

test('a value is read back while it is still being written, and when the phone refuses it', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
  const writing = storage.set('selected_contract', 'GP1');
  await expect(storage.get('selected_contract')).resolves.toBe('GP1');
  await expect(writing).rejects.toThrow('disk full');
  await expect(storage.get('selected_contract')).resolves.toBe('GP1');
});

test('a removed value is gone, also from what this run remembers', async () => {
  await storage.set('a', '1');
  await storage.remove('a');
  await expect(storage.get('a')).resolves.toBeNull();
});

test('only the seen introduction survives a sign-out', async () => {
  await storage.setBoolean('hasAlreadyOnboarding', true);
  await storage.set('selected_contract', 'GP1');
  await AsyncStorage.setItem('darkMode', 'true');
  await storage.logoutClearAll();
  await expect(AsyncStorage.getAllKeys()).resolves.toEqual(['hasAlreadyOnboarding']);
  await expect(storage.get('selected_contract')).resolves.toBeNull();
  await expect(storage.getBoolean('hasAlreadyOnboarding')).resolves.toBe(true);
});
