import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics, useTheme } from '@/hooks';
import { type DrawingProps, RoundedCheck } from '@/ui/icons/Icon';
import { DynamicFeedbackV2 } from '@/ui/results/DynamicFeedbackV2';
import {
  DynamicFeedbackV2BaseConfig,
  type FeedbackV2Config,
  templateConfigs,
} from '@/ui/results/DynamicFeedbackV2BaseConfig';
import { texts, type RichTextSegment } from '@/ui/texts/texts';

export type CardChangeParams = {
  /** When the first bill of the contract is due. */
  billingChargeDate?: string;
  /** How the contract is paid until now, as part of a sentence. */
  currentPaymentMethod?: string;
};

const GreenCheck = (props: DrawingProps) => (
  <RoundedCheck {...props} style={useTheme().theme.icons.checkIcon} />
);

const medium = (text: string): RichTextSegment => ({ text, custom: 'mediumSimplon' });
const soonInPayments = [
  { text: 'Em breve, o meio de pagamento da sua Zelto Fibra aparecerá como ' },
  medium('cartão de crédito '),
  { text: 'na sua área de pagamentos.\n' },
];

/** The card is registered; the subtitle says which bill it pays first. */
abstract class CardChangeConfig extends DynamicFeedbackV2BaseConfig<CardChangeParams> {
  protected abstract getSubtitle(): RichTextSegment[];

  protected createConfig(): FeedbackV2Config {
    return {
      title: 'Pedido concluído',
      subtitle: this.getSubtitle(),
      headerTitle: 'Cadastrar cartão de crédito',
      isArrowHeaderEnabled: false,
      image: <GreenCheck />,
      keyValuesDirectionLayout: 'row',
      topButtonTitle: texts.getOkIUnderstandText(),
      topButtonType: 'primary',
      onPressTopButton: () => {
        this.getAnalytics().tagClick('btn_entendi');
        exitToPayments(this.getNavigation());
      },
    };
  }
}

class PrePaidUpdatePaymentSuccessConfig extends CardChangeConfig {
  protected getSubtitle() {
    const { currentPaymentMethod = '' } = this.getParams();
    return [
      {
        text: 'Sua solicitação foi feita. Se a sua última conta já foi gerada, você ainda vai pagá-la com\n',
      },
      medium(`${currentPaymentMethod}.\n\n`),
      {
        text: 'Se a última conta ainda não foi gerada, você vai pagar com o meio de pagamento novo:\n',
      },
      medium('cartão de crédito.\n\n'),
      ...soonInPayments,
    ];
  }
}

abstract class PostPaidConfig extends CardChangeConfig {
  protected override createConfig() {
    return {
      ...super.createConfig(),
      onComponentDidMount: () => this.getAnalytics().tagView('pagamento_nao_realizado'),
    };
  }
}

class PostPaidUpdatePaymentSuccessConfig extends PostPaidConfig {
  protected getSubtitle() {
    return [
      {
        text: 'Sua solicitação foi feita e sua próxima conta já será cobrada no meio de pagamento novo:\n',
      },
      medium('cartão de crédito.\n\n'),
      ...soonInPayments,
    ];
  }
}

class PostPaidUpdatePaymentAlertSuccessConfig extends PostPaidConfig {
  protected getSubtitle() {
    const { currentPaymentMethod = '', billingChargeDate = '' } = this.getParams();
    return [
      { text: 'Sua solicitação foi feita.\n\n' },
      medium('Atenção! '),
      { text: 'Você ainda deverá pagar a conta deste mês com: ' },
      medium(`${currentPaymentMethod}.`),
      { text: '\n\nNo próximo mês, você vai pagar a conta usando o novo meio de pagamento: ' },
      medium('cartão de crédito. '),
      ...(billingChargeDate
        ? [{ text: `Essa cobrança será feita no dia ${billingChargeDate}.\n` }]
        : []),
    ];
  }
}

const configs = {
  PRE_PAID_UPDATE_PAYMENT_SUCCESS: PrePaidUpdatePaymentSuccessConfig,
  POST_PAID_UPDATE_PAYMENT_SUCCESS: PostPaidUpdatePaymentSuccessConfig,
  POST_PAID_UPDATE_PAYMENT_ALERT_SUCCESS: PostPaidUpdatePaymentAlertSuccessConfig,
};
export type EnumChangePaymentToCreditCardOption = keyof typeof configs;

const getChangePaymentToCCConfig = templateConfigs<
  CardChangeParams,
  EnumChangePaymentToCreditCardOption
>(configs);

/** Another card is on file. */
export function ChangePaymentToCreditCardFeedbackScreen({
  route,
  navigation,
}: ScreenProps<'ChangePaymentToCreditCardFeedback'>) {
  const analytics = useAnalytics();
  const { option, childParams = {}, keyValues } = route.params ?? {};
  return (
    <DynamicFeedbackV2
      {...getChangePaymentToCCConfig(option, childParams, navigation, analytics, keyValues)}
    />
  );
}
