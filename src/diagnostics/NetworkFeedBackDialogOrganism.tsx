import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/core/analytics/Analytics';
import { logSuccess } from '@/core/contact/callCompany';
import type { Navigation } from '@/core/navigation/navigation';
import {
  DefaultDialogOrganism,
  type DefaultDialogOrganismProps,
} from '@/ui/sheets/DefaultDialogOrganism';
import { texts } from '@/ui/texts/texts';

import { exitToSolved } from './diagnosisExits';
import { loadingScreen, tagClickBsNetComesBack } from './loadingTags';

/** A given `onOpen` or `onPressPrimary` takes the place of the sheet's own, tags and all. */
type Props = DefaultDialogOrganismProps & {
  /** "Ainda não": how the diagnosis goes on. */
  onPressSecondary: () => void;
  /** Tags beside the sheet's own. */
  tagBs?: { onOpen?: () => void; onPressPrimary?: () => void; onPressSecondary?: () => void };
};

export const internetBackTag = 'modal_internet_voltou_funcionar';

const viewsByScreen: Record<string, string[]> = {
  conecte_modem_dispositivo: ['etapa_isolar_modem'],
  reiniciar_dispositivos_automaticamente: ['etapa_otimizacao_sinal'],
  [loadingScreen]: ['etapa_otimizacao_sinal', 'etapa_reboot_automatico'],
};

/** Asks whether a remedy has worked. Nothing but an answer closes it. */
export function NetworkFeedBackDialogOrganism({ onPressSecondary, tagBs, ...props }: Props) {
  const navigation = useNavigation<Navigation>();
  const analytics = useAnalytics();
  function tagAnswer(button: string) {
    analytics.tagClose(internetBackTag);
    analytics.tagClick(`${internetBackTag}_${button}`);
  }
  return (
    <DefaultDialogOrganism
      tagId={internetBackTag}
      hasCloseIcon={false}
      closeOnDragDown={false}
      closeOnPressMask={false}
      closeOnPressBack={false}
      title={texts.getInternetWorkingAgainText()}
      subTitle={texts.getConnectedNetworkReminderText()}
      primaryButtonText={texts.getItReturnedText()}
      secondaryButtonText={texts.getNotYetText()}
      onOpen={() => {
        tagBs?.onOpen?.();
        viewsByScreen[analytics.currentScreen]?.forEach((view) => analytics.tagView(view));
      }}
      onPressPrimary={() => {
        tagAnswer('btn_voltou');
        tagBs?.onPressPrimary?.();
        void logSuccess();
        exitToSolved(navigation);
        tagClickBsNetComesBack();
      }}
      onPressSecondary={() => {
        tagAnswer('btn_nao');
        tagBs?.onPressSecondary?.();
        onPressSecondary();
      }}
      {...props}
    />
  );
}
