/*
 * Fills the shared error page with an apology and one button, and hands every press to `onRetry`.
 * It keeps no state and knows nothing of the cause, so the caller decides what trying again means.
 */
import { ButtonSecondary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';
import { useTheme } from '@/ui/theme/theme';

import { ErrorTemplate } from './ErrorTemplate';

/** In place of an app that could not begin, or not go on. */
export function AppFailed({ onRetry }: { onRetry: () => void }) {
  const { theme } = useTheme();
  return (
    <ErrorTemplate
      picture={images.fetchError}
      size={[220, 300]}
      title={texts.getSomethingWentWrongText()}
      message={texts.getWereSorryText()}
      messageColor={theme.fetchInitialInfoError.subTitleTextColor}
    >
      <ButtonSecondary
        title={texts.getTryAgainText()}
        tagId="btn_tentar_novamente"
        onPress={onRetry}
      />
    </ErrorTemplate>
  );
}
