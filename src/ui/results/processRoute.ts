import type { FeedbackConfig } from './feedbackConfig';

/**
 * Puts a result together: the parameters of its route, over them the row of its type,
 * over both what the screen itself adds. `config` is the same without the parameters.
 */
export function processRoute<Row extends object = FeedbackConfig>(
  route: { params?: object },
  table: Partial<Record<string, Row>>,
  extras?: Partial<Row>,
) {
  const { type, ...params } = { type: undefined, ...route.params } as { type?: string };
  const row = type !== undefined && Object.hasOwn(table, type) ? table[type] : undefined;
  const config = { ...row, ...extras } as Partial<Row>;
  const { type: _, ...merged } = { ...params, ...config } as Partial<Row> & { type?: unknown };
  return { _route: { params: merged as Partial<Row> }, config };
}
