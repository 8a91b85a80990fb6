import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import { CHANGE_USER_PASSWORD, logDefault } from '@/core/analytics/tracking';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Navigation } from '@/core/navigation/navigation';
import { useDeepLink } from '@/core/navigation/useDeepLink';
import { openBrowser } from '@/core/platform/browser';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { getPasswordChangeProtocol, getPasswordChangeToken } from './userInfoServices';

const report = (success: boolean) =>
  void logDefault({ action: CHANGE_USER_PASSWORD, success }).catch(() => {});

function reportFailure(failure: unknown): never {
  report(false);
  throw failure;
}

async function fetchToken() {
  const token = (await getPasswordChangeToken())?.token;
  if (!token) throw new Error('The password page cannot be opened without a token');
  return token;
}

async function visitPage(token: string) {
  await openBrowser(ENV_CONSTANTS.URL.CHANGE_PASSWORD + token).catch(reportFailure);
  // The browser slides away, and the link that has closed it may still be on its way.
  await new Promise((resolve) => setTimeout(resolve, 500));
}

async function fetchProtocol() {
  const protocol = await getPasswordChangeProtocol();
  report(true);
  return protocol;
}

/**
 * The password is changed on a page of the company, which ends with a link to the app. Anybody can
 * send such a link: only the backend's protocol says that the password was changed.
 */
export function usePasswordChange(navigation: Pick<Navigation, 'navigate'>) {
  const { tagClick } = useAnalytics();
  const tokenStep = useRetryableRequest(
    () => {
      tagClick('btn_alterar_senha');
      return fetchToken().catch(reportFailure);
    },
    { onAnswer: visitPage },
  );
  const protocolStep = useRetryableRequest(fetchProtocol, {
    onAnswer: (protocol) =>
      navigation.navigate('UserProfileStack', {
        screen: 'ChangeUserInfoFeedback',
        params: { type: 'SUCCESS_CHANGE_PASSWORD', ...getProtocolNavigationParams(protocol) },
      }),
  });

  const { currentDeepLink } = useDeepLink('changePassword');
  const onReturn = useEffectEvent(() => void protocolStep.run());
  useEffect(() => {
    if (currentDeepLink) onReturn();
  }, [currentDeepLink]);

  return { tokenStep, protocolStep };
}
