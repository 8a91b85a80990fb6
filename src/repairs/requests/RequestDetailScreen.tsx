/*
 * Shows one customer request as a list of its filled-in fields, with buttons that open the
 * timeline of a repair or a change of address. The request comes from the route, and
 * useTimelineRules decides from it which buttons are offered. A press goes to useTimelines, which
 * fetches the history and navigates; its loading state, error sheet and `retry` are shown here.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/navigation';
import { useTextScale } from '@/core/platform/textScale';
import type { CustomerRequest } from '@/core/store/records';
import { useAnalytics, useAuthentication, useTheme } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed } from '@/ui/theme/theme';

import { useTimelines } from '../history/useTimelines';
import { VisitPage } from '../VisitPage';
import { RequestStatusTag } from './RequestStatusTag';
import * as tags from './requestTags';
import { useTimelineRules } from './useTimelineRules';

export function RequestDetailScreen({ route }: ScreenProps<'RequestDetail'>) {
  // With no request every field is undefined: the list has no rows, and without a protocol number
  // there are no buttons.
  const request = route.params?.request ?? {};
  const { reason, status, description, protocolNumber } = request;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagView, tagClick } = useAnalytics();
  const { colors } = useTheme().theme;
  const { offersRepair, offersAddressChange } = useTimelineRules()(request);
  const { fetchRepairHistory, fetchAddressChangeHistory, retry, loading, refRBSheet } =
    useTimelines();

  // The dependencies are single fields and not `request`, because without params `?? {}` makes a
  // new object at each render, and the effect would then run each time.
  useEffect(() => {
    changeScreen('detalhamento_do_pedido', 'solicitacao_concluido');
    // Reason and status are tagged one by one, so one of them still counts when the other is
    // missing.
    for (const name of [reason, status]) if (name) tagView(name, null, true);
    if (status === 'Concluído') tags.tagScreenConcluded(isCompany);
    if (description) tags.tagScreenRequestWithDescription(isCompany);
    // This tag takes both names, so it is left out unless both are there.
    if (reason && status) tags.tagScreenRequestDetails(reason, status);
  }, [changeScreen, tagView, reason, status, description, isCompany]);

  // The protocol is passed in because the buttons exist only where `protocolNumber` has been
  // checked, so it is a string by then.
  function showRepair(protocol: string) {
    // The fetch comes before the check on the names: a request without a reason or status still
    // opens its history, and only the tags are skipped.
    fetchRepairHistory(protocol);
    if (!reason || !status) return;
    tags.tagClickViewRepairHistory(reason, status);
    for (const name of [reason, status]) tagClick(name, null, true);
  }

  return (
    <VisitPage
      scrollTestID="detailsScrollId"
      bar={<ActionBarArrow title={texts.getOrderDetailText()} />}
      buttons={
        protocolNumber ? (
          <>
            {offersRepair && (
              <ButtonPrimary
                testID="repairButtonId"
                title={texts.getSeeRepairHistoryText()}
                onPress={() => showRepair(protocolNumber)}
              />
            )}
            {offersAddressChange && (
              <ButtonPrimary
                testID="changeAddressButtonId"
                title={texts.getSeeChangeAddressHistoryText()}
                onPress={() => fetchAddressChangeHistory(protocolNumber)}
              />
            )}
          </>
        ) : null
      }
    >
      <TitleText textContent={reason} fontSize={16} fontFamily={fontFamily.openSansSemiBold} />
      <MessageText textContent={description} color={colors.gray_text} />
      <RequestDetailsItemsOrganism request={request} />
      <LoadingOverlay isVisible={loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        outlinedButtonTestID="NetworkErrorOnPressID"
        onPressPrimary={retry}
      />
    </VisitPage>
  );
}

/**
 * Lists title and value in rows. Up to a text scale of 1 the value keeps to the right half; at
 * 1.3, say, it may take the whole width and is aligned left.
 */
function RequestDetailsItemsOrganism({ request }: { request: Partial<CustomerRequest> }) {
  const styles = useStyles();
  // With large type half a row is too narrow for a protocol number.
  const isSplit = useTextScale() <= 1;
  // Rows with an empty or missing value are filtered out. With `showSubReason` false the submotive
  // becomes '' and drops out, so a request with just a protocol, a reason and a status gives three
  // rows.
  const rows = [
    { title: texts.getProtocolText(), value: request.protocolNumber },
    { title: texts.getReasonText(), value: request.reason },
    { title: texts.getSubmotiveText(), value: request.showSubReason ? request.subReason : '' },
    { title: texts.getStatusText(), value: request.status, isTag: true },
    { title: texts.getOpeningText(), value: request.startDate },
    { title: texts.getConclusionText(), value: request.endDate },
  ].filter(({ value }) => value);
  // The index counts the rows left after the filter, so the first one shown has no line above it,
  // whichever field it is.
  return (
    <View>
      {rows.map(({ title, value, isTag }, index) => (
        <View key={title} style={[styles.row, index > 0 && styles.divided]}>
          <MessageText textTestID={`title_${title}`} textContent={title} />
          <View style={isSplit ? styles.half : styles.value}>
            {isTag ? (
              <RequestStatusTag testID={`value_${title}`} status={value} />
            ) : (
              <MessageText
                textTestID={`value_${title}`}
                textContent={value}
                textAlign={isSplit ? 'right' : 'left'}
              />
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `minHeight` and not a fixed height lets a row grow when its value wraps below the title. `half`
 * keeps a long value from pushing itself onto that second line, as its text breaks within 50% of
 * the width instead.
 */
const useStyles = themed(({ colors }) => ({
  /** A value that has no room beside its title goes below it. */
  row: {
    minHeight: 88,
    paddingVertical: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  divided: { borderTopWidth: 1, borderTopColor: colors.light_gray },
  value: { maxWidth: '100%' },
  half: { maxWidth: '50%' },
}));
