/*
 * Mounts the rating prompt of an outcome only while the remote flag assigned to that outcome reads
 * true. Some outcomes share a flag, so turning one off can silence several: the e-mail, phone and
 * password changes all hang on `USER_FEEDBACK_F10729`. The table is a full `Record`, which makes a
 * flow without a flag a type error.
 */
import { type ConfigName, configNames } from '@/core/config/configNames';
import { useRemoteConfig } from '@/core/config/RemoteConfig';
import type { FeedbackFlow } from '@/core/store/records';

import { UserFeedbackFlow } from './UserFeedbackFlow';

type Props = { flow: FeedbackFlow; category?: string };

/** The remote switch of each rated outcome. */
const switches: Record<FeedbackFlow, ConfigName> = {
  FIXORA_OPEN_OS: configNames.USER_FEEDBACK_F10832,
  FIXORA_GENERIC_SUCCESS: configNames.USER_FEEDBACK_F10687F10689,
  FIXORA_REPAIR_SCHEDULING_OR_RESCHEDULING: configNames.USER_FEEDBACK_F10695F10863,
  FIXORA_REPAIR_WO_SCHEDULING: configNames.USER_FEEDBACK_F10695F10863,
  CHANGE_REG_DATA_EMAIL: configNames.USER_FEEDBACK_F10729,
  CHANGE_REG_DATA_PHONE: configNames.USER_FEEDBACK_F10729,
  CHANGE_REG_DATA_PASSWORD: configNames.USER_FEEDBACK_F10729,
  CHANGE_CREDIT_CARD: configNames.USER_FEEDBACK_F10726,
  CHANGE_DACC_ACCOUNT_W_AUTH: configNames.USER_FEEDBACK_F10725,
  CHANGE_DACC_ACCOUNT_WO_AUTH: configNames.USER_FEEDBACK_F10725,
  CHANGE_PAY_METHOD_GENERIC: configNames.USER_FEEDBACK_F11811,
  CHANGE_PAY_METHOD_DACC_W_AUTH: configNames.USER_FEEDBACK_F11811,
  ADDITIONAL_BILLET: configNames.USER_FEEDBACK_F10722F10914,
};

/** The rating prompt of an outcome, while its switch is on. */
export function RatedResult({ flow, category }: Props) {
  // While the flag is off the result is `false`, which React draws as nothing; the prompt is not
  // mounted, so its hooks do not run.
  const isOn = useRemoteConfig().getConfigAsBoolean(switches[flow]);
  return isOn && <UserFeedbackFlow flow={flow} flowTagCategory={category} />;
}
