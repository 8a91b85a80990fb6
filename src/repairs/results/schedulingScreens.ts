import { openDeviceDialer } from '@/core/contact/callCompany';
import { resultScreenByRoute, resultScreenByType } from '@/ui/results/resultScreen';
import { images } from '@/ui/theme/images';

import { GETSLOTS_OPTIONS } from '../visit';
import {
  config,
  type Context,
  type Result,
  type SchedulingResultParams,
} from './schedulingResults';

const contextOfScope = ({ params: { context } }: Context) =>
  context?.scope === 'fixora' || context?.scope === 'changeAddress' ? context.scope : 'repair';

/** The results that have routes of their own. Some tell the company and the analytics more than their type does. */
const routes: Record<string, Result> = {
  SuccessRepairScheduleFbScreen(context) {
    const row = config.SUCCESS_REPAIR_SCHEDULE(context);
    return {
      ...row,
      onPressTopButtonTagId: 'btn_ir_tela_inicial',
      onMountAction() {
        context.analytics.changeScreen(
          'visita_tecnica_confirmada_sucesso',
          'agendar_visita_tecnica',
        );
        row.onMountAction();
      },
    };
  },
  SchedulingSuccessNoMotiveFbScreen: config.SUCCESS_REPAIR_MOTIVE,
  CancelScheduleSuccessFbScreen: config.CANCEL_SCHEDULE_SUCCESS,
  SchedulingFailedRepairSpecialistFbScreen: config.FAILED_REPAIR_SPECIALIST,
  SchedulingFaleidRepairTryAgainFbScreen: config.FAILED_REPAIR_TRY_AGAIN,
  SchedulingNoAdultsFbScreen: (context) =>
    config.REPAIR_NO_ADULTS(context, contextOfScope(context)),
  SchedulingRepairNoElegibleFbScreen: (context) => ({
    ...config.REPAIR_NO_ELEGIBLE(context),
    onPressTopButtonTagId: 'btn_agendar_visita',
    exitTagId: 'btn_sair',
  }),
  SchedulingSlotsEmptyListFbScreen(context) {
    const { scope, customerOption } = context.params.context ?? {};
    const isNewAddress =
      scope === 'changeAddress' && customerOption === GETSLOTS_OPTIONS.scheduling;
    return {
      ...config.REPAIR_EMPTY_LIST(context, contextOfScope(context)),
      image: images.insucesso,
      chatNoticeCall() {
        void openDeviceDialer();
        context.analytics.tagClick('modal_algo_deu_errado_btn_ligar_zelto');
      },
      ...(isNewAddress && { onPressTopButtonTagId: 'btn_ligar_pra_zelto', exitTagId: 'btn_sair' }),
    };
  },
  SchedulingErrorMaxAttemptsFbScreen: config.ERROR_MAX_ATTEMPTS,
  SchedulingScopeFailFbScreen: config.SCHEDULE_SCOPE_FAIL,
};

export const SchedulingResultScreen = resultScreenByRoute(routes);
export const SchedulingFeedbackScreen = resultScreenByType<SchedulingResultParams>(config);
