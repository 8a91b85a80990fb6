/*
 * Shows the basket and the payment method a last time and starts the purchase. The basket comes in
 * with the route and is not editable here, so changes mean going back to the showcase. One
 * purchase object from useAddonPurchase drives the rest of the screen: its confirm runs the sale,
 * its loading flag covers the page, its sheet reports network errors, and isPaid decides where the
 * ways out lead.
 */
import { StyleSheet, View } from 'react-native';

import { exitToTab, goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAnalytics, useTheme } from '@/hooks';
import { usePaymentMethod } from '@/payment-method/usePaymentMethod';
import { ButtonPrimary, ButtonSecondary } from '@/ui/atoms/buttons';
import { Separator } from '@/ui/atoms/Separator';
import { MessageText, SubtitleText } from '@/ui/atoms/texts';
import { TitledPage } from '@/ui/frames/TitledPage';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { AddonOrderSummaryListOrganism } from './AddonOrderSummaryListOrganism';
import { paymentMethodText } from './purchase';
import { useAddonPurchase } from './useAddonPurchase';

/** The last look at the basket and at how it is paid. */
export function AddonOrderSummaryScreen({ navigation, route }: ScreenProps<'AddonOrderSummary'>) {
  // The basket is the copy taken when the showcase navigated here; prevScreen names the tab to
  // leave for once the purchase is paid.
  const { basket, prevScreen } = route.params;
  const { tagClick } = useAnalytics();
  const { colors } = useTheme().theme;
  // Serves for display alone: the method is not passed on to the purchase hook, which receives
  // just the route's params.
  const { currentSelectedContractPaymentMethod } = usePaymentMethod();
  // The confirm button and the main button of the error sheet call the same confirm, so a retry
  // starts from the same params. The sheet gets a retry count of 2 as long as nothing is paid, and
  // none afterwards.
  const purchase = useAddonPurchase(route.params);
  // The showcase below would offer to buy again what has been paid for.
  const leave = () =>
    purchase.isPaid ? exitToTab(navigation, prevScreen) : goBackOrHome(navigation);
  // The arrow has a tag of its own as well: the reports count it twice.
  function navigateBack() {
    // Runs for the arrow and for the button at the foot of the page. The system's own back goes to
    // leave directly and sends no such tag, so the two handlers of the page must stay separate.
    tagClick('btn_voltar');
    leave();
  }

  // All ways back end in leave, which reads isPaid from the latest render. A new way out has to
  // use it too, or a paid basket could be reached again.
  return (
    <TitledPage
      title={texts.getAddContentAndServicesText()}
      onBack={navigateBack}
      onSystemBack={leave}
    >
      <MessageText
        textContent={texts.getCheckPriceInfoAddonText()}
        fontFamily={fontFamily.simplonBold}
      />
      <Separator />
      <AddonOrderSummaryListOrganism basket={basket} hasDescription />
      <Separator />
      <View style={styles.column}>
        <SubtitleText textContent={texts.getPaymentText()} fontSize={16} />
        <MessageText
          textContent={paymentMethodText(currentSelectedContractPaymentMethod)}
          color={colors.gray_text}
        />
      </View>
      <Separator style={styles.toBottom} />
      <View style={styles.column}>
        <ButtonPrimary
          title={texts.getConfirmText()}
          tagId="btn_confirmar"
          onPress={purchase.confirm}
        />
        <ButtonSecondary title={texts.getBackText()} onPress={navigateBack} />
      </View>
      <LoadingOverlay isVisible={purchase.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={purchase.refRBSheet}
        onPressPrimary={purchase.confirm}
        attemptsRetryTimes={purchase.isPaid ? undefined : 2}
        tagId="modal_erro_conexao_confirmar_compra_addons"
      />
    </TitledPage>
  );
}

/**
 * The automatic top margin takes up the free height, which moves the separator and the buttons
 * below it to the bottom when the content is short.
 */
const styles = StyleSheet.create({ column: { gap: 12 }, toBottom: { marginTop: 'auto' } });
