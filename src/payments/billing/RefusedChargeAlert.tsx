import { AlertInterrogationTriangle } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';
import { useTheme } from '@/ui/theme/theme';

import { AlertInfoExpandable } from '../AlertInfoExpandable';

const cardTexts = {
  title: texts.getCCUnauthorizedText(),
  message: texts.getPayBillAndChangeCCDataText(),
  buttonTitle: texts.getChangeCardDataText(),
};
const bankTexts = {
  title: texts.getBankUnauthorizedDACCText(),
  message: texts.getPayBillAndChangeDACCDataText(),
  buttonTitle: texts.getChangeAccountDataText(),
};

type Props = {
  isCard: boolean;
  tagId?: string;
  /** Leads to the change of the card or of the account. */
  onPress: () => void;
};

/** The card or the bank has refused an automatic charge for good. */
export function RefusedChargeAlert({ isCard, tagId, onPress }: Props) {
  const { bgColor, textColor } = useTheme().theme.alerts.red;
  return (
    <AlertInfoExpandable
      {...(isCard ? cardTexts : bankTexts)}
      {...{ tagId, onPress }}
      icon={AlertInterrogationTriangle}
      backgroundColor={bgColor}
      tintColor={textColor}
    />
  );
}
