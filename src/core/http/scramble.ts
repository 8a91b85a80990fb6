import { environment } from '../config/environment';
import { base64ToBytes, bytesToBase64 } from '../platform/base64';
import { randomBytes, toHex } from '../platform/random';
import { startTrace } from '../platform/telemetry';

export const isDev = () => environment.name === 'dev' || environment.name === 'e2e';

const shouldEncrypt = () => !isDev();

const xor = (key: string, codes: ArrayLike<number>) =>
  Uint8Array.from(codes, (code, index) => code ^ key.charCodeAt(index % key.length));

/** For texts of characters below 256. */
export const encrypt = (key: string, text: string) =>
  bytesToBase64(
    xor(
      key,
      Array.from(text, (character) => character.charCodeAt(0)),
    ),
  );

export const decrypt = (key: string, text: string) =>
  String.fromCharCode(...xor(key, base64ToBytes(text)));

/** The random end makes the result another one each time; the backend knows where the token ends. */
function perfEncrypt(key: string, token: string) {
  const trace = startTrace('token_encryption');
  const scrambled = encrypt(key, token + toHex(randomBytes(128)));
  trace.stop();
  return scrambled;
}

/** The form in which the access token travels. */
export async function encryptToken(token?: string) {
  if (!token) return undefined;
  return shouldEncrypt() ? perfEncrypt(environment.scrambleKey, token) : token;
}
