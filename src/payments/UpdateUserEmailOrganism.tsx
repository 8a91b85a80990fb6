import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { TitleText } from '@/ui/atoms/texts';
import { EmailInsertOrganism, validateEmail } from '@/ui/inputs/EmailInsertOrganism';
import { texts } from '@/ui/texts/texts';

type Props = {
  /** Gets the address once it has been typed twice. */
  checkEmail?: (email: string) => void;
  /** Empties both fields, each time that it turns true. */
  resetInputs?: boolean;
  title?: string;
  buttonText?: string;
};

/** The form for another e-mail address. */
export function UpdateUserEmailOrganism(props: Props) {
  const { title = texts.getNewEmailText(), buttonText = texts.getChangeMyEmailText() } = props;
  const { checkEmail, resetInputs } = props;
  const { tagFill } = useAnalytics();
  const [email, setEmail] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const tagged = useRef(new Set<string>());
  const tagOnce = (tag: string) => {
    if (!tagged.current.has(tag)) tagFill(tag);
    tagged.current.add(tag);
  };
  const isConfirmed = email === confirmation;

  return (
    <ScrollArea
      keyboardShouldPersistTaps="handled"
      style={styles.fill}
      contentContainerStyle={styles.form}
    >
      <View style={styles.fields}>
        <TitleText textContent={title} fontSize={24} />
        <EmailInsertOrganism
          resetInputs={resetInputs}
          enabledPositiveFeedback={false}
          onChangeText={(text) => {
            tagOnce('campo_email');
            setEmail(text);
          }}
        />
        <EmailInsertOrganism
          title={texts.getConfirmEmailText()}
          errorMessage={texts.getDifferentEmailsErrorText()}
          forceError={confirmation !== '' && !isConfirmed}
          // A bad address is the first field's to tell: this one's error says that the two differ.
          canValidate={(text) => validateEmail(text.trim())}
          resetInputs={resetInputs}
          onChangeText={(text) => {
            tagOnce('campo_confirmar_email');
            setConfirmation(text);
          }}
        />
      </View>
      <ButtonPrimary
        title={buttonText}
        disabled={email === '' || !isConfirmed}
        tagId="btn_alterar_email"
        onPress={() => checkEmail?.(email)}
      />
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { flexGrow: 1, justifyContent: 'space-between', gap: 24, paddingBottom: 24 },
  fields: { gap: 24 },
});
