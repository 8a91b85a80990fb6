import { phoneFormatter, withoutCountry } from '@/core/format/phone';
import { digitsOf } from '@/core/format/text';

import { texts } from '../texts/texts';
import { ValidateTextInput, type ValidateTextInputProps } from './ValidateTextInput';

type Props = Pick<
  ValidateTextInputProps,
  | 'title'
  | 'errorMessage'
  | 'hint'
  | 'canValidate'
  | 'forceError'
  | 'enabledPositiveFeedback'
  | 'onChangeText'
  | 'onBlur'
  | 'containerStyle'
  | 'inputTestID'
> & {
  phone?: string;
  /** Asked beside the rule for mobile numbers. */
  phoneValidation?: (text: string) => boolean;
};

const areaCodes = /^(1[1-9]|2[12478]|3[1-578]|4[1-9]|5[1345]|6[1-9]|7[134579]|8[1-9]|9[1-9])/;

/** A Brazilian mobile number: an area code, then nine digits of which the first is 6 to 9. */
export function validatePhone(text?: string) {
  const digits = digitsOf(text);
  return areaCodes.test(digits) && /^..[6-9]\d{8}$/.test(digits);
}

/** A whole number and more digits. What begins like 55 92 9… may be one that is typed with its country. */
const tooMany = /^(?!\(55\) [1-9]{2}9)(\(\d\d\) \d{5}-\d{4})\d+$/;

/** What of the text counts: a digit typed after a whole number falls away. */
const numberOf = (text: string) => withoutCountry(text.replace(tooMany, '$1'));

/** The field for a mobile number. */
export const PhoneInsertOrganism = ({
  phone = '',
  phoneValidation = () => true,
  onChangeText,
  ...props
}: Props) => (
  <ValidateTextInput
    title={texts.getPhoneWhatsappText()}
    errorMessage={texts.getInvalidPhoneErrorText()}
    hint={texts.getPhonePlaceHolderText()}
    canValidate={() => true}
    inputTestID="phoneInsertInput"
    {...props}
    inputValue={phone.replace(/[()\-\s]/g, '')}
    onChangeText={(typed, _, isValid) => {
      const text = numberOf(typed);
      onChangeText?.(text, digitsOf(text), isValid);
    }}
    validateFunction={(text) => phoneValidation(text) && validatePhone(numberOf(text))}
    transform={(text) => phoneFormatter(numberOf(text))}
    keyboardType="number-pad"
    autoComplete="tel-national"
  />
);
