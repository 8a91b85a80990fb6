import { useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';

import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { themed } from '@/ui/theme/theme';

/** Where a new billet is sent to. Its last words lead to the profile, where that can be changed. */
export function BilletSentNote({ onPressMyProfile }: { onPressMyProfile?: () => void }) {
  const navigation = useNavigation<Navigation>();
  const styles = useStyles();
  function openProfile() {
    onPressMyProfile?.();
    navigateAndClearStack(navigation, 'AppStack', {
      screen: 'UserProfileStack',
      params: { screen: 'UserProfile' },
    });
  }
  return (
    <Text style={styles.note}>
      {texts.getTicketGeneratedForEmailText()}
      <Text role="link" onPress={openProfile} style={styles.link}>
        {texts.getMyProfileText()}
      </Text>
    </Text>
  );
}

const useStyles = themed(({ colors }) => ({
  note: {
    fontFamily: fontFamily.simplonRegular,
    fontSize: 16,
    lineHeight: 24,
    color: colors.light_black_text,
  },
  link: { fontFamily: fontFamily.simplonMedium, color: colors.green },
}));
