import { useAuthentication } from '@/core/session/Authentication';
import { ButtonSecondary } from '@/ui/atoms/buttons';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';
import { useTheme } from '@/ui/theme/theme';

import { ErrorTemplate } from './ErrorTemplate';

/** The sign-in or the load of the customer's data has failed. */
export function InitialFetchErrorScreen() {
  const { signInError, contextLogin, signIn, fetchInitialInfo } = useAuthentication();
  const { theme } = useTheme();
  const retry = () =>
    void (signInError ? signIn(null, null, contextLogin || 'varejo') : fetchInitialInfo());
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
        onPress={retry}
      />
    </ErrorTemplate>
  );
}
