import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { isConnected } from '@/core/platform/network';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication } from '@/hooks';
import { TilesSkeleton } from '@/ui/atoms/Skeleton';
import { HeaderMenuTemplateOrganism } from '@/ui/frames/HeaderMenuTemplateOrganism';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { NotYetNotice } from '@/ui/sheets/NotYetNotice';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { FixoraHomeOrganism } from './FixoraHomeOrganism';
import { useDiagnosisStart } from './useDiagnosisStart';

/** Acts once each time that a parameter of the route comes to ask for it. */
function useWhenAsked(isAsked: unknown, action: () => unknown) {
  const act = useEffectEvent(() => void action());
  useEffect(() => {
    if (isAsked) act();
  }, [isAsked]);
}

/** The Support tab: the way into a diagnosis, the tips, and the settings of the Wi-Fi. */
export function FixoraHomeScreen({ navigation, route }: ScreenProps<'FixoraHomeScreen'>) {
  const { fixoraFlow, fixoraFlowNoNetwork, retryNetStatus, scrollToFixora } = route.params ?? {};
  const { isLoading, isCancelled, error } = useAuthentication();
  const { changeScreen, tagClick } = useAnalytics();
  const contract = useSelector((state) => state.contract.contract);
  const isProvisioning = contract?.isProvisioning === true;
  const installSheet = useRef<SheetRef>(null);
  const [diagnosisTop, setDiagnosisTop] = useState(0);

  const diagnosis = useDiagnosisStart();
  const phoneCheck = useRetryableRequest(isConnected, {
    onAnswer(isOnline) {
      if (isOnline) navigation.navigate('ChangeNetwork', { screen: 'ChangeNetworkMain' });
      else
        navigation.navigate('FeedbackChangeNetwork', {
          type: 'NO_NETWORK_IN_DEVICE',
          tagName: 'sem_internet',
          tagFlow: 'configurar_redes',
        });
    },
  });
  const onceInstalled = (action: () => unknown) =>
    isProvisioning ? installSheet.current?.open() : void action();

  const tagScreen = () => changeScreen('home_suporte', 'tela_inicial');
  useWhenShown(tagScreen);
  const hasContract = contract !== undefined;
  useWhenAsked(hasContract && fixoraFlow, () => diagnosis.run('slowNetwork'));
  useWhenAsked(hasContract && fixoraFlowNoNetwork, () => {
    navigation.setParams({ fixoraFlowNoNetwork: undefined });
    return diagnosis.run('noNetwork');
  });
  useWhenAsked(retryNetStatus, phoneCheck.run);

  function onFixoraViewPositionCalculated(y: number) {
    if (!navigation.isFocused()) return; // a covered page measures nothing
    setDiagnosisTop(Math.max(0, y - 100));
    if (y - 100 < 1) tagScreen();
  }

  function tvHelpConnection() {
    tagClick('btn_como_instalar_internet_tv');
    changeScreen('orientacoes_variar_deacordo_tv', 'configurar_internet_tv');
    navigation.navigate('TVConnectionHelp', {
      screen: 'TVConnectionHelpScreen',
      params: { steps: 'stepsMayVaryByTv', tagFlow: 'configurar_internet_tv' },
    });
  }

  function improveWifi() {
    changeScreen('como_melhorar_seu_wifi', 'melhorar_wifi');
    navigation.navigate('TVConnectionHelp', { screen: 'ImproveWifiTutorialScreen' });
    tagClick('btn_como_melhorar_wifi');
  }

  return (
    <>
      <HeaderMenuTemplateOrganism
        title={texts.getHelpAndSupportText()}
        scrollTo={scrollToFixora ? diagnosisTop : undefined}
      >
        {isLoading || isCancelled || error ? (
          <TilesSkeleton top={20} testID="ProductsSkeletonLoadingOrganism" />
        ) : (
          <FixoraHomeOrganism
            onPressProblem={(origin) => onceInstalled(() => diagnosis.run(origin))}
            onPressConfigNet={() => onceInstalled(phoneCheck.run)}
            onPressTVConnectionHelp={tvHelpConnection}
            onPressImproveWifi={improveWifi}
            {...{ isProvisioning, onFixoraViewPositionCalculated }}
          />
        )}
      </HeaderMenuTemplateOrganism>
      <LoadingOverlay isVisible={diagnosis.loading || phoneCheck.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={diagnosis.refRBSheet}
        tagId="modal_falha_de_conexao"
        outlinedButtonTestID="retryFixoraLoad"
        onPressPrimary={diagnosis.retry}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={phoneCheck.refRBSheet}
        tagId="modal_falha_de_conexao_na_configuracao_de_rede"
        onPressPrimary={phoneCheck.retry}
      />
      <NotYetNotice
        refRBSheet={installSheet}
        height={340}
        title={texts.getWaitForInstallTitleText()}
        subTitle={texts.getWaitForInstallMessageText()}
        tagId="modal_nao_e_possivel_pedir_suporte_tecnico"
        primaryButtonTagId="modal_nao_e_possivel_acessar_esse_servico_btn_entendi"
      />
    </>
  );
}
