import { useAuthentication } from '@/hooks';
import { texts } from '@/ui/texts/texts';

import { StandIn } from '../StandIn';

export function OnboardingScreen() {
  const { setHasAlreadyOnboarding } = useAuthentication();
  return (
    <StandIn
      title={texts.getOnBoardingTitleSlide1Text()}
      actions={{ [texts.getOnBoardingSkipText()]: setHasAlreadyOnboarding }}
    />
  );
}
