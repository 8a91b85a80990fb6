/*
 * Lists the permissions on the green page and waits for the customer to continue. It asks for none
 * of them itself: the button only records that the warning was seen, through the authentication
 * context. Below it, a link opens the privacy notice, whose address comes from the remote
 * configuration.
 */
import { StyleSheet, View } from 'react-native';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { openExternal } from '@/core/platform/links';
import { useAuthentication } from '@/core/session/Authentication';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { SubtitleText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { colors } from '@/ui/theme/palette';

import { GreenPage } from './GreenPage';

/**
 * Pairs of icon and text, in the order they appear. The icon also serves as the list key, so no
 * two entries may share one. `as const` keeps the icon names as literal types; as plain strings
 * they could no longer be checked against the names that `Icon` knows. The texts are read when the
 * module loads.
 */
const permissions = [
  ['phone', texts.getPermissionsWarningPhoneTitleText()],
  ['phone-call', texts.getPermissionsPhoneCallsWarningTitleText()],
  ['overlay', texts.getPermissionsWarningOverlayTitleText()],
] as const;

/** Says which permissions the onboarding is going to ask for, and why. */
export function PermissionsWarningScreen() {
  // Handed to the button as it is, so pressing it is the only way on that this screen offers.
  const { setPermissionsWarningAlreadyViewed } = useAuthentication();
  // Read at each render, so an address that arrives later is used as soon as the screen renders
  // again. While there is none, the link is still shown but a press on it does nothing.
  const notice = useRemoteConfig().getConfigAsString(configNames.PRIVACY_DOCUMENT_URL);
  // The whole page scrolls, button and link included, so that large type or a low screen can't
  // push the way on out of reach.
  return (
    <GreenPage>
      <ScrollArea showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <TitleText textContent={texts.getPermissionsWarningTitleText()} color={colors.white} />
        <StyleTextV2
          content={texts.getPermissionsWarningDescText()}
          rootStyle={styles.description}
        />
        <View style={styles.card}>
          {permissions.map(([icon, text]) => (
            <View key={icon} style={styles.permission}>
              <Icon name={icon} width={20} style={styles.white} />
              <SubtitleText
                textContent={text}
                fontSize={16}
                color={colors.white}
                style={styles.shrink}
              />
            </View>
          ))}
        </View>
        <ButtonPrimaryV2
          title={texts.getContinueText()}
          customButtonColor={colors.white}
          customTextColor={colors.almost_black}
          onPress={setPermissionsWarningAlreadyViewed}
        />
        <Touchable
          role="link"
          onPress={() => void (notice && openExternal(notice))}
          style={styles.privacy}
        >
          <StyleTextV2
            content={texts.getPermissionsWarningPrivacyMessageText()}
            rootStyle={styles.privacyText}
          />
          <Icon name="keyboard-arrow-right" style={styles.white} />
        </Touchable>
      </ScrollArea>
    </GreenPage>
  );
}

/**
 * `shrink` matters in the rows with an icon: React Native doesn't shrink a text by default, so a
 * long one would run past the card's edge instead of wrapping.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24, paddingTop: 40, gap: 24 },
  shrink: { flexShrink: 1 },
  white: { color: colors.white },
  description: {
    fontFamily: fontFamily.simplonRegular,
    fontSize: 16,
    lineHeight: 24,
    color: colors.white,
  },
  card: {
    padding: 16,
    gap: 20,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  permission: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  privacy: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  privacyText: {
    flexShrink: 1,
    fontFamily: fontFamily.simplonRegular,
    fontSize: 14,
    color: colors.white,
  },
});
