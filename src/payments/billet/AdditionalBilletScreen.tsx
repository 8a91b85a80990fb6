import { StyleSheet, View } from 'react-native';

import { genericClick, genericScreenName } from '@/core/analytics/events';
import { bySegment } from '@/core/analytics/tagTable';
import { exitToPayments } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAuthentication, useChangePaymentMethod } from '@/hooks';
import { tagChangeDacc, tagContinueDaccChange } from '@/payment-method/bankDebitTags';
import { PaymentDataChangeDialogs } from '@/payment-method/PaymentDataChangeDialogs';
import { usePaymentDataChange } from '@/payment-method/usePaymentDataChange';
import { AlertInfoPaymentMethod } from '@/ui/atoms/AlertInfoPaymentMethod';
import { MessageLinkWithIconOrganism } from '@/ui/atoms/MessageLinkWithIconOrganism';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText } from '@/ui/atoms/texts';
import { KeyValueItem } from '@/ui/results/KeyValueItem';
import { ResultScreen } from '@/ui/results/resultScreen';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { textsFor } from './additionalBilletTexts';
import { BilletSentNote } from './BilletSentNote';
import { type CodeReport, PixBarcodeListItem } from './PixBarcodeListItem';

/** Seen and pressed here as elsewhere, but not counted. */
const uncounted: CodeReport[] = [
  'alerta_codigo_pix_copiado',
  'alerta_codigo_de_barras_copiado',
  'alerta_erro_copiar_codigo_de_barras',
];

/** The billet for a bill whose automatic charge failed, and what keeps the next charge from failing. */
export function AdditionalBilletScreen(props: ScreenProps<'AdditionalBilletScreen'>) {
  const { type, isAbove, extraObject, keyValues } = props.route.params;
  const isCard = type === 'creditcard';
  const isCompany = useAuthentication().userInfo?.isCompany;
  const words = textsFor(type, isAbove);
  const dataChange = usePaymentDataChange();
  const methodChange = useChangePaymentMethod({ paymentMean: type });

  const category = bySegment(`app_ptv_gerar_boleto_${isCard ? 'cc' : 'dacc'}_sucesso`)(isCompany);
  const report = (id: string, label = 'clicou', place = category) =>
    genericClick('ev_ptv_geracao_boleto', id, place, label);
  function reportScreen() {
    genericScreenName(category);
    if (!words) return;
    const payment = isCard ? 'cartao_de_credito' : 'debito_automatico';
    report(
      `alerta_${isAbove ? 'data_ajustada_' : ''}${payment}`,
      'visualizou',
      bySegment(`app_ptv_gerar_boleto_${payment}_sucesso`)(isCompany),
    );
  }

  const fixText = isCard ? texts.getFixCreditCardDataText() : texts.getFixBankDataText();
  const changeText = texts.getChangePaymentFormText();
  function fixPaymentData() {
    report(`btn_${fixText}`);
    if (isCard) return dataChange.changeCardData();
    tagChangeDacc(isCompany);
    dataChange.changeDaccInfo();
  }

  return (
    <>
      <ResultScreen
        {...props}
        row={{
          image: images.sucesso,
          title: words?.pageTitle,
          onMountAction: reportScreen,
          isFinal: true,
          onLeaveButtonClick({ navigation }) {
            report(`btn_${texts.getQuitText()}`);
            exitToPayments(navigation);
          },
          rating: words && { flow: 'ADDITIONAL_BILLET', category },
          middleContent: () => (
            <PixBarcodeListItem
              pix={extraObject.pix}
              barCode={extraObject.barcode}
              report={(id) => {
                if (!uncounted.includes(id))
                  report(id, id.startsWith('btn_') ? 'clicou' : 'visualizou');
              }}
            />
          ),
          keyValues: [], // here they stand on one line each
          belowKeyValuesContent: () => (
            <>
              {keyValues.map((row) => (
                <KeyValueItem key={row.keyName} {...row} />
              ))}
              <View style={styles.note}>
                <BilletSentNote onPressMyProfile={() => report('btn_meu_perfil')} />
              </View>
              {words && (
                <AlertInfoPaymentMethod>
                  {[{ text: words.titleAlert, bold: true }, words.rememberAlert]}
                </AlertInfoPaymentMethod>
              )}
              <Separator style={styles.line} />
              <MessageLinkWithIconOrganism
                title={words && texts.getTroublePaymentTitleText()}
                titleSize={22}
                message={words?.message}
                firstOptionText={fixText}
                firstOptionOnPress={fixPaymentData}
                secondOptionText={changeText}
                secondOptionOnPress={() => {
                  report(`btn_${changeText}`);
                  void methodChange.fetchOpenChangeOrder();
                }}
              />
              <MessageText textContent={words?.rememberText} />
            </>
          ),
        }}
      />
      <LoadingOverlay isVisible={methodChange.fetchChangePaymentMethodLoading} />
      <PaymentDataChangeDialogs
        {...dataChange}
        banksErrorTagId="modal_ops_algo_deu_errado"
        alreadyAskedDialog={{
          tagId: undefined,
          outlinedButtonText: texts.getContinueText(),
          outlinedButtonTagId: undefined,
          onPressOutlined: () => tagContinueDaccChange(isCompany),
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginVertical: 24 },
  line: { marginVertical: 24 },
});
