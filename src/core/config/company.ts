/**
 * What belongs to the company and is the same in every environment.
 * Without imports, so that the simulated backend can read it too.
 */
export const company = {
  /** The backend holds the same 15 characters; a release build names its own. */
  scrambleKey: process.env.EXPO_PUBLIC_SCRAMBLE_KEY ?? 'simulador0chave',

  phones: {
    /** As the dialer takes it: ",+" waits for the answer of the menu. */
    specialist: '0800 555 1515,+',
    /** As texts show it. */
    customerService: '0800 555 1515',
    assistant: '(11) 99999-1515',
  },

  apps: {
    /** The numeric id of this app in the App Store. */
    appStoreId: '1500000000',
    androidPackage: 'br.zelto.portavo',
    /** Hands testers the builds that are not in a store yet. */
    testerApp: 'dev.firebase.appdistribution',
    tessivo: 'br.zelto.tessivo',
    fixora: 'br.zelto.fixora',
    empresas: 'br.zelto.empresas',
    /** By package id. Android shows only apps that app.json names too. */
    banks: {
      'com.bradesco': 'Bradesco',
      'com.itau': 'Itaú',
      'com.itau.light': 'Itaú Light',
      'br.com.bb.android': 'Banco do Brasil',
      'br.com.gabba.Caixa': 'Caixa',
      'com.nu.production': 'Nubank',
      'com.santander.app': 'Santander',
      'br.com.intermedium': 'Inter',
      'com.picpay': 'PicPay',
      'com.mercadopago.wallet': 'Mercado Pago',
    },
  },

  pages: {
    about: 'https://www.zelto.example/sobre',
    privacyPortal: 'https://www.zelto.example/privacidade',
    privacyNotice: 'https://www.zelto.example/privacidade/aviso-portavo.pdf',
    tessivo: 'https://www.zelto.example/tessivo',
    fixora: 'https://fixora.zelto.example',
    payBills: 'https://www.zelto.example/pagar-contas',
    payCompanyBills: 'https://empresas.zelto.example/contas/login',
    collectDevices: 'https://www.zelto.example/tessivo/contato/coleta-aparelhos/',
    returnDevicesAfterMove:
      'https://www.zelto.example/tessivo/contato/coleta-aparelhos/?origem=portavo-mudend',
    offersRegulation: 'https://www.zelto.example/regulatorio/ofertas',
    legalEntityRegulation: 'https://www.zelto.example/regulatorio#troca-de-titularidade',
    assistantForTessivo: assistantLink('Oi, Ixela! Preciso de ajuda.'),
    assistantForFixora: assistantLink('Oi, Ixela! Como faço pra ter ajuda do suporte técnico?'),
    testerPage: 'https://testes.zelto.example/portavo',
    /** As texts show it. */
    streaming: 'www.vantel.example',
  },
} as const;

function assistantLink(greeting: string) {
  return `https://wa.me/5511999991515?text=${encodeURIComponent(greeting)}`;
}
