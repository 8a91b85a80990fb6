/*
 * Adapts the general result types to the routes on which a diagnosis ends. Each entry either
 * reuses a type or spreads it and replaces some handlers, mostly to name the screen and the step
 * in analytics. `ResultOfRoute` finds the entry by the route's own name, so a key of `results` has
 * to be the name of its route. A replaced handler no longer runs unless the entry calls it itself.
 */
import { callSpecialist, contextMapping, logCallRequest } from '@/core/contact/callCompany';
import { type Navigation, sharing } from '@/core/navigation/navigation';
import { texts } from '@/ui/texts/texts';

import { diagnosisFlow, isDiagnosisFlow } from '../common/fixoraOrigin';
import { loadingScreen } from '../loadingTags';
import { type Context, DiagnosisResult, type ResultParams, type Row } from './DiagnosisResult';
import { tagClickFinancialBlock } from './resultTags';
import {
  openOrderRating,
  reportUnsolved,
  resultTypes as types,
  tagBillet,
  tagOpenOrder,
  tagUnsolvedCall,
  toPayments,
} from './resultTypes';

/** Names the result, and with it the step at which the diagnosis has ended. */
function report({ analytics }: Context, screen: string, step?: string, flow?: string) {
  // `changeScreen` comes first, so the step is viewed once the result has been named.
  analytics.changeScreen(screen, flow);
  if (step) analytics.tagView(step, {}, true);
}

/** The step by the analytics name of the screen before the result. */
const solvedAt: Record<string, string> = {
  reinicie_o_modem: 'etapa_reboot_manual',
  conecte_modem_dispositivo: 'etapa_isolar_modem',
  [loadingScreen]: 'etapa_otimizacao_sinal',
};
/**
 * The spread must stay first: the loading screen then maps to 'etapa_verificacao_rede' here and
 * not to 'etapa_otimizacao_sinal', while the two modem screens keep their steps.
 */
const givenUpAt: Record<string, string> = {
  ...solvedAt,
  [loadingScreen]: 'etapa_verificacao_rede',
};

/** The routes on which a diagnosis ends: each is the result of its type, with the tags of the diagnosis. */
const results = {
  EmptyNetworkListFbScreen: types.EMPTY_NETWORK_LIST,
  GenericErrorFbScreen: {
    ...types.GENERIC_ERROR,
    // Only the inner callback depends on the diagnosis flow; the other tags of `reportUnsolved`
    // follow the route's params and are sent regardless.
    onMountAction: (context) =>
      reportUnsolved(context, () => {
        const { currentFlow, currentScreenRef } = context.analytics;
        if (!isDiagnosisFlow(currentFlow)) return;
        // Looked up before `report` changes the screen, since the key is the name of the previous
        // one. Coming from 'reinicie_o_modem' gives 'etapa_reboot_manual'; a name not in the table
        // gives 'etapa_troubleshooting'.
        const step = givenUpAt[currentScreenRef.current] ?? 'etapa_troubleshooting';
        report(context, 'nao_foi_possivel_resolver_insucesso', step);
      }),
    onPressTopButton(context) {
      const { currentFlow, tagClick } = context.analytics;
      void logCallRequest();
      if (isDiagnosisFlow(currentFlow)) tagClick('btn_ligar_especialista', {}, true);
      tagUnsolvedCall(context);
      void callSpecialist(context.gpon, context.params.context);
    },
  },
  MassiveFailureFbScreen: {
    ...types.MASSIVE_FAILURE,
    onPressTopButtonTagId: 'btn_ir_tela_inicial',
    onMountAction(context) {
      // The step is left undefined to reach the fourth argument, so the screen is named but no
      // step is viewed.
      report(context, 'sua_regiao_esta_com_instabilidade_sinal', undefined, diagnosisFlow());
      types.MASSIVE_FAILURE.onMountAction();
    },
  },
  ErrorVantelFbScreen: types.ERROR_VANTEL,
  SuccessImageStepFbScreen: {
    ...types.SUCCESS_IMAGE_STEP,
    onPressTopButtonTagId: 'btn_ir_tela_inicial',
    onMountAction(context) {
      // Read before `report` for the same reason as in the generic error, but a name not in the
      // table here means 'etapa_reboot_automatico'.
      const step =
        solvedAt[context.analytics.currentScreenRef.current] ?? 'etapa_reboot_automatico';
      report(context, 'diagnostico_resolvido_sucesso', step);
      types.SUCCESS_IMAGE_STEP.onMountAction(context);
    },
    rating: {
      flow: 'FIXORA_GENERIC_SUCCESS',
      category: 'app_ptv_fixora_problema_resolvido_sucesso',
    },
  },

  FinancialBlockCardFbScreen: types.FINANCIAL_BLOCK_CARD,
  FinancialBlockSlipFbScreen: {
    ...types.FINANCIAL_BLOCK_SLIP,
    onMountAction: (context) =>
      report(context, 'internet_bloqueada', 'etapa_consulta_bloqueios', diagnosisFlow()),
    onPressTopButton: ({ requestBillet, analytics }) =>
      requestBillet({
        // Both tags travel inside the request, so a retry from the error sheet sends the pair
        // again.
        tag() {
          tagBillet();
          analytics.tagClick('btn_gerar_boleto');
        },
      }),
  },
  FinancialBlockOtherFbScreen: {
    ...types.FINANCIAL_BLOCK_OTHER,
    exitTagId: 'btn_sair',
    onPressTopButtonTagId: 'btn_ligar_zelto',
    onMountAction(context) {
      report(context, 'internet_bloqueada', 'etapa_consulta_bloqueios');
      types.FINANCIAL_BLOCK_OTHER.onMountAction();
    },
    // Calls `callSpecialist` directly, with the diagnosis as a fixed context and not the one in
    // the params.
    onPressTopButton({ gpon }) {
      tagClickFinancialBlock(texts.getCallExpertText());
      void callSpecialist(gpon, contextMapping.fixora);
    },
  },
  VantelFinancialBlockCardFbScreen: types.VANTEL_FINANCIAL_BLOCK_CARD,
  VantelFinancialBlockSlipFbScreen: types.VANTEL_FINANCIAL_BLOCK_SLIP,
  VantelFinancialBlockOtherFbScreen: {
    ...types.VANTEL_FINANCIAL_BLOCK_OTHER,
    onPressTopButton: toPayments,
  },

  OpenOrderFbScreen: {
    ...types.OPEN_ORDER,
    onMountAction(context) {
      report(context, 'ja_tem_visita_agendada', 'etapa_consulta_os_aberta', diagnosisFlow());
      types.OPEN_ORDER.onMountAction();
    },
    // With the tag inside the request, a press during loading is not counted and a retry is. No
    // overlay is asked for, unlike in the type's own handler.
    onPressTopButton: ({ openHistory, analytics }) =>
      openHistory({
        tag() {
          analytics.tagClick('btn_ir_tela_inicial');
          tagOpenOrder();
        },
      }),
  },
  VantelOpenOrderFbScreen: {
    ...types.VANTEL_OPEN_ORDER,
    onPressTopButton: ({ openHistory }) => openHistory({ tag: tagOpenOrder }),
    rating: openOrderRating,
  },
} satisfies Record<string, Row>;

type Props = {
  navigation: Navigation;
  route: { name: keyof typeof results; params?: ResultParams };
};
/**
 * `satisfies` above keeps the exact keys of `results`, which lets the compiler check this lookup
 * by route name.
 */
const ResultOfRoute = (props: Props) => (
  <DiagnosisResult {...props} row={results[props.route.name]} />
);

/**
 * One component serves every key, so a new entry in `results` needs no component of its own.
 */
export const resultRoutes = sharing(ResultOfRoute, Object.keys(results));
