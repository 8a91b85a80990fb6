/*
 * Tells the customer that fibre is available and offers to go on now or later. Going on leads to
 * the age warning, while the link returns home. The screen makes no request and keeps no state of
 * its own.
 */
import { reflow } from '@/core/format/text';
import { exitToHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTheme } from '@/hooks';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { ButtonHyperLink, ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText } from '@/ui/atoms/texts';
import { Icon } from '@/ui/icons/Icon';
import { texts } from '@/ui/texts/texts';

import { StepTemplate } from '../steps/StepTemplate';

/** The new address can have fibre: what comes next, and that it should be gone through to the end. */
export function ChangeAddressAvailableScreen({
  navigation,
  route,
}: ScreenProps<'ChangeAddressAvailable'>) {
  const { colors } = useTheme().theme;
  // The route's parameters must go on whole: the age warning reads `customerOption` and
  // `protocolNumber` from them and spreads the rest into its request for periods. Choosing to
  // continue later just leaves; this screen stores nothing to resume from.
  return (
    <StepTemplate
      title={reflow(texts.getThereIsAvailableFiberInThisAdressText())}
      buttons={
        <>
          <ButtonPrimary
            title={texts.getContinueText()}
            onPress={() => navigation.navigate('ChangeAddressAgeWarning', route.params)}
          />
          <ButtonHyperLink
            title={texts.getContinueAfterText()}
            onPress={() => exitToHome(navigation)}
          />
        </>
      }
    >
      <MessageText textContent={reflow(texts.getThereIsAvailableFiberNextStepText())} />
      <AlertSimple
        backgroundColor={colors.orange_peach_dark}
        icon={<Icon name="info" width={21} />}
      >
        <MessageText
          textContent={reflow(texts.getThereIsAvailableFiberWarningText())}
          color={colors.orange_dark}
        />
      </AlertSimple>
    </StepTemplate>
  );
}
