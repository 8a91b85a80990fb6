/*
 * Draws a chip for each filter, and below them the number of results with a button that clears the
 * filters. Each chip has its own bottom sheet with the choices of that filter. The choices write
 * to the store themselves, and the chips, the count and the sheet's button read the outcome back
 * from there, so nothing is handed from a sheet to the list. Opening and closing a sheet is
 * reported along the way.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { clearFilter } from '@/core/store/requestSlice';
import { useDispatch, useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication, useTheme } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { BottomSheetDialog } from '@/ui/sheets/BottomSheetDialog';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { Chip } from './Chip';
import {
  PeriodListOrganism,
  SelectionCheckBoxList,
  SelectableReasonsGridOrganism,
} from './filterChoices';
import * as tags from './requestTags';

/** `id` and `name` are the two words that the analytics have for a filter. */
const filters = [
  {
    id: 'periodo',
    name: 'período',
    flag: 'hasPeriodFilter',
    label: texts.getPeriodText(),
    title: texts.getChoosePeriodText(),
    titleSize: 16,
    height: 620,
    Choice: PeriodListOrganism,
  },
  {
    id: 'assunto',
    name: 'motivos',
    flag: 'hasReasonFilter',
    label: texts.getReasonText(),
    title: texts.getSelectReasonsText(),
    titleSize: 18,
    height: 500,
    Choice: SelectableReasonsGridOrganism,
  },
  {
    id: 'status',
    name: 'status',
    flag: 'hasStatusFilter',
    label: texts.getStatusText(),
    title: texts.getSelectStatusText(),
    titleSize: 18,
    height: 520,
    Choice: SelectionCheckBoxList,
  },
] as const;

/** "Nenhum resultado", "1 resultado", "2 resultados" */
const resultsText = (count: number) =>
  texts.getResultsText({ results: count > 0 ? count : 'Nenhum', letter: count > 1 ? 's' : '' });

/** A chip for each filter, and what the filters leave over. */
export function RequestFilters() {
  // Covers the filters together, while each chip looks at its own flag. The line with the count
  // and the clear button is there only while this is on.
  const hasFilter = useSelector((state) => state.request.hasFilter);
  const count = useSelector((state) => state.request.filteredRequestsLength);
  const { colors } = useTheme().theme;
  const dispatch = useDispatch();
  return (
    <View>
      <View style={styles.chips}>
        {filters.map((filter) => (
          <Filter key={filter.id} {...filter} count={count} />
        ))}
      </View>
      {hasFilter && (
        <View style={styles.result}>
          <MessageText textContent={resultsText(count)} fontSize={14} />
          <Touchable
            tagId="btn_limpar_filtro"
            onPress={() => void dispatch(clearFilter())}
            style={styles.clear}
          >
            <MessageText
              textContent={texts.getClearFiltersText()}
              fontSize={14}
              fontFamily={fontFamily.openSansSemiBold}
              color={colors.green}
            />
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The names taken out here are used on their own; `label`, `titleSize` and `height` stay together
 * in `filter`.
 */
function Filter({
  id,
  name,
  flag,
  title,
  Choice,
  count,
  ...filter
}: (typeof filters)[number] & { count: number }) {
  // `flag` names the field of the request state that belongs to this filter. The comparison makes
  // a missing flag count as off.
  const isOn = useSelector((state) => state.request[flag] === true);
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { tagClose } = useAnalytics();
  const sheet = useRef<SheetRef>(null);
  const tagId = `modal_selecione_${id}`;
  // The count belongs to all filters together, so it says nothing about this sheet until its own
  // filter is on. If the status filter leaves 2 requests and no period is chosen, the period sheet
  // still shows the text for 0 and its button stays disabled.
  const hasResults = isOn && count > 0;

  /** The reports count on a second close tag, beside the sheet's own, and on this order. */
  function reportClosing(reason?: string) {
    // Any way out but the close icon, or a sheet whose filter is off, gets the sheet's own tag and
    // nothing more.
    if (reason !== 'closeIcon' || !isOn) return tagClose(tagId);
    // With a count of 0 the order is the sheet's own tag, the no-results tag, then
    // `btn_sair_filtro_0`. With a count of 2 it is the no-results tag, the sheet's own tag, then
    // `btn_sair_filtro_2`. The two conditions exclude each other, so the sheet's own tag is sent
    // once.
    if (!hasResults) tagClose(tagId);
    tags.tagClickCloseFilterNoResultsDialog(name);
    if (hasResults) tagClose(tagId);
    tags.tagClickCloseFilterResults(count, name);
  }

  return (
    <>
      <Chip
        label={filter.label}
        icon={texts.getKeyboardArrowDownIconText()}
        selected={isOn}
        tagId={`btn_filtro_${id}`}
        onPress={() => {
          // The ref is empty until the sheet has set it; a press before that opens nothing but is
          // still reported.
          sheet.current?.open();
          // The click carries `id` and the screen carries `name`. For the reasons these differ:
          // `select_assunto` for the click, `motivos` for the screen.
          tags.tagClickSelectFilterOnRequestsHistory(id, isCompany);
          tags.tagScreenSelectFilter(name, isCompany);
        }}
      />
      <BottomSheetDialog
        refRBSheet={sheet}
        tagId={tagId}
        label={title}
        height={filter.height}
        onClose={reportClosing}
        heading={
          <TitleText
            textContent={title}
            fontSize={filter.titleSize}
            fontFamily={fontFamily.openSansSemiBold}
          />
        }
      >
        <Choice />
        <View style={styles.button}>
          <ButtonPrimary
            title={hasResults ? `Ver ${resultsText(count)}` : resultsText(0)}
            disabled={!hasResults}
            tagId={`${tagId}_btn_ver_resultados`}
            onPress={() => {
              // This reason is not `closeIcon`, so `reportClosing` leaves the count to the tag on
              // the next line.
              sheet.current?.close('buttonPrimaryClose');
              tags.tagClickFilterResults(count, name, isCompany);
            }}
          />
        </View>
      </BottomSheetDialog>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  result: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 16,
    marginTop: 8,
  },
  clear: { minHeight: 44, justifyContent: 'center' },
  button: { marginTop: 'auto', paddingTop: 24 },
});
