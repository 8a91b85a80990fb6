import { base64ToText as fromBase64, textToBase64 as toBase64 } from '../platform/base64';

export { toBase64 };

const urlForms = { '+': '.', '/': '_', '=': '-' } as const;
const standardForms = { '.': '+', _: '/', '-': '=' } as const;

/** The hosted pages' own form for addresses, not the one of RFC 4648: the padding stays, as "-". */
export const toBase64Url = (text: string) =>
  toBase64(text).replace(/[+/=]/g, (character) => urlForms[character as '+']);

export const fromBase64Url = (text: string) =>
  fromBase64(text.replace(/[._-]/g, (character) => standardForms[character as '.']));
