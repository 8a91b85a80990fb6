import type { StyledPart } from '@/ui/atoms/StyleText';

/** Puts values in bold into the marks of a text, as in "Vence em {date}". */
export function buildMessageText(
  text?: string | null,
  values: Record<string, string | undefined> = {},
): StyledPart[] {
  return (text ?? '')
    .split(/\{(\w+)\}/)
    .map((part, index) => (index % 2 === 0 ? part : { text: values[part] ?? '', bold: true }));
}
