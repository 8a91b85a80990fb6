import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useViewTag } from '@/core/analytics/useViewTag';
import { exitToPayments } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { StyleTextV2, useTextStyles } from '@/ui/atoms/StyleTextV2';
import { Icon, RoundedDiscount, RoundedInfo } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { getPaymentMethodDescription, PaymentMean } from '../paymentMeans';

const pay = (mean: PaymentMean) =>
  texts.getDontLoseYourDiscountText({ payMethod: getPaymentMethodDescription(mean) });

/** What each mean has to do with the discount, by how the customer pays now. */
const discounts = {
  creditcard: pay(PaymentMean.DACC),
  dacc: pay(PaymentMean.CREDIT_CARD),
  billet: texts.getChangeFromBilletText(),
};

type Props = { paymentMean?: PaymentMean; isDelinquent: boolean };

/** The note under the means: the discount, or the bill that has to be paid first. */
export function PaymentMethodNote({ paymentMean, isDelinquent }: Props) {
  const tagView = useViewTag(
    paymentMean === PaymentMean.BILLET ? 'alerta_ganhe_desconto' : 'alerta_nao_perca_desconto',
  );
  const { colors, changePaymentMethodAlert } = useTheme().theme;
  const { defaultSimplon } = useTextStyles();
  const navigation = useNavigation<Navigation>();
  const look = isDelinquent
    ? { backgroundColor: colors.blue_light_bg, textColor: colors.blue_dark, Sign: RoundedInfo }
    : { ...changePaymentMethodAlert, Sign: RoundedDiscount };
  const color = look.textColor;
  const content = isDelinquent
    ? texts.getPostPaidUngraceCustomerChangePaymentMethodDescriptionText()
    : paymentMean && discounts[paymentMean];

  return (
    <AlertSimple
      backgroundColor={content && look.backgroundColor}
      icon={content && <look.Sign style={{ color }} />}
      onLayout={tagView}
    >
      <StyleTextV2 content={content} rootStyle={{ ...defaultSimplon, color }} />
      {isDelinquent && (
        <View style={styles.link}>
          <LinkWithIconV2
            title={texts.getSecondPayBillText()}
            tagId="btn_pagar_conta"
            tintColor={color}
            rightIcon={<Icon name="arrow-forward" width={20} />}
            onPress={() => exitToPayments(navigation)}
          />
        </View>
      )}
    </AlertSimple>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'flex-end', marginTop: 16 } });
