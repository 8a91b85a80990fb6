import type { OfferDetailTexts, PlanOffer } from '@/core/store/records';
import { texts } from '@/ui/texts/texts';

type Section = { titleText?: string; dynamicText?: string; contentText?: string };

/** The offer's own documents, or else those of its broadband part. */
export function documentsOf({ attachments = [], childProducts = [] }: Partial<PlanOffer>) {
  const broadband = childProducts.find(({ objectTypeName }) => objectTypeName === 'Banda Larga');
  const documents = attachments.length > 0 ? attachments : (broadband?.attachments ?? []);
  return documents.filter(({ title, url }) => title && url);
}

/** A text that asks for a value which the offer lacks is left out. */
function fill(text: string | undefined, placeholder: string, value?: string) {
  if (value !== undefined) return text?.replace(placeholder, () => value);
  return text?.includes(placeholder) ? undefined : text;
}

function speedText(speed = 0) {
  if (speed >= 1000) return texts.getGigaLowerCaseSpeedText({ speed: speed / 1000 });
  return speed > 0 ? texts.getMegaLowerCaseSpeedText({ speed }) : undefined;
}

/** The company's terms, with the fee and the speed of this offer in them. */
export function sectionsOf(offer: Partial<PlanOffer>, terms: Partial<OfferDetailTexts> = {}) {
  const { offerAdherenceText: adherence, offerSpeedText: speed } = terms;
  const { adherenceFee } = offer;
  const fee = adherenceFee === undefined ? undefined : `R$ ${adherenceFee}`.replace('.', ',');
  const sections: (Section | undefined)[] = [
    offer.isLoyalty
      ? { ...adherence, contentText: fill(adherence?.contentText, '<dynamic-fee>', fee) }
      : terms.offerFeeText,
    {
      ...speed,
      dynamicText: fill(
        speed?.dynamicText,
        '#VELOCIDADE_DOWNLOAD#',
        speedText(offer.downloadSpeed),
      ),
    },
    terms.offerFranchiseText,
    terms.offerFidelityText,
    terms.offerPriceText,
    terms.offerInfoText,
  ];
  return sections.filter((section): section is Section =>
    Boolean(section?.contentText || section?.dynamicText),
  );
}
