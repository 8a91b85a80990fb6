/** Names that several features report to the analytics service. */
export const tagNames = {
  whatYouWannaDo: 'o_que_voce_quer_fazer',
  avoidBeingWithoutInternet: 'evite_ficar_sem_sinal',
  daccAuthorizeYourBankSuccess: 'dacc_autorize_banco_sucesso',
  daccOrderRequestPlacedSuccessfully: 'dacc_pedido_realizado_sucesso',
  daccFail: 'dacc_insucesso',
} as const;

export const tagButtons = {
  continue: 'btn_continuar',
  leaveForLater: 'btn_deixar_para_depois',
  initialScreen: 'btn_tela_inicial',
} as const;

export const tagViews = { speed: 'velocidade' } as const;

export const tagConstants = {
  login: 'login',
  logout: 'logout',
  refreshToken: 'refreshToken',
} as const;

/** Of the diagnostics and the repairs; the flows of screen views are those of "routesNames". */
export const tagFlows = {
  manualReboot: 'manualReboot',
  rescheduling: 'rescheduling',
  scheduling: 'scheduling',
} as const;
