import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '@/core/navigation/back';
import { exitToPayments } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import type { Protocol } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { useAnalytics } from '@/hooks';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { StyleTextV2, useTextStyles } from '@/ui/atoms/StyleTextV2';
import { ArrowBack } from '@/ui/bars/ArrowBack';
import { ContentBlockTemplate } from '@/ui/frames/ContentBlockTemplate';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { RatedResult } from '@/ui/results/RatedResult';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

import { getPaymentMethodDescription } from '../paymentMeans';
import { DebitStaysSheet } from './DebitStaysSheet';
import { fillLines } from './fillLines';
import { type FixedResult, type FixedResultRow, fixedResults } from './fixedResults';
import { findOpenBill, noticeOf } from './openBill';
import { OpenBillSheet } from './OpenBillSheet';

type Params = {
  /** The answer to the confirmed change; card results get its protocol alone. */
  response?: { protocol?: Protocol };
  protocol?: Protocol;
  bankName?: string;
  tagFlow?: string;
};
type Props = { navigation: Navigation; route: { name: string; params?: Params } };

/** The screen of all routes in the table of fixed results. */
export function PaymentResult({ navigation, route }: Props) {
  const contract = useSelector((state) => state.contract.contract);
  const { changeScreen } = useAnalytics();
  const debitSheet = useRef<SheetRef>(null);
  const openBill = findOpenBill(contract);
  const row: FixedResultRow = fixedResults[route.name as keyof typeof fixedResults];
  const result =
    typeof row === 'function'
      ? row({ bill: contract?.paymentInfo?.[0], tagFlow: route.params?.tagFlow })
      : row;
  const { overdueNotice, rating } = result;
  const notice =
    overdueNotice && openBill && noticeOf(openBill, openBill.isOverdued, overdueNotice);
  const [isReminded, setIsReminded] = useState(false);
  const [isRated, setIsRated] = useState(!(result.ratesAfterReminder && notice));
  useEffect(() => {
    if (!isReminded) return;
    const timer = setTimeout(() => setIsRated(true), 400);
    return () => clearTimeout(timer);
  }, [isReminded]);
  const exit = () => exitToPayments(navigation);
  const press = ({ onPress }: FixedResult['buttons'][number]) =>
    onPress({
      navigation,
      gpon: contract?.gpon ?? '',
      explainDebit: () => debitSheet.current?.open(),
    });
  useHardwareBack(exit); // nothing lies below a result
  useWhenShown(() => {
    if (result.screenTag) changeScreen(result.screenTag, tagFlows.changePaymentMethod);
  });

  return (
    <>
      <DefaultScreenWrapper
        actionBarTitle={result.heading}
        actionBarLeft={result.hasArrow && <ArrowBack tagId="btn_voltar" onGoBack={exit} />}
      >
        <ContentBlockTemplate
          iconType={result.icon}
          title={result.title}
          bodyContent={<Message {...route.params} result={result} />}
          bottomContent={result.buttons.map((button) => {
            const { title, tagId, isLink } = button;
            const Button = isLink ? ButtonHyperLinkV2 : ButtonPrimaryV2;
            return <Button key={title} title={title} tagId={tagId} onPress={() => press(button)} />;
          })}
        />
      </DefaultScreenWrapper>
      {notice && (
        <OpenBillSheet
          notice={notice}
          tagId="modal_voce_tem_contas_em_aberto"
          onClose={() => setIsReminded(true)}
        />
      )}
      {rating && isRated && <RatedResult flow={rating} />}
      <DebitStaysSheet refRBSheet={debitSheet} />
    </>
  );
}

function Message({ result, response, bankName, ...params }: Params & { result: FixedResult }) {
  const contract = useSelector((state) => state.contract.contract);
  const { defaultSimplon } = useTextStyles();
  const { number, date, time, hour } = response?.protocol ?? params.protocol ?? {};
  const bill = contract?.paymentInfo?.[0];
  const currentMean = getPaymentMethodDescription(contract?.paymentMean);
  const values = {
    oldPaymentMethod: currentMean,
    currentPaymentMethod: currentMean,
    paymentMethod: getPaymentMethodDescription(result.newMean),
    bank: bankName,
    dueMonth: bill?.month?.toLowerCase(),
    dueDate: bill?.formatedDate,
    protocolNumber: number,
    protocolDate: date,
    protocolHour: time || hour,
  };
  const { text } = result;
  return (
    <View style={styles.message}>
      <StyleTextV2 content={typeof text === 'string' ? text : fillLines(text, values)} />
      {result.hasProtocol && (
        <StyleTextV2
          content={fillLines(texts.getConcludedRequestToCCProtocolText(), values)}
          rootStyle={{ ...defaultSimplon, fontSize: 14 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ message: { gap: 14 } });
