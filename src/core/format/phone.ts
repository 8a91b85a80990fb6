import { mask } from './mask';

const phoneMask = mask('(00) 00000-0000');

/** "(11) 98765-4321"; fewer digits fill the mask as far as they reach, more than eleven are dropped. */
export const phoneFormatter = (text: string) => phoneMask(text.replace(/\D/g, ''));
