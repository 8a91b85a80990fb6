/*
 * Shows the result named by the route's `type`, taken from three tables merged into `config`. The
 * row found goes to `ResultScreen`, keyed by the type so that another result starts afresh, with
 * `openRequestHistory` as an extra. Fetching the request history has its own overlay and error
 * sheet, whose primary button tries again.
 */
import { createRef, useState } from 'react';

import { useOnceNamed } from '@/core/analytics/useOnceNamed';
import type { ScreenProps } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useRequestHistory } from '@/hooks';
import { ResultScreen } from '@/ui/results/resultScreen';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { addressResults } from './addressResults';
import { entryResults } from './entryResults';
import type { Row } from './resultActions';
import { tagClickMyRequests } from './resultTags';
import { visitResults } from './visitResults';

/**
 * If two tables held the same type, the later one would win.
 */
const config = { ...entryResults, ...addressResults, ...visitResults };

/** Every outcome of a change of address; the route's `type` picks it. */
export function ChangeAddressFeedback(props: ScreenProps<'ChangeAddressFeedback'>) {
  const type = props.route.params?.type ?? '';
  // `hasOwn` keeps inherited names out: a type of 'toString' would otherwise find the function of
  // Object.prototype.
  const row = Object.hasOwn(config, type) ? config[type] : undefined;
  const gpon = useSelector(({ contract }) => contract.contract?.gpon) ?? '';
  // As state, since the result is built while drawing.
  const [errorSheet] = useState(() => createRef<SheetRef>());
  const { fetchRequestHistory, loading } = useRequestHistory(errorSheet);
  // A row that isn't an object, or no row at all, gives no names here, and then neither a screen
  // change nor a view is reported.
  useScreenName(typeof row === 'object' ? row : {});

  function openRequestHistory() {
    tagClickMyRequests(texts.getMyRequestsText());
    void fetchRequestHistory(gpon);
  }

  return (
    <>
      <ResultScreen key={type} {...props} row={row} extra={{ openRequestHistory }} />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={errorSheet} onPressPrimary={openRequestHistory} />
    </>
  );
}

function useScreenName({ screenName, viewName }: Row) {
  const { changeScreen, currentScreenRef, tagView } = useAnalytics();
  useOnceNamed(() => {
    // Skipped when the name is already the current one, so the same screen isn't announced twice.
    if (screenName && screenName !== currentScreenRef.current)
      changeScreen(screenName, tagFlows.changeAddress);
    if (viewName) tagView(viewName, null, true);
  }, screenName);
}
