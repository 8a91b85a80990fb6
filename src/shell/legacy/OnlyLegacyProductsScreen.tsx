import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { isAppInstalled } from '@/core/contact/openApps';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import { openBrowser } from '@/core/platform/browser';
import { openExternal } from '@/core/platform/links';
import { useAuthentication } from '@/core/session/Authentication';
import { ButtonWithDivider } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';

import { LegacyListTemplate } from './LegacyListTemplate';
import { tagGenericClick } from './legacyTags';

const payment = { title: texts.getPayBillText(), tagLabel: 'pagar_uma_conta' };
/** What another app of the company is for. */
const support = {
  title: texts.getAskForSupportText(),
  tagLabel: 'pedir_suporte_tecnico',
  config: configNames.FIXORA_APPID,
  route: 'RedirectToAppFixora',
} as const;
const plan = {
  title: texts.getAccessMyPlanText(),
  tagLabel: 'gerenciar_meu_plano',
  config: configNames.TESSIVO_APPID,
  route: 'RedirectToAppTessivo',
} as const;

type Option = typeof payment | typeof support | typeof plan;

/** For products that this app does not manage: where else the customer is helped. */
export function OnlyLegacyProductsScreen({ navigation, route }: ScreenProps<'OnlyLegacyProducts'>) {
  const { userInfo, signOut } = useAuthentication();
  const { getConfigAsString } = useRemoteConfig();
  const begin = useNewest();
  const isCompany = userInfo?.isCompany;
  const options: Option[] = isCompany ? [payment, support] : [payment, support, plan];

  const choose = async (option: Option) => {
    tagGenericClick(option.tagLabel, isCompany);
    if ('route' in option) {
      const isCurrent = begin();
      const hasAppInstalled = await isAppInstalled(getConfigAsString(option.config));
      if (isCurrent()) navigation.navigate(option.route, { hasAppInstalled });
    } else if (isCompany) {
      await openExternal(getConfigAsString(configNames.URL_PAGAR_CONTAS_PME));
    } else {
      await openBrowser(getConfigAsString(configNames.URL_PAGAR_CONTAS));
    }
  };
  const goBack = () => {
    tagGenericClick('voltar', isCompany);
    // Only the choice of a product opens this screen with parameters.
    if (route.params) navigation.goBack();
    else void signOut(true);
  };

  return (
    <LegacyListTemplate
      title={texts.getWhatDoYouWannaDoText()}
      description={texts.getOtherProductsDescriptionText()}
      onGoBack={goBack}
    >
      {options.map((option) => (
        <ButtonWithDivider
          key={option.tagLabel}
          item={option}
          handleClick={(chosen) => void choose(chosen)}
        />
      ))}
    </LegacyListTemplate>
  );
}
