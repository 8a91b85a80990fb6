import { post } from '../http/client';
import { ENV_CONSTANTS } from '../http/endpoints';
import { push } from '../platform/vendor';
import { storage } from '../storage/storage';
import { withinSession } from './tokenRecord';

const SENT_TOKEN = 'firebaseid';

/** The phone's address for push messages; nothing when the service cannot tell. */
export async function getFirebaseId(): Promise<string | undefined> {
  try {
    return (await push.getToken()) ?? undefined;
  } catch {
    return undefined;
  }
}

async function upload() {
  try {
    const firebaseId = await getFirebaseId();
    if (firebaseId === undefined || firebaseId === (await storage.get(SENT_TOKEN))) return;
    await withinSession(post(ENV_CONSTANTS.URL.UPDATE_FIREBASEID, { body: { firebaseId } }));
    await storage.set(SENT_TOKEN, firebaseId);
  } catch {
    // The next call tries again: the token counts as sent only once the backend has it.
  }
}

let last = Promise.resolve();

/** Tells the backend where push messages go, when that has changed; one after the other, so that no token goes twice. */
export const updateUserFirebaseId = () => (last = last.then(upload));

/** Marketing messages reach the customer who is signed in. */
export async function enableMkCloudPush(contactKey = '') {
  try {
    if (await push.isEnabled()) return;
    await push.setContactKey(contactKey);
    await push.enable();
  } catch {
    // The app works without them.
  }
}

export async function disableMkCloudPush() {
  try {
    if (!(await push.isEnabled())) return;
    await push.disable();
    await push.setContactKey('');
  } catch {
    // A sign-out does not depend on it.
  }
}
