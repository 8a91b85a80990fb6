import { capitalizeFirstLetter, hasRepeatedWords } from '@/core/format/text';
import type { AddressComplement } from '@/core/store/records';

import type { ComplementNode, ComplementOption } from './addressServices';

/** An option of a level; "custom" when the customer's own is not among them and is typed. */
export type Choice = ComplementOption | 'custom';
export type ComplementLevel = { options: readonly ComplementNode[]; selection?: Choice };

/** "Bloco A"; "Apto 101" also where the placeholder holds the value already. */
export const displayText = ({ placeholder, value }: ComplementOption) =>
  [capitalizeFirstLetter(placeholder), hasRepeatedWords(placeholder, value) ? '' : value]
    .filter(Boolean)
    .join(' ');

/** The levels that the choices, top first, have opened. Of two siblings that are alike, the first stands for both. */
export function levelsOf(
  options: readonly ComplementNode[],
  [selection, ...below]: readonly Choice[],
): ComplementLevel[] {
  if (options.length === 0) return [];
  const node =
    typeof selection === 'object'
      ? options.find(({ type, value }) => type === selection.type && value === selection.value)
      : undefined;
  return [{ options, selection }, ...levelsOf(node?.children ?? [], below)];
}

/** What the levels amount to, for the backend and in a line; nothing while one of them is still open. */
export function chosenComplements(levels: readonly ComplementLevel[], freeText: string) {
  const complements: AddressComplement[] = [];
  const words: string[] = [];
  for (const { options, selection } of levels) {
    if (selection === undefined || (selection === 'custom' && freeText === '')) return undefined;
    const { type = '', value = '' } =
      selection === 'custom' ? { type: options[0]?.type, value: freeText } : selection;
    complements.push({ type, value });
    words.push(selection === 'custom' ? freeText : displayText(selection));
  }
  return { complements, formatedComplements: words.filter(Boolean).join(' | ') };
}
