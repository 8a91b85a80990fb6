import { useHardwareBack } from '@/core/navigation/back';
import { exitToProducts } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTheme } from '@/hooks';
import { AlertInfoExpandable } from '@/payments/AlertInfoExpandable';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { KeyValueItemV3 } from '@/ui/atoms/KeyValueItemV3';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { ContentBlockTemplate } from '@/ui/frames/ContentBlockTemplate';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { RoundedWarning } from '@/ui/icons/Icon';
import { getProtocolNavigationParamsToCancelSvaSvod } from '@/ui/results/protocolRows';
import { texts } from '@/ui/texts/texts';

export function SulAmericaCancelSuccess(props: ScreenProps<'SulAmericaCancelSuccess'>) {
  const { remainingLifes, product, protocol, cancelationDate } = props.route.params;
  const leave = () => exitToProducts(props.navigation);
  useHardwareBack(leave);
  const rows = getProtocolNavigationParamsToCancelSvaSvod({
    product: remainingLifes ? `1 vida ${product}` : product,
    number: protocol,
    date: cancelationDate,
  }).keyValues.filter(({ value }) => value);

  return (
    <DefaultScreenWrapper>
      <ContentBlockTemplate
        iconType="check"
        title={
          remainingLifes
            ? texts.getEverythingOkWithSignatureCancelationText()
            : texts.getEverythingOkWithServiceCancelationText()
        }
        bodyContent={
          <>
            <StyleTextV2 content={texts.getServiceWillBeDeactivatedText()} />
            {remainingLifes && <OtherLives />}
            {rows.map(({ keyName, value }) => (
              <KeyValueItemV3 key={keyName} keyName={`${keyName}:`} value={value} />
            ))}
          </>
        }
        bottomContent={
          <ButtonPrimaryV2
            title={texts.getBackToMyProductsText()}
            tagId="btn_voltar_pros_meus_produtos"
            onPress={leave}
          />
        }
      />
    </DefaultScreenWrapper>
  );
}

function OtherLives() {
  const { bgColor, textColor } = useTheme().theme.alerts.orange;
  return (
    <>
      <AlertInfoExpandable
        icon={RoundedWarning}
        title={texts.getYouHaveMoreSignaturesText()}
        message={texts.getGoBackToServiceAreaToCancelMoreSignaturesText()}
        backgroundColor={bgColor}
        tintColor={textColor}
        tagId="alerta_outras_assinaturas_ativas"
      />
      <StyleTextV2
        content={{ text: texts.getRememberToAcessTheAppText(), custom: 'boldSimplon' }}
      />
    </>
  );
}
