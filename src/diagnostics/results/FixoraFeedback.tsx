/*
 * Looks up the route's `type` among the result types and renders the row found, keyed by type so
 * that another type mounts afresh. An unknown type drops the params together with the row.
 */
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';

import { DiagnosisResult, type Row } from './DiagnosisResult';
import { type ResultType, resultTypes } from './resultTypes';

const takeForcedTitle = new Set<string>([
  'CANCEL_SVA_SUCESS',
  'CANCEL_SVOD_SUCESS',
] satisfies ResultType[]);

function rowOf(type: string, forcedTitle?: string): Row | undefined {
  // Own keys only: an inherited name such as `toString` counts as unknown.
  if (!Object.hasOwn(resultTypes, type)) return undefined;
  const row: Row = resultTypes[type as ResultType];
  const title = forcedTitle && takeForcedTitle.has(type) ? forcedTitle : row.title;
  // CANCEL_SVA_SVOD_ERROR, for one, has no ID and gets CANCEL_SVA_SVOD_ERROR_EXIT_BUTTON.
  return { ...row, title, exitTestID: row.exitTestID ?? `${type}_EXIT_BUTTON` };
}

/** Any outcome, by the route's `type`. Without a known one it says so and leads home. */
export function FixoraFeedback({ navigation, route }: ScreenProps<'FeedbackFixora'>) {
  const { type = '', forcedTitle } = route.params ?? {};
  const row = rowOf(type, forcedTitle);
  return (
    <DiagnosisResult
      key={type}
      row={row}
      navigation={navigation as Navigation}
      route={row ? route : {}}
    />
  );
}
