import type { FeedbackTable } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';

import type { PlanChangeFeedbackType } from '../change/planChangeParams';
import * as tags from './planResultTags';
import {
  alreadyAsked,
  blocked,
  type PlanChangeHandlerArgs,
  mustBeUpToDate,
  noPlans,
  offerAddonsOr,
  otherOrderOpen,
  payFirst,
  paymentNotSeen,
  payToKeep,
  postPaidSuccess,
  retained,
  retentionSubtitle,
  success,
  toInitialScreen,
} from './resultKinds';

const slowerSoon = texts.getYourNewPlanCountsOnNextBillDowngradeWithoutDateText();
const rulesByMail = texts.getWeGonnaSendYouAnEmailWithOfferRules2Text();

const downgradeUnpaid = payToKeep(
  texts.getAlreadyChangedThePlanDowngradeText(),
  texts.getNowYouNeedToPayText(),
  tags.getDownSellingNoComplianceScreenName,
);
const sidegradeUnpaid = payToKeep(
  texts.getAlreadyChangedThePlanSidegradeText(),
  texts.getNowYouNeedToPaySidegradeText(),
  tags.getSideSellingNoComplianceScreenName,
);

const upgradeBlocked = blocked(
  texts.getToUpgradeYouNeedToPayText(),
  texts.getAsSoonAsYouPayUpgradeText(),
);
const downgradeBlocked = blocked(
  texts.getToDowngradeYouNeedToPayText(),
  texts.getAsSoonAsYouPayDowngradeText(),
);
const sidegradeBlocked = blocked(
  texts.getToChangeYourPlanYouNeedToPayText(),
  texts.getAsSoonAsYouPaySidegradeText(),
);

/** Every way in which a change of plan ends. */
export const config: Record<PlanChangeFeedbackType, FeedbackTable<PlanChangeHandlerArgs>[string]> =
  {
    PLAN_CHANGE_ERROR: noPlans,

    REQUEST_ON_GOING: alreadyAsked,
    REQUEST_ADDRESS_CHANGE_ACTIVE: otherOrderOpen(
      texts.getCauseYouHaveAnAddressChangeOpenText(),
      tags.getAddressChangeOpen,
    ),
    REQUEST_PAYMENT_CHANGE_ACTIVE: otherOrderOpen(
      texts.getCauseYouHaveAPaymentMethodChangeRequestText(),
      tags.getPaymentMethodChangeRequest,
    ),

    REQUEST_UPGRADE_SUCCESS: {
      ...success(texts.getYourNewPlanCountsOnNextBillUpgradeText()),
      onPressTopButton: offerAddonsOr(toInitialScreen, { isTagged: true }),
    },
    REQUEST_DOWNGRADE_SUCCESS: ({ params: { dueDate: date } }) =>
      success(
        date ? texts.getYourNewPlanCountsOnNextBillDowngradeWithDateText({ date }) : slowerSoon,
      ),
    REQUEST_SIDEGRADE_SUCCESS: success(
      texts.getYourNewPlanCountsOnNextBillSidegradeWithoutDateText(),
    ),
    RETENTION_SUCCESS: retained,

    REQUEST_UPGRADE_POSTPAID_SUCCESS: postPaidSuccess(
      texts.getYourSpeedWillIncreaseInUpTo24HoursText(),
      texts.getWeGonnaSendYouAnEmailWithOfferRulesText(),
    ),
    REQUEST_DOWNGRADE_POSTPAID_SUCCESS: postPaidSuccess(slowerSoon, rulesByMail),
    REQUEST_SIDEGRADE_POSTPAID_SUCCESS: postPaidSuccess(retentionSubtitle(), rulesByMail),
    RETENTION_SUCCESS_POSTPAID: postPaidSuccess(slowerSoon),

    REQUEST_UPGRADE_NO_COMPLIANCE: payToKeep(
      texts.getAlreadyChangedThePlanUpgradeText(),
      texts.getNowYouNeedToPayText(),
      tags.getNoComplianceScreenName,
    ),
    REQUEST_DOWNGRADE_NO_COMPLIANCE: downgradeUnpaid,
    REQUEST_SIDEGRADE_NO_COMPLIANCE: sidegradeUnpaid,
    REQUEST_UPGRADE_POSTPAID_NO_COMPLIANCE: mustBeUpToDate,
    REQUEST_DOWNGRADE_POSTPAID_NO_COMPLIANCE: downgradeUnpaid,
    REQUEST_SIDEGRADE_POSTPAID_NO_COMPLIANCE: { ...sidegradeUnpaid, onMountAction: undefined },

    REQUEST_UPGRADE_BLOCKED: upgradeBlocked,
    REQUEST_DOWNGRADE_BLOCKED: downgradeBlocked,
    REQUEST_SIDEGRADE_BLOCKED: sidegradeBlocked,
    REQUEST_UPGRADE_POSTPAID_BLOCKED: upgradeBlocked,
    REQUEST_DOWNGRADE_POSTPAID_BLOCKED: downgradeBlocked,
    REQUEST_SIDEGRADE_POSTPAID_BLOCKED: sidegradeBlocked,

    BILLET_NO_COMPLIANCE: payFirst('BILLET_PAID'),
    BILLET_NO_COMPLIANCE_UPGRADE: payFirst('BILLET_PAID_UPGRADE'),
    BILLET_NO_COMPLIANCE_DOWNGRADE: payFirst('BILLET_PAID_DOWNGRADE'),
    BILLET_PAID: paymentNotSeen,
    BILLET_PAID_UPGRADE: paymentNotSeen,
    BILLET_PAID_DOWNGRADE: paymentNotSeen,
  };
