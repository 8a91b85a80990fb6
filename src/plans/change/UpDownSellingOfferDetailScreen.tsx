/*
 * Shows one offer as its name, a sideways row of document tiles and a list of terms. documentsOf
 * and sectionsOf choose and fill in the content beforehand, so the screen draws what they return,
 * and the document row disappears when nothing is left for it. The route params also bring the
 * payment and the flow under which the view and the presses are reported.
 */
import { StyleSheet, View } from 'react-native';

import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { openBrowser } from '@/core/platform/browser';
import type { OfferDocument } from '@/core/store/records';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { MessageText, SubtitleText, TitleText } from '@/ui/atoms/texts';
import { TroubleshootTile } from '@/ui/atoms/TroubleshootTile';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { documentsOf, sectionsOf } from './offerDetail';
import { PlanChangeTemplate } from './PlanChangeTemplate';
import { paymentOf, useButtonTag, useViewTags } from './planTags';

/** The documents and the terms of one offer. */
export function UpDownSellingOfferDetailScreen(props: ScreenProps<'UpDownSellingOfferDetail'>) {
  const { selectedOffer, offerDetailTexts, paymentInfo, tagFlow } = props.route.params;
  const { name } = selectedOffer;
  // Entries without a title or a url are already gone here: two attachments of which one has no
  // url give one tile. The length check below therefore judges what can really be opened.
  const documents = documentsOf(selectedOffer);
  const tagClickBtn = useButtonTag(paymentInfo);
  // An offer without a name gives an empty list, so no view is reported under a missing label.
  useViewTags(name ? [[name, paymentOf(paymentInfo)]] : [], tagFlow);

  // The press is reported before the browser is asked, so it counts even when the document does
  // not open.
  function open({ title, url }: OfferDocument) {
    tagClickBtn(title);
    openBrowser(url).catch(() => {}); // the screen stays, and the tile can be pressed again
  }

  return (
    <PlanChangeTemplate
      title={texts.getOfferDetailsText()}
      isFullWidth
      goBack={() => goBackOrHome(props.navigation)}
      tagBack={() => tagClickBtn('voltar')}
    >
      <TitleText
        textContent={name}
        fontSize={28}
        fontFamily={fontFamily.simplonBold}
        style={styles.name}
      />
      {documents.length > 0 && (
        <View>
          <View style={styles.section}>
            <SubtitleText role="heading" textContent={texts.getContractsAndRegulationsText()} />
          </View>
          <ScrollArea horizontal contentContainerStyle={styles.documents}>
            {documents.map((document) => (
              <TroubleshootTile
                key={`${document.title} ${document.url}`}
                isAttachment
                title={document.title}
                icon={texts.getClipboardNotesText()}
                onPress={() => open(document)}
              />
            ))}
          </ScrollArea>
        </View>
      )}
      {sectionsOf(selectedOffer, offerDetailTexts).map((section) => (
        <View key={`${section.titleText} ${section.contentText}`} style={styles.section}>
          <SubtitleText role="heading" textContent={section.titleText} />
          <MessageText textContent={section.dynamicText} fontFamily={fontFamily.openSansSemiBold} />
          <MessageText textContent={section.contentText} />
        </View>
      ))}
    </PlanChangeTemplate>
  );
}

/**
 * The side margins belong to the single parts and not to the page, so the tiles can scroll up to
 * the edges while the first one still starts at 24, in line with the text.
 */
const styles = StyleSheet.create({
  name: { marginHorizontal: 24, marginTop: 8 },
  section: { marginHorizontal: 24, marginTop: 24, gap: 8 },
  documents: { paddingHorizontal: 24, paddingTop: 12, gap: 12 },
});
