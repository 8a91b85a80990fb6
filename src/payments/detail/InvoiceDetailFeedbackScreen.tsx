import { genericClick } from '@/core/analytics/events';
import { bySegment, screenTag } from '@/core/analytics/tagTable';
import { exitToPayments } from '@/core/navigation/exits';
import { type ResultContext, resultScreenByType } from '@/ui/results/resultScreen';
import { texts } from '@/ui/texts/texts';
import { images } from '@/ui/theme/images';

import { BilletSentNote } from '../billet/BilletSentNote';
import { type CodeReport, PixBarcodeListItem } from '../billet/PixBarcodeListItem';
import type { InvoiceDetailFeedbackParams } from '../PaymentStack';

type Context = ResultContext<InvoiceDetailFeedbackParams>;

const requestedBillet = 'app_ptv_pagamentos_historico_aviso_dom_boleto_solicitado_sucesso';
function reportCode(id: CodeReport) {
  const label = id.startsWith('btn_') ? 'clicou' : 'visualizou';
  if (id !== 'btn_fechar') genericClick('ev_ptv_pagamentos_historico', id, requestedBillet, label);
}

function emailSent(subtitle: string, screenName: string) {
  const tagScreen = screenTag(bySegment(screenName));
  return {
    image: images.sucesso,
    title: texts.getEmailSentText(),
    subtitle,
    topButtonTitle: texts.getGotItText(),
    onPressTopButton({ navigation, analytics }: Context) {
      analytics.tagClick('btn_entendi');
      exitToPayments(navigation);
    },
    onMountAction: ({ isCompany }: Context) => tagScreen(isCompany),
  };
}

/** What became of a request for a bill: sent by e-mail, or a billet made or in the making. */
export const InvoiceDetailFeedbackScreen = resultScreenByType<InvoiceDetailFeedbackParams>({
  SUCCESS_INVOICE_EMAIL: {
    ...emailSent(
      texts.getCheckPaidAccountText(),
      'app_ptv_pagamentos_historico_pagto_enviar_conta_sucesso',
    ),
    onPressTopButtonTagId: 'btn_entendi', // this button has always counted twice
  },
  SUCCESS_INVOICE_EMAIL_TO_PAY: emailSent(
    texts.getSeeTicketInTheEmailText(),
    'app_ptv_pagamentos_historico_enviar_boleto_por_email_sucess',
  ),
  REQUESTED_BILLET({ params }) {
    const bill = 'extraObject' in params ? params.extraObject.invoiceDetail : undefined;
    return {
      image: images.sucesso,
      title: texts.getIsOkayText(),
      onLeaveButtonClick: ({ navigation }) => exitToPayments(navigation),
      isFinal: true,
      onMountAction: () => screenTag(requestedBillet)(),
      middleContent: () => (
        <PixBarcodeListItem pix={bill?.pix} barCode={bill?.barCode} report={reportCode} />
      ),
      belowKeyValuesContent: () => <BilletSentNote />,
    };
  },
});
