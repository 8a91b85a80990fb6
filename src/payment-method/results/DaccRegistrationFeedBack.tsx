import { useEffect } from 'react';

import { openBankApps } from '@/core/contact/openApps';
import { useHardwareBack } from '@/core/navigation/back';
import { exitToHome, exitToPayments } from '@/core/navigation/exits';
import { navigateAndClearStack, type ScreenProps } from '@/core/navigation/navigation';
import { switchContract } from '@/core/store/contractActions';
import { isSameGpon } from '@/core/store/contractSlice';
import type { Gpon } from '@/core/store/records';
import { useDispatch, useSelector } from '@/core/store/store';
import { ButtonHyperLinkV2, ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { ContentBlockTemplate } from '@/ui/frames/ContentBlockTemplate';
import { DefaultScreenWrapper } from '@/ui/frames/DefaultScreenWrapper';
import { texts } from '@/ui/texts/texts';

import { findPaymentMean, type PaymentMean } from '../paymentMeans';
import { daccRegistrationFeedbackConfig } from './daccNotices';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    DaccRegistrationFeedBack: { contractId: Gpon; type: string };
  }
}

/** A link brings the bank's answer to a registration for debit. */
export function DaccRegistrationFeedBack({
  navigation,
  route,
}: ScreenProps<'DaccRegistrationFeedBack'>) {
  const { contractId, type } = route.params;
  const dispatch = useDispatch();
  const contract = useSelector(({ contract: { contracts } }) =>
    contracts.length === 1
      ? contracts[0]
      : contracts.find(({ gpon }) => isSameGpon(gpon, contractId)),
  );
  const mean = contract?.paymentMethod?.paymentType ?? contract?.paymentMean;
  const isListed = Object.hasOwn(daccRegistrationFeedbackConfig, type);
  const notice =
    findPaymentMean(mean) && isListed ? daccRegistrationFeedbackConfig[type] : undefined;
  const isKnown = notice !== undefined;
  useEffect(() => {
    if (isKnown) dispatch(switchContract(contractId));
    else exitToPayments(navigation);
  }, [isKnown, contractId, dispatch, navigation]);
  useHardwareBack(() => exitToHome(navigation)); // a link leaves nothing below

  if (!notice) return null;
  return (
    <DefaultScreenWrapper>
      <ContentBlockTemplate
        iconType="error"
        title={notice.title}
        bodyContent={<StyleTextV2 content={notice.subtitle[mean as PaymentMean]} />}
        bottomContent={
          <>
            <ButtonPrimaryV2
              testID="top-button"
              title={notice.topButtonTitle}
              onPress={() => void openBankApps()}
            />
            <ButtonHyperLinkV2
              testID="bottom-button"
              title={notice.hasHelp ? texts.getNeedHelpText() : texts.getGoHomeText()}
              onPress={() =>
                notice.hasHelp
                  ? navigateAndClearStack(navigation, 'AppStack', { screen: 'CallSpecialist' })
                  : exitToHome(navigation)
              }
            />
          </>
        }
      />
    </DefaultScreenWrapper>
  );
}
