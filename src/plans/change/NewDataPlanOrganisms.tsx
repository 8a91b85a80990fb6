import { View } from 'react-native';

import { useTextScale } from '@/core/platform/textScale';
import type { PlanOffer } from '@/core/store/records';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { getProductIcon } from '@/ui/icons/getProductIcon';
import { texts } from '@/ui/texts/texts';
import { themed } from '@/ui/theme/theme';

import { OfferDetailsLink } from './OfferDetailsLink';
import { monthlyText } from './offerTexts';
import type { OfferPaymentInfo } from './planChangeParams';
import { PlanNotice } from './PlanNotice';
import { SectionTitle } from './SectionTitle';

type Order = { offer: PlanOffer; paymentInfo?: OfferPaymentInfo };

/** A text whose values are all known; else nothing. */
const whole = <Values extends object>(text: (values: Values) => string, values: Values) =>
  Object.values(values).every(Boolean) ? text(values) : undefined;

function paymentLines({ paymentMean, cardDetails, daccDetails }: OfferPaymentInfo) {
  if (paymentMean === 'billet') return [texts.getBankBilletText()];
  if (paymentMean === 'creditcard') {
    const card = { number: cardDetails?.lastCCNumbers, flag: cardDetails?.cardFlag };
    return [texts.getCreditcardText(), whole(texts.getCreditCardNumberFlagText, card)];
  }
  const { bankCode, bankName: bank, agency, account } = daccDetails ?? {};
  return [
    texts.getDaccText(),
    whole(texts.getBankInfoText, { bankCode, bank }),
    whole(texts.getAgencyText, { agency }),
    whole(texts.getAccountText, { account }),
  ];
}

function shortPaymentLines({ paymentMean, cardDetails, daccDetails }: OfferPaymentInfo) {
  if (paymentMean === 'billet') return [texts.getBilletText()];
  if (paymentMean === 'creditcard') {
    const card = { cardFlag: cardDetails?.cardFlag, lastCCNumbers: cardDetails?.lastCCNumbers };
    return [texts.getCreditcardText(), whole(texts.getConfirmPlanCreditCardDataText, card)];
  }
  const { bankName, agency, account } = daccDetails ?? {};
  const bank = whole(texts.getConfirmPlanDACCDataText, { bankName, agency, account });
  return [texts.getDaccText(), bank];
}

/** The chosen plan of a customer who pays in advance. */
export function NewDataPlanInfoOrganism(
  props: Order & { alertText?: string; onPressDetails?: (linkText: string) => void },
) {
  const { offer, alertText, onPressDetails } = props;
  const styles = useStyles();
  return (
    <>
      <SectionTitle title={texts.getYourNewDataPlanText().toUpperCase()} />
      <View style={styles.box}>
        {getProductIcon('fibra')}
        <View style={styles.boxTexts}>
          <SubtitleText textContent={offer.name} />
          <MessageText textContent={monthlyText(offer.showcasePrice)} />
        </View>
      </View>
      {onPressDetails && <OfferDetailsLink onPress={onPressDetails} />}
      {alertText !== undefined && <PlanNotice content={alertText} />}
    </>
  );
}

/** What such a customer will pay, and how. */
export function NewDataPlanPaymentInfoOrganism({ offer, paymentInfo }: Order) {
  return (
    <>
      <MessageText textContent={texts.getCheckNewPlanPaymentValueAndInfoText()} />
      <Row label={offer.name} lines={[monthlyText(offer.showcasePrice)]} />
      <Row label={texts.getTotalText()} lines={[monthlyText(offer.totalPrice)]} />
      <Row label={texts.getPaymentText()} lines={paymentLinesOf(paymentInfo, paymentLines)} />
    </>
  );
}

/** Plan, price and payment of a customer who pays afterwards. */
export function NewDataPlanInfoOrganismV2({ offer, paymentInfo }: Order) {
  const styles = useStyles();
  return (
    <>
      <TitleText
        textContent={texts.getConfirmYourNewZeltoFibraPlanText()}
        fontSize={24}
        style={styles.title}
      />
      <Row label={texts.getPlanText()} lines={[offer.name]} />
      <Row label={texts.getProductDetailPriceText()} lines={[monthlyText(offer.showcasePrice)]} />
      <Row label={texts.getPaymentText()} lines={paymentLinesOf(paymentInfo, shortPaymentLines)} />
      <PlanNotice content={texts.getYourNewPlanPriceWillChangeOnNextBillText()} />
    </>
  );
}

const paymentLinesOf = (paymentInfo: OfferPaymentInfo | undefined, linesOf: typeof paymentLines) =>
  paymentInfo?.paymentMean ? linesOf(paymentInfo) : [];

/** Left out when it has nothing to say. */
function Row({ label, lines }: { label?: string; lines: (string | undefined)[] }) {
  const styles = useStyles();
  const flexBasis = 120 * useTextScale(); // with less room the values go under their label
  const known = lines.filter(Boolean);
  if (known.length === 0) return null;
  return (
    <>
      <View style={styles.row}>
        <SubtitleText textContent={label} fontSize={16} lineHeight={24} style={styles.shrink} />
        <View style={[styles.values, { flexBasis }]}>
          {known.map((line) => (
            <MessageText key={line} textContent={line} textAlign="right" />
          ))}
        </View>
      </View>
      <Separator />
    </>
  );
}

const useStyles = themed(({ updown }) => ({
  title: { marginVertical: 16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: updown.offerCardBorderColor,
  },
  boxTexts: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, paddingVertical: 16 },
  shrink: { flexShrink: 1 },
  values: { flexGrow: 1, flexShrink: 1 },
}));
