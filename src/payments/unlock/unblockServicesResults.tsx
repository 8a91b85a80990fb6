import { goBackOrHome } from '@/core/navigation/exits';
import {
  DynamicFeedbackV2BaseConfig,
  templateConfigs,
} from '@/ui/results/DynamicFeedbackV2BaseConfig';
import { texts } from '@/ui/texts/texts';

import { StateIcon } from './StateIcon';

type Params = { talkToCompany: () => void };

class UnblockServicesOrderProgressConfig extends DynamicFeedbackV2BaseConfig<Params> {
  static analyticsTags = { screenName: 'seu_pedido_desbloqueio_esta_em_andamento' };

  createConfig() {
    const { tagClick, changeScreen } = this.getAnalytics();
    const leave = (tag: string) => () => {
      tagClick(tag);
      goBackOrHome(this.getNavigation());
    };
    return {
      headerTitle: texts.getUnlockServicesButtonText(),
      isArrowHeaderEnabled: true,
      onPressHeaderBackButton: leave('btn_voltar'),
      image: <StateIcon state="progress" />,
      title: texts.getUnlockServicesOrderProgressTitleText(),
      subtitle: [{ text: texts.getUnlockServicesOrderProgressSubTitleText() }],
      isMarginTopKeysValuesEnabled: true,
      topButtonTitle: texts.getUnlockServicesOrderProgressButtonText(),
      onPressTopButton: leave('btn_ok_entendi'),
      onComponentDidMount: () =>
        changeScreen(UnblockServicesOrderProgressConfig.analyticsTags.screenName),
    };
  }
}

class UnblockServicesOrderErrorConfig extends DynamicFeedbackV2BaseConfig<Params> {
  static analyticsTags = { screenName: 'nao_foi_possivel_concluir_seu_pedido' };

  createConfig() {
    const { tagClick, changeScreen } = this.getAnalytics();
    return {
      headerTitle: texts.getUnlockServicesOrderErrorHeaderTitleText(),
      image: <StateIcon state="error" />,
      title: texts.getUnlockServicesOrderErrorTitleText(),
      subtitle: texts.getUnlockServicesOrderErrorSubTitleText(),
      topButtonTitle: texts.getUnlockServicesOrderErrorButtonText(),
      onPressTopButton: () => {
        tagClick('btn_vou_voltar_mais_tarde');
        this.getNavigation().navigate('PaymentScreen');
      },
      bottomButtonTitle: texts.getUnlockServicesOrderErrorSecondButtonText(),
      onPressBottomButton: () => {
        tagClick('btn_falar_com_a_zelto');
        this.getParams().talkToCompany();
      },
      onComponentDidMount: () =>
        changeScreen(UnblockServicesOrderErrorConfig.analyticsTags.screenName),
    };
  }
}

class UnblockServicesOrderSuccessConfig extends DynamicFeedbackV2BaseConfig<Params> {
  static analyticsTags = { screenName: 'zelto_fibra_desbloqueada_sucesso' };

  createConfig() {
    const { tagClick, changeScreen } = this.getAnalytics();
    return {
      headerTitle: texts.getUnlockServicesButtonText(),
      image: <StateIcon state="success" />,
      title: texts.getUnlockServicesOrderSuccessTitleText(),
      subtitle: [{ text: texts.getUnlockServicesOrderSuccessSubTitleText() }],
      isMarginTopKeysValuesEnabled: true,
      topButtonTitle: texts.getUnlockServicesOrderProgressButtonText(),
      onPressTopButton: () => {
        tagClick('btn_ir_tela_inicial');
        this.getNavigation().navigate('PaymentScreen');
      },
      onComponentDidMount: () =>
        changeScreen(UnblockServicesOrderSuccessConfig.analyticsTags.screenName),
    };
  }
}

export const getUnblockServicesFeedbackConfig = templateConfigs({
  ORDER_PROGRESS: UnblockServicesOrderProgressConfig,
  ORDER_ERROR: UnblockServicesOrderErrorConfig,
  SUCCESS: UnblockServicesOrderSuccessConfig,
});
