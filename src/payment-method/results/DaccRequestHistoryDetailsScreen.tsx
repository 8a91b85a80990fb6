import { StyleSheet, View } from 'react-native';

import { bySegment, fixedTag } from '@/core/analytics/tagTable';
import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAuthentication, useTheme } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { StyleText } from '@/ui/atoms/StyleText';
import { TitleText } from '@/ui/atoms/texts';
import { ActionBarArrow } from '@/ui/bars/actionBars';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';
import { texts } from '@/ui/texts/texts';

import { config } from './daccRequests';

declare module '@/core/navigation/navigation' {
  interface RouteParams {
    DaccRequestHistoryDetails: { type: string; bank?: string; ag?: string; cc?: string };
  }
}

const category = bySegment('app_ptv_produtos');
const tagClickGoBack = fixedTag('ev_ptv_produtos', category, 'btn_voltar');
const tagClickOkay = fixedTag('ev_ptv_produtos', category, 'btn_ok');

/** How a request to pay by bank debit stands, for which account, and what the customer can do. */
export function DaccRequestHistoryDetailsScreen({
  navigation,
  route,
}: ScreenProps<'DaccRequestHistoryDetails'>) {
  const { type, bank, ag, cc } = route.params;
  const { pageTitle, paragraphs = [] } = config[type] ?? {};
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { greyBackground } = useTheme().theme;
  const leave = (tag: typeof tagClickOkay) => () => {
    tag(isCompany);
    goBackOrHome(navigation);
  };
  const account = [
    bank && texts.getBankInfoWOCodeText({ bank }),
    ag && texts.getAgencyText({ agency: ag }),
    cc && texts.getAccountText({ account: cc }),
  ].filter(Boolean);

  return (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[0, 24, 24, 24]}>
        <ActionBarArrow onPress={leave(tagClickGoBack)} />
        <ScrollArea style={styles.scroll} contentContainerStyle={styles.content}>
          <TitleText textContent={pageTitle} fontSize={24} />
          {account.length > 0 && (
            <View style={[styles.account, { backgroundColor: greyBackground }]}>
              <StyleText
                content={[
                  { text: texts.getKnowMoreScreenBankAccountTitleText(), bold: true },
                  ...account.map((line) => `\n${line}`),
                ]}
              />
            </View>
          )}
          {paragraphs.map((paragraph, index) => (
            // eslint-disable-next-line react/no-array-index-key -- paragraphs never move
            <StyleText key={index} content={paragraph} />
          ))}
        </ScrollArea>
        <ButtonPrimary title={texts.getSimpleGoItText()} onPress={leave(tagClickOkay)} />
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  );
}

const styles = StyleSheet.create({
  scroll: { marginBottom: 16 },
  content: { gap: 32 },
  account: { padding: 16, borderRadius: 8 },
});
