import { openDeviceDialer } from '@/core/contact/callCompany';
import { Page } from '@/ui/frames/Page';
import { DynamicFeedBackOrganismV2 } from '@/ui/results/DynamicFeedBackOrganismV2';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

type Props = {
  /** In a row. From the second on the customer can also call. */
  failures: number;
  onRetry: () => void;
};

/** In place of the payments when they could not be had. */
export function NetworkErrorFallbackOrganism({ failures, onRetry }: Props) {
  const isRepeated = failures > 1;
  return (
    <Page>
      <DynamicFeedBackOrganismV2
        image={images.insucesso}
        title={texts.getOccurredAnErrorText()}
        extraMessage={
          isRepeated
            ? texts.getRepeatedErrorTechinalIssuesText()
            : texts.getErrorTechinalIssuesText()
        }
        topButtonTitle={texts.getTryAgainText()}
        onPressTopButton={onRetry}
        bottomButtonTitle={texts.getCallZeltoText()}
        onPressBottomButton={isRepeated ? () => void openDeviceDialer() : undefined}
      />
    </Page>
  );
}
