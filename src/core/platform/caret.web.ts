import { digitsOf } from '../format/text';

/**
 * To be called with what was typed, before the field shows it. Where another text is shown in its place, as under
 * a mask, a browser sends the caret to the end; it is put back behind the sign that was typed last.
 */
export function keepCaret(typed: string) {
  const field = document.activeElement;
  if (!(field instanceof HTMLInputElement) || field.value !== typed) return; // emptied from code
  const before = typed.slice(0, field.selectionStart ?? typed.length);
  if (before === typed) return;
  queueMicrotask(() => {
    const shown = field.value;
    if (shown === typed || !digitsOf(shown).startsWith(digitsOf(before))) return; // a country fell away
    let caret = 0;
    for (const sign of before.replace(/\W/g, ''))
      caret = Math.max(caret, shown.indexOf(sign, caret) + 1);
    field.setSelectionRange(caret, caret);
  });
}
