/*
 * Lists the customer's requests from the store, filtered or not, under a header with the filters.
 * A press reports the request and then either fetches its timeline or opens its detail, as the
 * timeline rules decide. If the route brings result rows with a protocol number, the matching
 * request opens by itself. Loading and network errors of the timelines are shown over the list,
 * with a retry.
 */
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { normalizeTag } from '@/core/analytics/events';
import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTextScale } from '@/core/platform/textScale';
import type { CustomerRequest } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication, useTheme } from '@/hooks';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { Page } from '@/ui/frames/Page';
import { Icon } from '@/ui/icons/Icon';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { useTimelines } from '../history/useTimelines';
import { RequestFilters } from './RequestFilters';
import { RequestStatusTag } from './RequestStatusTag';
import * as tags from './requestTags';
import { useTimelineRules } from './useTimelineRules';

/**
 * Any field may be missing, so the code below gives defaults or checks before it relies on one.
 */
type Request = Partial<CustomerRequest>;

/**
 * The route parameter is untyped, so anything but an array gives undefined. From `[{ keyName:
 * 'Protocolo', value: '2' }]` it takes `'2'`, provided that `keyName` equals the protocol text
 * exactly.
 */
const protocolAmong = (rows: unknown) =>
  Array.isArray(rows)
    ? (rows as KeyValueRow[]).find(({ keyName }) => keyName === texts.getProtocolText())?.value
    : undefined;

/** The requests of a contract, as far as they pass the filters. */
export function RequestListScreen({ navigation, route }: ScreenProps<'RequestList'>) {
  // Both lists come straight from the store, so a new filter choice shows here without any call
  // from the filter sheets.
  const requests = useSelector(({ request }) =>
    request.hasFilter ? request.filteredRequests : request.data,
  );
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagClick } = useAnalytics();
  const rulesOf = useTimelineRules();
  const { fetchRepairHistory, fetchAddressChangeHistory, retry, loading, refRBSheet } =
    useTimelines();

  useEffect(() => changeScreen('historico_solicitacoes', 'mais'), [changeScreen]);
  useEffect(() => tags.tagScreenRequestsHistory(isCompany), [isCompany]);

  const wanted = protocolAmong(route.params?.protocol);
  // An effect event sees the latest `requests` without making them a dependency of the effect
  // below. As a dependency, they would open the detail again after each filter change, even when
  // the user had already come back to the list.
  const openWanted = useEffectEvent(() => {
    const request = requests?.find(({ protocolNumber }) => protocolNumber === wanted);
    // Without a match the list simply stays. The requests have to be in the store when the effect
    // runs, since their later arrival does not start it again.
    if (request) navigation.navigate('RequestDetail', { request });
  });
  useEffect(() => {
    if (wanted) openWanted();
  }, [wanted]);

  function open(request: Request) {
    const { reason = '', status, subReason, protocolNumber } = request;
    tagClick(`btn_${reason}_visualizou_status_${normalizeTag(status)}`, null, true);
    tags.tagClickSelectRequest(subReason);
    const { opensRepair, opensAddressChange } = rulesOf(request);
    // The timelines are fetched by protocol number, so a request without one opens its detail
    // whatever the rules say. The repair is tested first, and a request that neither rule claims
    // goes to the detail as well.
    if (protocolNumber && opensRepair) fetchRepairHistory(protocolNumber);
    else if (protocolNumber && opensAddressChange) fetchAddressChangeHistory(protocolNumber);
    else navigation.navigate('RequestDetail', { request });
  }

  // Rows are keyed by position, as a protocol number may be missing. After filtering, a row can
  // therefore be reused for another request, which works as long as `RequestListItem` keeps no
  // local state.
  return (
    <Page>
      <ActionBarArrow
        onPress={() => {
          tags.tagClickGoBackOnRequestsHistory();
          goBackOrHome(navigation);
        }}
      />
      <FlatList
        data={requests ?? []}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={Header}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <RequestListItem request={item} onPress={() => open(item)} />}
      />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism refRBSheet={refRBSheet} onPressPrimary={retry} />
    </Page>
  );
}

/**
 * Declared outside the screen so that its identity is stable. A component created during render
 * would be a new type each time, and the filters would be remounted along with their open sheets.
 */
const Header = () => (
  <View style={styles.header}>
    <TitleText textContent={texts.getRequestsText()} fontSize={24} />
    <RequestFilters />
  </View>
);

function RequestListItem({ request, onPress }: { request: Request; onPress: () => void }) {
  const { reason, status, displayDate } = request;
  const { colors } = useTheme().theme;
  // The limit grows with the text scale: at 1.2 it is 186 instead of 155. The long reason is cut
  // to one line, and `subject` caps the width at that of the row.
  const maxWidth = 155 * useTextScale();
  // With at least one fact to read out, the row needs no label. Only when reason, status and date
  // are all empty does it get a general one, so that the button is not nameless.
  return (
    <Touchable
      testID="requestItem"
      aria-label={reason || status || displayDate ? undefined : texts.getOrderDetailText()}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.facts}>
        <View style={styles.subject}>
          <MessageText
            textContent={reason}
            fontFamily={fontFamily.openSansSemiBold}
            numberOfLines={1}
            style={{ maxWidth }}
          />
          <RequestStatusTag status={status} />
        </View>
        <MessageText textContent={displayDate} fontSize={14} />
      </View>
      <Icon name={texts.getKeyboardArrowRightIconText()} style={{ color: colors.green }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { gap: 16, paddingVertical: 8 },
  row: { minHeight: 110, paddingVertical: 12, flexDirection: 'row', alignItems: 'center', gap: 4 },
  /** With large type the date goes below the subject. */
  facts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  subject: { maxWidth: '100%', gap: 8 },
});
