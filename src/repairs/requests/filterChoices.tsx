/*
 * Holds the contents of the period, reason and status sheets. Each list reads its current choice
 * from the store and dispatches the new one on press, so it keeps no state of its own and has no
 * confirm step. A period replaces the one before, while reasons and statuses are switched on and
 * off independently. Presses are reported as well, for reasons and statuses only when something is
 * added.
 */
import { View } from 'react-native';

import {
  setRequestPeriodFilter,
  setRequestReasonFilter,
  setRequestStatusFilter,
} from '@/core/store/requestSlice';
import { useDispatch, useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication } from '@/hooks';
import { SimpleRadioButton } from '@/ui/atoms/SimpleRadioButton';
import { TextCheckBox } from '@/ui/atoms/TextCheckBox';
import { MessageText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed } from '@/ui/theme/theme';

import { Chip } from './Chip';
import { tagClickSelectPeriod, tagClickSelectReason, tagClickSelectStatus } from './requestTags';

// What the three filter sheets show. Every choice goes into the store at once.

const periods = [15, 30, 45, 60, 90, 180] as const;
/**
 * The inner arrays are the rows of the grid. The first subject of a row is also its React key, so
 * these must differ from each other.
 */
const subjects = [
  [texts.getServiceText(), texts.getRegisterText(), texts.getRepairText()],
  [texts.getCancellationText(), texts.getPlansAndOffersText()],
  [texts.getContestationText(), texts.getAccountsAndPaymentsText()],
  [texts.getChargeText(), texts.getServicesAndProductsText()],
];
/**
 * `text` is what the user reads and what the tags report; `value` is what goes into the filter.
 * `RequestStatusTag` spells the open and concluded statuses the same way as `value`, in the
 * singular.
 */
const statuses = [
  { text: 'Abertos', value: 'Aberto' },
  { text: 'Em andamento', value: 'Em andamento' },
  { text: 'Concluídos', value: 'Concluído' },
];

/**
 * Returns a new array and leaves the given one alone, as it comes from the store. `['Aberto']`
 * with `'Concluído'` gives both; with `'Aberto'` it gives an empty array.
 */
const toggled = (chosen: string[], value: string) =>
  chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value];

export function PeriodListOrganism() {
  const chosen = useSelector((state) => state.request.periodFilter);
  const dispatch = useDispatch();
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={texts.getPeriodText()}>
      {periods.map((days, index) => {
        const label = texts.getDaysText({ days });
        return (
          <Touchable
            key={days}
            role="radio"
            aria-checked={days === chosen}
            tagId={`modal_selecione_periodo_btn_${label}`}
            onPress={() => {
              // There is no check for the current choice: pressing the chosen period again
              // dispatches and reports it again, and does not switch it off.
              dispatch(setRequestPeriodFilter(days));
              tagClickSelectPeriod(label);
            }}
            style={[styles.row, index > 0 && styles.divided]}
          >
            <MessageText textContent={label} />
            <SimpleRadioButton selected={days === chosen} selectedInvertColor={days !== chosen} />
          </Touchable>
        );
      })}
    </View>
  );
}

export function SelectableReasonsGridOrganism() {
  const chosen = useSelector((state) => state.request.reasonFilter);
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { tagClick } = useAnalytics();
  const dispatch = useDispatch();
  const styles = useStyles();

  function toggle(subject: string) {
    dispatch(setRequestReasonFilter(toggled(chosen, subject)));
    // `chosen` still holds the value of this render, so after the dispatch it tells what was
    // selected before the press. A subject that was in it has just been removed, and removals are
    // not reported.
    if (chosen.includes(subject)) return;
    tagClickSelectReason(subject, isCompany);
    tagClick(`modal_selecione_assunto_btn_${subject}`);
  }
  return (
    <View style={styles.grid}>
      {subjects.map((row) => (
        <View key={row[0]} style={styles.chips}>
          {row.map((subject) => (
            <Chip
              key={subject}
              role="checkbox"
              aria-checked={chosen.includes(subject)}
              label={subject}
              selected={chosen.includes(subject)}
              onPress={() => toggle(subject)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

export function SelectionCheckBoxList() {
  // A missing filter counts as nothing chosen. The fallback stands outside the selector because an
  // array created inside would be a new result on each run and could cause needless renders.
  const chosen = useSelector((state) => state.request.statusFilter) ?? [];
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { tagClick } = useAnalytics();
  const dispatch = useDispatch();
  const styles = useStyles();
  // Returns the rows without a container, so they sit directly in the sheet beside its button. The
  // first row gets no dividing line: `index > 0` is false there, and style arrays skip false.
  return statuses.map(({ text, value }, index) => (
    <TextCheckBox
      key={value}
      text={text}
      selected={chosen.includes(value)}
      checkBoxStyle={{ borderWidth: 2 }}
      containerStyle={[styles.row, styles.tall, index > 0 && styles.divided]}
      textStyle={styles.shrink}
      typography={{ fontSize: 18, fontFamily: fontFamily.openSansSemiBold }}
      onPress={() => {
        // Only ticking is reported, with the plural text the user sees, such as `Abertos`.
        if (!chosen.includes(value)) {
          tagClick(`modal_selecione_status_btn_${text}`);
          tagClickSelectStatus(text, isCompany);
        }
        dispatch(setRequestStatusFilter(toggled(chosen, value)));
      }}
    />
  ));
}

/**
 * Shared by the three lists: `row` and `divided` serve periods and statuses, `grid` and `chips`
 * the reasons.
 */
const useStyles = themed(({ colors }) => ({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tall: { minHeight: 88 },
  divided: { borderTopWidth: 1, borderTopColor: colors.light_gray },
  shrink: { flexShrink: 1 },
  grid: { gap: 8, paddingTop: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
