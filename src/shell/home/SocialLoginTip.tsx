import { useEffect, useRef } from 'react';

import { configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import { deviceInfo } from '@/core/platform/deviceInfo';
import { useAuthentication } from '@/core/session/Authentication';
import { storage } from '@/core/storage/storage';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { openUnasked } from '@/ui/sheets/openUnasked';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { texts } from '@/ui/texts/texts';

const WAS_SHOWN = 'showIncentiveBs';

/** Told once: one can also sign in with a social account, on Android alone. */
export function SocialLoginTip() {
  const { isSignedIn, userInfo } = useAuthentication();
  const { getConfigAsBoolean } = useRemoteConfig();
  const sheet = useRef<SheetRef>(null);
  const isDue =
    deviceInfo.platform !== 'ios' &&
    isSignedIn &&
    userInfo?.hasSocialId !== true &&
    getConfigAsBoolean(configNames.SOCIAL_LOGIN);
  useEffect(() => {
    if (!isDue) return;
    void storage.getBoolean(WAS_SHOWN).then((wasShown) => {
      if (wasShown) return;
      void storage.setBoolean(WAS_SHOWN, true);
      openUnasked(sheet, 500);
    });
  }, [isDue]);
  return (
    <DefaultDialogOrganism
      refRBSheet={sheet}
      height={300}
      title={texts.getHintIncentiveTitleText()}
      titleFontSize={20}
      subTitle={texts.getDescriptionIncentiveSocialText()}
      subTextFontSize={16}
      outlinedButtonText={texts.getSimpleGoItText()}
      outlinedButtonTagId="modal_incentivo_login_social_btn_ok"
      tagId="modal_incentivo_login_social"
    />
  );
}
