/*
 * Collects gallery pages for sheets, dialogs, a modal and an overlay. Pages made with `opened` are
 * drawn inside Host, which owns the ref, hands it to the sheet through a render function and opens
 * the sheet after mounting. The others get no ref from here: they show through a prop such as
 * `isVisible`, through a call to `chooseApp`, or simply by being mounted. `checkBoxes` is a map of
 * ready elements instead of a component.
 */
import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { chooseApp } from '@/core/contact/appChooser';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { Loading } from '@/ui/atoms/Loading';
import { TextCheckBox } from '@/ui/atoms/TextCheckBox';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { Touchable } from '@/ui/atoms/Touchable';
import { NetworkErrorCallOrChatDialogOrganism } from '@/ui/contact/NetworkErrorCallOrChatDialogOrganism';
import { TalkToCompanySheet } from '@/ui/contact/TalkToCompanySheet';
import { Barcode, ChatIcon, Copy, OutlineMessage, PhoneIcon } from '@/ui/icons/Icon';
import { FeedbackSheet } from '@/ui/results/FeedbackSheet';
import { UserFeedbackFlow } from '@/ui/results/UserFeedbackFlow';
import { AppChooserSheet } from '@/ui/sheets/AppChooserSheet';
import { BottomSheetDialog } from '@/ui/sheets/BottomSheetDialog';
import { CallSpecialistDialogOrganism } from '@/ui/sheets/CallSpecialistDialogOrganism';
import { ChatNotAvailableDialogOrganism } from '@/ui/sheets/ChatNotAvailableDialogOrganism';
import { CustomerServiceBottomSheet } from '@/ui/sheets/CustomerServiceBottomSheet';
import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { DefaultModal } from '@/ui/sheets/DefaultModal';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { NewDialogOrganism } from '@/ui/sheets/NewDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useTheme } from '@/ui/theme/theme';

import type { Pages } from './Gallery';

/**
 * `current` is null until a sheet has attached itself, hence the optional calls wherever the ref
 * is used.
 */
type Handle = RefObject<SheetRef | null>;

/** A screen whose sheet is open from the start. */
function Host({ children }: { children: (refRBSheet: Handle) => ReactNode }) {
  // The ref is made here so that each mounted page has its own. The effect below uses it for the
  // first opening, and the button uses it to bring the sheet back after it was closed.
  const sheet = useRef<SheetRef>(null);
  const { theme } = useTheme();
  // React attaches refs before it runs effects, so a sheet drawn by `children` can already be
  // reached here. The empty list makes this happen once per mount: a later render doesn't reopen a
  // sheet that was closed.
  useEffect(() => sheet.current?.open(), []);
  return (
    <View style={[styles.screen, { backgroundColor: theme.defaultBackground }]}>
      <TitleText textContent="Tela" />
      <ButtonPrimary title="abrir" onPress={() => sheet.current?.open()} />
      {children(sheet)}
    </View>
  );
}
/**
 * Takes a function because the ref exists only once Host renders, so the sheet's element can't be
 * written beforehand. What comes back is a component, and nothing is mounted until the gallery
 * draws it.
 */
const opened = (children: (refRBSheet: Handle) => ReactNode) => () => <Host>{children}</Host>;

/**
 * Shared by the default dialog and both new dialogs, so that they can be compared with the same
 * texts. The modal borrows only `subTitle`; renaming that key affects it too.
 */
const dialog = {
  title: 'Confirme seu e-mail',
  subTitle: 'Vamos enviar a segunda via do boleto pro e-mail cadastrado no seu contrato.',
  primaryButtonText: 'enviar agora',
  outlinedButtonText: 'mudar e-mail',
  secondaryButtonText: 'agora não',
};
/**
 * Menu entries for the customer service sheet; `leftIcon` takes the icon component itself, not an
 * element.
 */
const options = [
  { title: 'Ligar pra Zelto', leftIcon: PhoneIcon, onPress: () => {} },
  { title: 'Chat com atendente', leftIcon: ChatIcon, onPress: () => {} },
];

function AppChooser() {
  // Effects of a child run before those of its parent, so whatever AppChooserSheet sets up in its
  // own effects is in place when `chooseApp` is called. Calling it while rendering would come too
  // early for that.
  useEffect(() => {
    const ids = ['com.bradesco', 'com.nu.production', 'com.picpay', 'banco.desconhecido'];
    chooseApp(ids.map((id) => ({ id, icon: '' })));
  }, []);
  return <AppChooserSheet />;
}

/**
 * `{...{ refRBSheet }}` is the short form of `refRBSheet={refRBSheet}`. The prop's name has to
 * match what the component expects, which is why `callOrChat` calls its argument
 * `refRBSheetError`.
 */
export const sheets: Pages = {
  defaultDialog: opened((refRBSheet) => <DefaultDialogOrganism {...{ refRBSheet }} {...dialog} />),
  barCodeDialog: opened((refRBSheet) => (
    <DefaultDialogOrganism
      {...{ refRBSheet }}
      title="Código de barras"
      iconBarCode={<Barcode />}
      barCode="00190500954014481606906809350314337370000000100"
      subFooter="Copie o código e pague no aplicativo do seu banco."
      primaryButtonText="copiar código"
      iconCopy={<Copy width={20} />}
    />
  )),
  newDialog: opened((refRBSheet) => <NewDialogOrganism {...{ refRBSheet }} {...dialog} />),
  newDialogWithIcon: opened((refRBSheet) => (
    <NewDialogOrganism {...{ refRBSheet }} {...dialog} iconMessage={<OutlineMessage />} />
  )),
  callSpecialist: opened((refRBSheet) => <CallSpecialistDialogOrganism {...{ refRBSheet }} />),
  chatNotAvailable: opened((refRBSheet) => (
    <ChatNotAvailableDialogOrganism
      {...{ refRBSheet }}
      message="Nosso atendimento por mensagem funciona de segunda a sábado, das 8h às 20h."
      onClickCallSpecialist={() => {}}
    />
  )),
  customerService: opened((refRBSheet) => (
    <CustomerServiceBottomSheet
      {...{ refRBSheet }}
      bottomMenuOptions={options}
      footerText="Ligações gratuitas, todos os dias, das 8h às 20h."
    />
  )),
  talkToCompany: opened((refRBSheet) => (
    <TalkToCompanySheet {...{ refRBSheet }} chat={{ userFlow: 'GENERIC_SERVICE' }} />
  )),
  // Drawn without Host, since the list of apps is handed over by the effect in AppChooser and not
  // by opening a ref.
  appChooser: () => <AppChooser />,
  networkError: opened((refRBSheet) => <NetworkErrorDialogOrganism {...{ refRBSheet }} />),
  networkErrorUsedUp: opened((refRBSheet) => (
    <NetworkErrorDialogOrganism {...{ refRBSheet }} attemptsRetryTimes={0} chatButton />
  )),
  callOrChat: opened((refRBSheetError) => (
    <NetworkErrorCallOrChatDialogOrganism {...{ refRBSheetError }} userFlow="GENERIC_SERVICE" />
  )),
  // The flow is mounted whole and without a ref, while the three FeedbackSheet pages below show
  // single sheets, picked by `name`.
  rating: () => <UserFeedbackFlow />,
  // Visibility is a prop here and is fixed at true; no handler is passed, so nothing in this page
  // turns it off.
  modal: () => (
    <DefaultModal isVisible label="Aviso">
      <MessageText textContent={dialog.subTitle} />
    </DefaultModal>
  ),
  ratingError: opened((refRBSheet) => <FeedbackSheet name="error" {...{ refRBSheet }} />),
  ratingSuccess: opened((refRBSheet) => <FeedbackSheet name="success" {...{ refRBSheet }} />),
  ratingThanks: opened((refRBSheet) => <FeedbackSheet name="thanks" {...{ refRBSheet }} />),
  // Fixed at visible as well, so the overlay stays for as long as the page is mounted.
  loadingOverlay: () => <LoadingOverlay isVisible />,
  /** A list that scrolls by itself, in a sheet that keeps its height. */
  listSheet: opened((refRBSheet) => (
    <BottomSheetDialog {...{ refRBSheet }} height={375} hasOwnScroll label="Lista">
      <FlatList
        data={Array.from({ length: 40 }, (_, place) => `Opção ${place + 1}`)}
        renderItem={({ item }) => (
          <Touchable style={styles.option}>
            <MessageText textContent={item} />
          </Touchable>
        )}
      />
    </BottomSheetDialog>
  )),
  checkBoxes: {
    TextCheckBox: <TextCheckBox text="Li e aceito os termos" selected onPress={() => {}} />,
    Loading: <Loading size={40} />,
  },
};

/**
 * The padding of `option` alone makes a row 24 high, so the forty rows of `listSheet` need at
 * least 960. That is well over the sheet's 375, so the list has something to scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24, gap: 16 },
  option: { paddingVertical: 12 },
});
