import { z } from 'zod';

/** An answer that a tester puts before the normal one. */
export const scriptedAnswer = z.strictObject({
  method: z.enum(['GET', 'POST']),
  /** The end of the request's path; what stands there for a name in braces may be left out. */
  path: z.string().startsWith('/'),
  /** For so many requests; 0 = until the next reset. */
  times: z.int().min(0).default(1),
  status: z.int().min(200).max(599).optional(),
  /** A text is sent as it stands, all else as JSON. */
  body: z.unknown().optional(),
  /** Is laid over the normal answer. */
  merge: z.record(z.string(), z.unknown()).optional(),
  delayMs: z.number().min(0).default(0),
  /** No answer at all; "answer": the company does what is asked, and only its answer is lost. */
  drop: z.union([z.boolean(), z.literal('answer')]).default(false),
});
export type ScriptedAnswer = z.infer<typeof scriptedAnswer>;

export class ScriptedAnswers {
  private waiting: ScriptedAnswer[] = [];

  add(answers: z.input<typeof scriptedAnswer>[]) {
    this.waiting.push(...answers.map((answer) => scriptedAnswer.parse(answer)));
  }

  /** The next one for a request that goes by any of these paths; counted ones go before lasting ones. */
  take(method: string, paths: string[]): ScriptedAnswer | undefined {
    const fits = (answer: ScriptedAnswer) =>
      answer.method === method && paths.some((path) => path.endsWith(answer.path));
    const counted = this.waiting.find((answer) => answer.times > 0 && fits(answer));
    if (!counted) return this.waiting.findLast((answer) => answer.times === 0 && fits(answer));
    counted.times -= 1;
    if (counted.times === 0) this.waiting = this.waiting.filter((answer) => answer !== counted);
    return counted;
  }
}

/** Lays one record over another; lists and values are replaced. */
export function merge(base: unknown, over: unknown): unknown {
  if (!isRecord(base) || !isRecord(over)) return over;
  const merged = Object.entries(over).map(([key, value]) => [key, merge(base[key], value)]);
  return { ...base, ...Object.fromEntries(merged) };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
