/*
 * Tables that say where the diagnosis goes once a backend step has answered. Each `PolledWait`
 * names its step and timer, maps answer codes to outcomes under `on` and keeps an `otherwise` for
 * the rest; `usePolledWait` runs them for the waiting screens. An outcome gets the navigation, the
 * answer and whatever the screen passed as `extra`, and mostly moves to another screen. In all of
 * these waits a generic error has the same outcome as `otherwise`.
 */
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { setRepairGpon } from '@/core/store/scheduleSlotsSlice';
import { store } from '@/core/store/store';
import { GETSLOTS_OPTIONS } from '@/repairs/visit';

import { exitToUnsolved } from '../diagnosisExits';
import { status, type StepName } from '../fixoraStatus';
import { goToStep } from '../steps/steps';
import type { Outcome, PolledWait } from '../usePolledWait';

export type OpenOrder = {
  /** A repair has been asked for already. */
  hasOpenOs?: boolean;
  /** The diagnosis is about the streaming product. */
  hasVantel?: boolean;
};

/** With no outage to blame, an open order ends the diagnosis; else it begins. */
function verifyOpenOs({
  navigation,
  hasOpenOs,
  hasVantel,
}: OpenOrder & { navigation: Navigation }) {
  // A missing flag counts as no open order. With `hasOpenOs` true and `hasVantel` missing, the
  // plain `OpenOrderFbScreen` is chosen.
  if (!hasOpenOs) return goToStep(navigation, 'SuccessBlockSearch');
  navigateAndClearStack(navigation, hasVantel ? 'VantelOpenOrderFbScreen' : 'OpenOrderFbScreen');
}

/**
 * Only the two outage codes stop the customer here. Success, a generic error and the fallback go
 * through `verifyOpenOs`, so a failed check does not block the diagnosis.
 */
export const preDiagnosis: PolledWait<OpenOrder> = {
  step: status.checkRegionFail,
  timer: 'regionFail',
  polls: 2,
  on: {
    SUCCESS: verifyOpenOs,
    GENERIC_ERROR: verifyOpenOs,
    REGION_FAIL: ({ navigation }) => navigateAndClearStack(navigation, 'MassiveFailureFbScreen'),
    // A service being down need not end the diagnosis. The screen gets a function bound to this
    // context, with which it can go on to the open-order check as if no outage had been found.
    GPOOKLA: (context) =>
      navigateAndClearStack(context.navigation, 'ServiceUnavailableFbScreen', {
        vt_channels: context.answer.vt_channels ?? [],
        verifyOpenOs: () => verifyOpenOs(context),
      }),
  },
  otherwise: verifyOpenOs,
};

const optimiseSignal: Outcome = ({ navigation }) => goToStep(navigation, 'SignalOptimization');
const giveUp: Outcome = ({ navigation }) => exitToUnsolved(navigation);

/**
 * The repair detail goes into the store before either navigation, so the screen that opens can
 * already read it. An answer without detail stores null, which replaces what an earlier diagnosis
 * left there.
 */
const checkEligibilityForAutomaticRepair: Outcome = ({ navigation, answer }) => {
  store.dispatch(setRepairGpon(answer.vt_detail ?? null));
  if (answer.eligibleForRepair) return navigateAndClearStack(navigation, 'RepairConfirmationStep');
  navigateAndClearStack(navigation, 'SchedulingRepairNoElegibleFbScreen', {
    context: { customerOption: GETSLOTS_OPTIONS.scheduling },
  });
};

/**
 * The line check sorts faults by remedy. With no known fault the signal is optimised, `NOK` and
 * `GPONESPECIALIST` end as unsolved, `GPON9` asks for a reboot by hand, and the last two codes
 * lead to a repair visit if the answer allows it.
 */
export const verifyNetwork: PolledWait = {
  step: status.checkNetwork,
  timer: 'networkDiagnostic',
  polls: 2,
  on: {
    SUCCESS: optimiseSignal,
    GENERIC_ERROR: optimiseSignal,
    NOK: giveUp,
    GPONESPECIALIST: giveUp,
    GPON9: ({ navigation }) =>
      navigateAndClearStack(navigation, 'FixoraImageStep', {
        type: 'manualReboot',
        isOnRepairFlow: true,
      }),
    GPON9REINCIDENT: checkEligibilityForAutomaticRepair,
    GPON16OR1: checkEligibilityForAutomaticRepair,
  },
  otherwise: optimiseSignal,
};

/**
 * The wait can't open a sheet itself, so the screen that runs it must supply `askIfSolved` through
 * `extra`.
 */
export type Remedy = PolledWait<{ askIfSolved: () => void }>;

/** Only the customer can say whether a remedy has helped. One that fails leads on to the next. */
const remedy = (step: StepName, timer: Remedy['timer'], next: Outcome): Remedy => ({
  step,
  timer,
  polls: 2,
  on: { SUCCESS: ({ askIfSolved }) => askIfSolved(), GENERIC_ERROR: next, NOK: next },
  otherwise: next,
});

/**
 * Failure leads to `rebootModem`. The screen's `onNotYet` names the same step, so both have to be
 * changed together.
 */
export const signalOptimization = remedy(
  status.signalOptimization,
  'signalOptm',
  ({ navigation }) => goToStep(navigation, 'rebootModem'),
);

/**
 * When the automatic reboot fails, the customer is asked to do it by hand.
 */
export const autoReboot = remedy(status.autoReboot, 'autoReboot', ({ navigation }) =>
  goToStep(navigation, 'manualRebootModem'),
);
