import { useLayoutEffect, useState } from 'react';

import { openDeviceDialer } from '@/core/contact/callCompany';
import { formattedDateActual } from '@/core/format/date';
import { onBack } from '@/core/navigation/back';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';

import { IdentityPage } from '../page/IdentityPage';
import { Paragraph } from '../page/pageTexts';
import { RepairTimelineOrganismV2 } from './RepairTimelineOrganismV2';
import { timelineData } from './timelineData';
import { useLeave } from './useLeave';
import { Verdict } from './Verdict';

/** Also while the screen is covered: nothing leads back into a submission that has ended. */
const useNoWayBack = () => useLayoutEffect(() => onBack(() => true), []);

export function ConfirmIdentitySuccess() {
  const onNavigationRoute = useLeave();
  const [sentAt] = useState(() => formattedDateActual());
  useNoWayBack();
  return (
    <IdentityPage
      hasArrow={false}
      foot={<ButtonPrimary title={texts.getOkIUnderstandText()} onPress={onNavigationRoute} />}
    >
      <Verdict kind="success" title={texts.getConfirmIdentitySuccessTitleText()} />
      <RepairTimelineOrganismV2 timelineData={timelineData(sentAt)} />
    </IdentityPage>
  );
}

export function ConfirmIdentityError() {
  const onNavigationRoute = useLeave();
  useNoWayBack();
  return (
    <IdentityPage
      header={texts.getConfirmIdentityErrorTitleHeaderText()}
      hasArrow={false}
      foot={
        <>
          <ButtonPrimary
            title={texts.getConfirmIdentityErrorButtonPrimaryText()}
            tagId="btn_vou_tentar_mais_tarde"
            onPress={onNavigationRoute}
          />
          <ButtonHyperLink
            title={texts.getCallZeltoMessageText()}
            tagId="falar_com_a_zelto"
            onPress={openDeviceDialer}
          />
        </>
      }
    >
      <Verdict kind="error" title={texts.getConfirmIdentityErrorTitleText()} />
      <Paragraph>{texts.getConfirmIdentityErrorDescriptionText()}</Paragraph>
    </IdentityPage>
  );
}
