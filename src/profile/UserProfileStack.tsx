import { type Inside, type ScreenTable, stackOf } from '@/core/navigation/navigation';
import type { KeyValueRow } from '@/ui/results/feedbackConfig';

import { ChangeUserInfoFeedbackScreen, type ChangeUserInfoResult } from './changes/ChangeUserInfoFeedbackScreen';
import { UpdatePhoneScreen } from './changes/UpdatePhoneScreen';
import { UpdateUserEmailScreen } from './changes/UpdateUserEmailScreen';
import { ValidationEmailTokenScreen } from './changes/ValidationEmailTokenScreen';
import { UserProfileScreen } from './user/UserProfileScreen';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    UserProfileStack: Inside;
    ChangeEmailStack: Inside;
    ChangePhoneStack: Inside;
    ValidationEmailToken: { newEmail: string };
    ChangeUserInfoFeedback: { type: ChangeUserInfoResult; keyValues?: KeyValueRow[] };
  }
}

/** Each change ends in its own stack. No swipe back: below lies a form that has been sent. */
const result: ScreenTable = { ChangeUserInfoFeedback: [ChangeUserInfoFeedbackScreen, { gestureEnabled: false }] };

export const UserProfileStack = stackOf({
  UserProfile: UserProfileScreen,
  ChangeEmailStack: stackOf({ UpdateUserEmail: UpdateUserEmailScreen, ValidationEmailToken: ValidationEmailTokenScreen, ...result }),
  ChangePhoneStack: stackOf({ ChangePhone: UpdatePhoneScreen, ...result }),
  ...result,
});
