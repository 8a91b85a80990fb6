import { bySegment, fixedTag, screenTag } from '@/core/analytics/tagTable';

const event = 'ev_ptv_produtos_dacc';

const products = bySegment('app_ptv_produtos');
const paymentData = bySegment('app_ptv_produtos_dados_do_pagamento_dacc');
const alreadyAsked = bySegment(
  'app_ptv_produtos_dados_do_pagamento_dacc_modal_voce_ja_pediu_alteracao_conta',
);

// The business flag, where a function takes it, comes last.
export const tagChangeDacc = fixedTag(event, products, 'btn_alterar_dados_de_pagamento_dacc');
export const tagContinueDaccChange = fixedTag(
  event,
  paymentData,
  'btn_concluir_modal_voce_ja_pediu_alteracao_conta',
);
export const tagDaccBsOpenRequest = screenTag(alreadyAsked);
