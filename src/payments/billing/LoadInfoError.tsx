/*
 * Shows a warning icon, a message and a retry link where information could not be loaded.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonHyperLink } from '@/ui/atoms/buttons';
import { MessageText } from '@/ui/atoms/texts';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

/**
 * Keeps no count of failures and no loading state; the caller repeats the request and takes this
 * block away.
 */
export function LoadInfoError({ tryAgain }: { tryAgain: () => void }) {
  // Used for the icon alone. The icon's name comes from the text table, so that entry must remain
  // a valid icon name.
  const { colors } = useTheme().theme;
  return (
    <View style={styles.box}>
      <Icon name={texts.getErrorOutlineIconText()} width={40} style={{ color: colors.warning }} />
      <MessageText textContent={texts.getErrorLoadingInformationText()} />
      <ButtonHyperLink title={texts.getTryAgainText()} onPress={tryAgain} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8, paddingVertical: 24 },
});
