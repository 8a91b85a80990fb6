import { texts } from '../texts/texts';
import { ValidateTextInput, type ValidateTextInputProps } from './ValidateTextInput';

type Props = Pick<
  ValidateTextInputProps,
  | 'title'
  | 'errorMessage'
  | 'canValidate'
  | 'forceError'
  | 'enabledPositiveFeedback'
  | 'inputTestID'
  | 'refTextInput'
  | 'resetInputs'
  | 'containerStyle'
> & {
  /** Asked beside the rule for e-mail addresses. */
  emailValidation?: (text: string) => boolean;
  onChangeText?: (text: string) => void;
};

const local = /^[!#$%&'*+\-/=?^_`{|}~]?([a-z\d][!#$%&'*+\-/=?^_`{|}~.]?)+$/i;
const domain = /^([a-z\d][-.]?)+\.[a-z\d]+$/i;

export function validateEmail(text = '') {
  const [before = '', after = '', ...rest] = text.split('@');
  const isShort = before.length <= 64 && after.length <= 253;
  return isShort && rest.length === 0 && local.test(before) && domain.test(after);
}

/** The field for an e-mail address. Blanks around it, which keyboards like to add, do not count. */
export const EmailInsertOrganism = ({
  emailValidation = () => true,
  onChangeText,
  ...props
}: Props) => (
  <ValidateTextInput
    title={texts.getEmailText()}
    errorMessage={texts.getInvalidEmailErrorText()}
    canValidate={() => true}
    {...props}
    hint={texts.getEmailPlaceHolderText()}
    validateFunction={(text) => emailValidation(text.trim()) && validateEmail(text.trim())}
    transform={(text) => text.trim()}
    onChangeText={(text) => onChangeText?.(text.trim())}
    keyboardType="email-address"
    autoComplete="email"
    autoCorrect={false}
  />
);
