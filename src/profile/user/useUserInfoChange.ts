import { useAuthentication } from '@/core/session/Authentication';
import { currentSession } from '@/core/session/tokenRecord';
import type { UserInfo } from '@/core/store/records';
import { useAlertBlockMessages } from '@/shell/useAlertBlockMessages';

/**
 * Goes before a request that changes the customer's data. What it returns writes the change down once
 * the backend has taken it, and hides the alerts with the action that asked for it. The record outlives
 * the screen, so that holds for as long as the same customer is signed in.
 */
export function useUserInfoChange() {
  const { updateUserInfo } = useAuthentication();
  const { updateShouldDisplayByPrimaryAction } = useAlertBlockMessages();
  return () => {
    const session = currentSession();
    return (changes: Partial<UserInfo>, alertAction?: string) => {
      if (session !== currentSession()) return;
      updateUserInfo(changes);
      if (alertAction) updateShouldDisplayByPrimaryAction(false, alertAction);
    };
  };
}
