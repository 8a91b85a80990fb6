import { createHash, randomUUID as nodeUUID, webcrypto } from 'node:crypto';

export const CryptoDigestAlgorithm = { SHA256: 'SHA-256' };
export const CryptoEncoding = { BASE64: 'base64', HEX: 'hex' } as const;
export const randomUUID = () => nodeUUID();
export const getRandomValues = (bytes: Uint8Array) => webcrypto.getRandomValues(bytes);
export const digestStringAsync = async (
  _: string,
  text: string,
  { encoding }: { encoding: 'base64' | 'hex' },
) => createHash('sha256').update(text).digest(encoding);
