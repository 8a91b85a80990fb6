import { mask } from './mask';
import { digitsOf } from './text';

const mobile = mask('(00) 00000-0000');

/** "(11) 98765-4321"; of fewer digits as much of the pattern as they fill. */
export const phoneFormatter = (text: string) => mobile(digitsOf(text));
