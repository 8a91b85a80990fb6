import type { RichTextSegment } from '@/ui/texts/texts';

type Values = Record<string, string | undefined>;
type Line = readonly RichTextSegment[];

const isBlank = (line: Line) => line.every(({ text }) => text.trim() === '');

function linesOf(segments: Line) {
  const lines: RichTextSegment[][] = [[]];
  for (const { text, ...style } of segments) {
    text.split('\n').forEach((part, index) => {
      if (index > 0) lines.push([]);
      lines.at(-1)!.push({ ...style, text: part });
    });
  }
  return lines;
}

/** Fills the marks of a rich text. A line with a mark that has no value is left out. */
export function fillLines(segments: Line, values: Values): RichTextSegment[] {
  const isFilled = (line: Line) =>
    line.every(({ text }) => [...text.matchAll(/\{(\w+)\}/g)].every(([, name]) => values[name!]));
  return linesOf(segments)
    .filter(isFilled)
    .filter((line, index, lines) => !isBlank(line) || !isBlank(lines[index - 1] ?? []))
    .flatMap((line, index) => [
      ...(index > 0 ? [{ text: '\n' }] : []),
      ...line.map((segment) => ({
        ...segment,
        text: segment.text.replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? ''),
      })),
    ]);
}
