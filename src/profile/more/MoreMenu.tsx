import { useNavigation } from '@react-navigation/native';
import { Platform, StyleSheet, View } from 'react-native';

import type { ConfigName } from '@/core/config/configNames';
import type { Navigation } from '@/core/navigation/navigation';
import { openBrowser } from '@/core/platform/browser';
import {
  configNames,
  useAnalytics,
  useAuthentication,
  useConfirmIdentity,
  useRemoteConfig,
  useTheme,
} from '@/hooks';
import { SimpleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

type Entry = {
  title: string;
  action: () => void;
  testId: string;
  tagId: string;
  /** The remote switch without which the entry is left out. */
  shownWith?: ConfigName;
};

const chevron = Platform.OS === 'android' ? 'navigate-next' : 'chevron-forward-outline';

export function MoreMenu({ openHistory }: { openHistory: () => void }) {
  const navigation = useNavigation<Navigation>();
  const { getConfigAsBoolean, getConfigAsString } = useRemoteConfig();
  const { userInfo } = useAuthentication();
  const { onVerifyConditionStatus } = useConfirmIdentity();
  const { tagClick } = useAnalytics();
  const { menuList } = useTheme().theme;
  const openPage = (address: ConfigName) => () =>
    void openBrowser(getConfigAsString(address)).catch(() => {});

  const entries: Entry[] = [
    {
      title: texts.getRequestHistoryText(),
      action: openHistory,
      testId: 'requestHistoryOptionMenu',
      tagId: 'btn_solicitacoes',
    },
    {
      title: texts.getConsultRegulationText(),
      action: openPage(configNames.CONSULT_REGULATION_URL),
      testId: 'consultRegulation',
      tagId: 'btn_consultar_regulamento',
    },
    {
      title: texts.getContactUsText(),
      action: () => navigation.navigate('CallSpecialist'),
      testId: 'contactUsOptionMenu',
      tagId: 'btn_ajuda',
    },
    {
      title: texts.getConfirmIdentityText(),
      action() {
        tagClick('btn_confirmacao_identidade'); // as the link before the sign-in is counted
        void onVerifyConditionStatus(userInfo?.cpf, navigation);
      },
      testId: 'confirmIdentityOptionMenu',
      tagId: 'btn_confirmar_identidade',
      shownWith: configNames.ENABLE_CHANGE_CONFIRMATION_IDENTITY_F48402,
    },
    {
      title: texts.getAboutZeltoText(),
      action: openPage(configNames.ABOUT_ZELTO_URL),
      testId: 'aboutZeltoOptionMenu',
      tagId: 'btn_sobre',
    },
    {
      title: texts.getPrivacyText(),
      action: openPage(configNames.PRIVACY_DOCUMENT_URL),
      testId: 'privacyPortalOptionMenu',
      tagId: 'btn_privacidade',
      shownWith: configNames.ENABLE_PRIVACY_PORTAL,
    },
  ];

  return (
    <View>
      {entries
        .filter(({ shownWith }) => !shownWith || getConfigAsBoolean(shownWith))
        .map(({ title, action, testId, tagId }) => (
          <Touchable key={testId} testID={testId} tagId={tagId} onPress={action} style={styles.row}>
            <SimpleText
              textContent={title}
              fontSize={16}
              fontFamily={fontFamily.simplonBold}
              style={styles.title}
            />
            <Icon name={chevron} style={{ color: menuList.iconColor }} />
          </Touchable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingVertical: 8 },
  title: { flex: 1 },
});
