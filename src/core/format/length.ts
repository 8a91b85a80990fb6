/** These go by the length alone, so a record without one is not empty; compare those of "text". */

const isNullOrUndefined = (value: unknown): value is null | undefined =>
  value === null || value === undefined;

export const isEmpty = (value: unknown) =>
  isNullOrUndefined(value) || (value as { length?: unknown }).length === 0;

/** @public The counterpart of `isEmpty`, as in "text". */
export const isNotEmpty = (value: unknown) => !isEmpty(value);
