import type { ImageSourcePropType } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { type ConfigName, configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { openApps } from '@/core/contact/openApps';
import type { ScreenProps } from '@/core/navigation/navigation';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { openExternal } from '@/core/platform/links';
import { useAuthentication } from '@/core/session/Authentication';
import { ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import type { StyledPart } from '@/ui/atoms/StyleText';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';
import { useTheme } from '@/ui/theme/theme';

import { tagRedirectClick } from './legacyTags';
import { RedirectToAppTemplate } from './RedirectToAppTemplate';

const bold = (text: string) => ({ text, bold: true });

/** On Android the company's apps can be looked for and opened; elsewhere their sites stand in. */
const isAndroid = () => deviceInfo.platform === 'android';

type App = {
  picture: ImageSourcePropType;
  appId: ConfigName;
  site: ConfigName;
  assistant: ConfigName;
  name: string;
  purpose: string;
  /** Where the company's assistant is to be found. */
  channel: () => StyledPart[];
  openApp: { title: string; tagId: string };
  openSite: { title: string; tagId: string };
  label: () => string;
  viewTag: string;
};

const tessivo: App = {
  picture: images.otherApp,
  appId: configNames.TESSIVO_APPID,
  site: configNames.URL_TESSIVO,
  assistant: configNames.URL_IXELA_TESSIVO,
  name: texts.getAppTessivoText(),
  purpose: texts.getUseAppTessivoManagerProductText(),
  channel: () =>
    isAndroid()
      ? [bold(texts.getWhatsappText())]
      : [
          bold(texts.getWhatsappText()),
          texts.getUseFixoraAvaiableWhatsAppNumberText(),
          bold(texts.getUseFixoraAvaiableWhatsAppNumberBoldText()),
        ],
  openApp: { title: texts.getGoNowText(), tagId: 'btn_ir_pra_tessivo' },
  openSite: { title: texts.getGoToTessivoText(), tagId: 'btn_ir_pra_tessivo' },
  /** The reports know both apps by the label of one; their event names tell them apart. */
  label: () => (isAndroid() ? 'abrir_fixora' : 'ir_pro_fixora'),
  viewTag: 'tessivo_app_',
};

const fixora: App = {
  picture: images.assistantApp,
  appId: configNames.FIXORA_APPID,
  site: configNames.URL_PWA_FIXORA,
  assistant: configNames.URL_IXELA_FIXORA,
  name: texts.getUseFixoraAppBoldText(),
  purpose: texts.getUseFixoraSecondAppMessageText(),
  channel: () => [bold(`${texts.getWhatsappText()}.`)],
  openApp: { title: texts.getUseNowText(), tagId: 'btn_abrir_fixora' },
  openSite: { title: texts.getDownloadNowText(), tagId: 'btn_ir_pro_fixora' },
  label: () => 'abrir_fixora',
  viewTag: 'fixora_app_',
};

type Props = ScreenProps<'RedirectToAppTessivo' | 'RedirectToAppFixora'>;

const redirectScreen = (app: App) =>
  function RedirectToAppScreen({ navigation, route }: Props) {
    const { hasAppInstalled } = route.params;
    const isCompany = useAuthentication().userInfo?.isCompany;
    const { getConfigAsString } = useRemoteConfig();
    const { colors } = useTheme().theme;
    const tag = (label: string) =>
      tagRedirectClick(label, isCompany, hasAppInstalled, app === tessivo);

    const open = () => {
      tag(app.label());
      if (hasAppInstalled) void openApps(getConfigAsString(app.appId));
      else void openExternal(getConfigAsString(app.site));
    };
    const askAssistant = () => {
      tag('falar_com_a_ixela');
      void openExternal(getConfigAsString(app.assistant));
    };
    const goBack = () => {
      tag('voltar');
      navigation.goBack();
    };

    const onLayout = useViewTag(`${app.viewTag}${hasAppInstalled ? '' : 'nao_'}instalado`);
    return (
      <RedirectToAppTemplate
        imgSrc={app.picture}
        goBack={goBack}
        onLayout={onLayout}
        content={[
          [
            hasAppInstalled ? texts.getUseTheAppText() : texts.getUseAppTessivoUseSiteText(),
            bold(app.name),
            app.purpose,
            bold(texts.getUseFixoraSecondAppBoldText()),
          ],
          [
            texts.getUseFixoraIxelaAppMessageText(),
            bold(texts.getUseFixoraIAAppMessageText()),
            texts.getUseFixoraAvaiableAppMessageText(),
            ...app.channel(),
          ],
        ]}
        buttons={
          <>
            <ButtonPrimary {...(hasAppInstalled ? app.openApp : app.openSite)} onPress={open} />
            {isAndroid() && (
              <ButtonSecondary
                title={texts.getUseFixoraSpeakWithIxelaText()}
                tagId="btn_falar_com_a_ixela"
                icon={<Icon name="whatsapp" width={20} style={{ color: colors.green }} />}
                onPress={askAssistant}
              />
            )}
          </>
        }
      />
    );
  };

export const RedirectToAppTessivoScreen = redirectScreen(tessivo);
export const RedirectToAppFixoraScreen = redirectScreen(fixora);
