/*
 * Wraps the validating input for the branch, the account or the check digit. The static texts and
 * tags come from `looks`, the length and the admitted characters from `bankRules` for the given
 * bank. The input keeps the text while it is typed; the parent hears that something changed
 * through `onType`, and gets the text itself on blur or submit if it is valid.
 */
import { useAnalytics } from '@/core/analytics/Analytics';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useAnnouncement } from '@/core/platform/announce';
import type { Bank } from '@/core/store/records';
import { spokenTexts } from '@/ui/texts/spokenTexts';
import { texts } from '@/ui/texts/texts';

import { type BankLabel, BankLabelsList } from './BankLabelsList';
import { bankRules, keepAdmitted, validateTextWithRegex } from './bankRules';
import { ValidateTextInputV2 } from './ValidateTextInputV2';

/**
 * These names are also the keys of `looks` and of the rules of a bank, so a new field needs an
 * entry in both.
 */
export type BankFieldName = 'agency' | 'account' | 'digit';
type Look = {
  title: string;
  /**
   * Becomes the aria-label where the visible title is not what should be read out; without it the
   * label is undefined.
   */
  spokenTitle?: string;
  tagId: string;
  errorTagId: string;
  keyboardType?: 'numeric';
  hint: readonly string[];
  error: readonly string[];
};

const looks: Record<BankFieldName, Look> = {
  agency: {
    title: texts.getBankAgencyText(),
    tagId: 'campo_agencia',
    errorTagId: 'erro',
    keyboardType: 'numeric',
    hint: [
      texts.getInfoValidadeAgencyText(),
      texts.getInfoValidateAgencyOneText(),
      texts.getInfoValidateAgencyTwoText(),
    ],
    error: [
      texts.getInfoValidateAgencyTitleErrorText(),
      texts.getInfoValidateAgencyTitleErrorListOneText(),
      texts.getInfoValidateAgencyTitleErrorListTwoText(),
    ],
  },
  account: {
    title: texts.getBankAccounntText(),
    tagId: 'campo_conta',
    errorTagId: 'erro_conta',
    hint: [texts.getInfoValidateAccountDefaultText()],
    error: [texts.getInfoValidateAccountErrorAllBanksText()],
  },
  digit: {
    title: texts.getBankDigitText(),
    spokenTitle: spokenTexts.checkDigit,
    tagId: 'campo_digito',
    errorTagId: 'erro_digito',
    hint: [texts.getInfoValidateDigitDefaultText()],
    error: [texts.getInfoValidateDigitErrorAllBanksText()],
  },
};

/** Banks whose accounts are counted in their own way. */
const accountTexts: Partial<Record<string, Pick<Look, 'hint' | 'error'>>> = {
  '260': {
    hint: [texts.getInfoValidateAccountNubankText()],
    error: [texts.getInfoValidateAccountErrorNubankText()],
  },
  '104': {
    hint: [texts.getInfoValidateAccountDefaultCEFText()],
    error: [texts.getInfoValidateAccountErrorCEFText()],
  },
};

/**
 * Being a component of its own, it ties the reporting and the announcement to the error and not to
 * the whole field. The lines are joined with spaces so that they are announced as one message.
 */
function ShownError({ tagId, bankLabels }: { tagId: string; bankLabels: BankLabel[] }) {
  const { tagView } = useAnalytics();
  useWhenShown(() => tagView(tagId));
  useAnnouncement(bankLabels.map(({ value }) => value).join(' '));
  return <BankLabelsList bankLabels={bankLabels} />;
}

type Props = {
  name: BankFieldName;
  bank: Bank;
  /**
   * Serves both as the starting text and as the text of a field that cannot be edited.
   */
  value?: string;
  /**
   * A locked branch field loses its hint, as there is nothing to type; a locked check digit keeps
   * it.
   */
  editable?: boolean;
  onType: (name: BankFieldName) => void;
  /** Both get valid texts only. */
  onLeave: (text: string) => void;
  onSubmit: (text: string) => void;
};

/** One number of the bank account, with the rules of the bank. */
export function BankField({ name, bank, value, editable = true, ...told }: Props) {
  const { onType, onLeave, onSubmit } = told;
  // The rule limits the length, filters the typing and decides validity. The check digit skips the
  // filter, so a sign that is not admitted stays in view and is judged by `validateTextWithRegex`.
  const rule = bankRules(bank)[name];
  // Later spreads win: for the account at bank '260' the hint and error come from `accountTexts`,
  // while the title and tags stay those of `looks`. For another field or another bank the last
  // spread is false or undefined and adds nothing.
  const look = { ...looks[name], ...(name === 'account' && accountTexts[bank.code]) };
  return (
    <ValidateTextInputV2
      title={look.title}
      aria-label={look.spokenTitle}
      tagId={look.tagId}
      keyboardType={look.keyboardType}
      autoCorrect={false}
      initInputValue={value}
      nonEditableValue={value}
      editable={editable}
      maxLength={rule.max}
      transform={(text) => (name === 'digit' ? text : keepAdmitted(text, rule))}
      validateFunction={(text) => validateTextWithRegex(text, rule)}
      onChangeText={() => onType(name)}
      onBlur={(text, isValid) => isValid && onLeave(text)}
      onSubmitEditing={(text, isValid) => isValid && onSubmit(text)}
      bottomHint={
        (editable || name !== 'agency') && (
          <BankLabelsList bankLabels={look.hint.map((line) => ({ value: line }))} />
        )
      }
      bottomError={
        <ShownError
          tagId={look.errorTagId}
          bankLabels={look.error.map((line) => ({ value: line, isError: true }))}
        />
      }
    />
  );
}
