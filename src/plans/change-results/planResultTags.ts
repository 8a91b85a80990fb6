import { genericClick } from '@/core/analytics/events';
import { bySegment, fixedTag, screenTag } from '@/core/analytics/tagTable';
import { tagFlows } from '@/core/navigation/routesNames';

import { directions } from '../change/directions';
import type { PlanChangeFeedbackType } from '../change/planChangeParams';
import { clickOn } from '../change/planTags';

const up = directions.upSelling.tagFlow;
const down = directions.downSelling.tagFlow;
const side = directions.sideSelling.tagFlow;

/** The route has no name of its own: these results report their visit themselves. */
export const screenViews: Partial<Record<PlanChangeFeedbackType, [name: string, flow: string]>> = {
  PLAN_CHANGE_ERROR: ['nao_ha_planos_disponiveis_insucesso', tagFlows.changePlan],
  REQUEST_ON_GOING: ['ja_pediu_alterar_plano_insucesso', tagFlows.changePlan],
  REQUEST_UPGRADE_SUCCESS: ['pedido_feito_upgrade_sucesso', up],
  REQUEST_DOWNGRADE_SUCCESS: ['pedido_feito_downgrade_sucesso', down],
  REQUEST_SIDEGRADE_SUCCESS: ['pedido_migracao_lateral_sucesso', side],
  RETENTION_SUCCESS: ['pedido_migracao_lateral_sucesso', side],
  REQUEST_UPGRADE_BLOCKED: ['alterar_plano_insucesso', up],
  REQUEST_DOWNGRADE_BLOCKED: ['alterar_plano_insucesso', down],
  REQUEST_SIDEGRADE_BLOCKED: ['alterar_plano_insucesso', side],
  BILLET_NO_COMPLIANCE_UPGRADE: ['precisa_pagar_sua_conta', up],
  BILLET_NO_COMPLIANCE_DOWNGRADE: ['precisa_pagar_sua_conta', down],
  BILLET_NO_COMPLIANCE: ['precisa_pagar_sua_conta', side],
  BILLET_PAID_UPGRADE: ['nao_recebemos_seu_pagamento', up],
  BILLET_PAID_DOWNGRADE: ['nao_recebemos_seu_pagamento', down],
  BILLET_PAID: ['nao_recebemos_seu_pagamento', side],
};

export const tagUpSellingSuccessFeedbackScreen = screenTag(
  bySegment('app_ptv_migracao_sucesso_upgrade'),
);

// Accepted while a bill is open.
export const getNoComplianceScreenName = bySegment('app_ptv_aumento_velocidade_pagar_antes');
export const getDownSellingNoComplianceScreenName = bySegment(
  'app_ptv_vamos_diminuir_veloc_em_24h',
);
export const getSideSellingNoComplianceScreenName = bySegment(
  'app_ptv_aviso_vamos_alterar_plano_em_24h',
);

// Refused because of another order. The reports know both names with these underscores and the blank.
export const getPaymentMethodChangeRequest = bySegment('app_ptv__metodo_pgtmo_em_andamento ');
export const getAddressChangeOpen = bySegment('app_ptv__mudanca_de_endereco_em_andamento');
export const otherOrderTag = (category: ReturnType<typeof bySegment>, button: string) =>
  fixedTag('app_ptv_nao_e_possivel_alterar_oferta', category, button);

export const getBilletNotPaidScreenName = bySegment('app_ptv_aviso_nao_recebemos_pagto');
export const tagClickBSChat = clickOn(getBilletNotPaidScreenName);

// The offer of add-ons after a new plan.
const event = 'app_ptv_alterar_plano';
const addonSheet = 'modal_assinar_canais_online_e_servicos';
export const tagOpenAddonsBS = () => genericClick(event, addonSheet, addonSheet, 'visualizou');
export const tagClickIWantAddonsScreen = fixedTag(event, addonSheet, 'btn_eu_quero');
export const tagClickNotThisTimeAddonsScreen = fixedTag(event, addonSheet, 'btn_nao_dessa_vez');
