import type { StyledPart } from '@/ui/atoms/StyleText';
import { texts } from '@/ui/texts/texts';

type Request = { pageTitle: string; paragraphs: StyledPart[][] };

const waiting: Request = {
  pageTitle: texts.getKnowMoreScreenPendingStatusTitleText(),
  paragraphs: [
    [
      texts.getKnowMoreScreenPendingStatus1stPhraseGeneric1Text(),
      { text: texts.getKnowMoreScreenPendingStatus1stPhraseGeneric2Text(), bold: true },
      texts.getKnowMoreScreenPendingStatus1stPhraseGeneric3Text(),
    ],
  ],
};
const refused = (meanwhile: string): Request => ({
  pageTitle: texts.getKnowMoreScreenErrorStatusTitleText(),
  paragraphs: [[texts.getKnowMoreScreenErrorStatus1stPhraseGenericText()], [meanwhile]],
});

/** A request to pay by bank debit, by how the contract is paid now and how the request stands. */
export const config: Partial<Record<string, Request>> = {
  dacc_inProgressWithAuthorize: waiting,
  billet_inProgressWithAuthorize: waiting,
  creditcard_inProgressWithAuthorize: waiting,
  dacc_errorRefused: refused(texts.getKnowMoreScreenErrorStatus2ndPhraseDACCText()),
  billet_errorRefused: refused(texts.getKnowMoreScreenErrorStatus2ndPhraseBilletText()),
  creditcard_errorRefused: refused(texts.getKnowMoreScreenErrorStatus2ndPhraseCCText()),
};
