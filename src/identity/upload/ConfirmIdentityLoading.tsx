import { goBackOrHome } from '@/core/navigation/exits';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useWhenShown } from '@/core/navigation/useWhenShown';
import { useAuthentication } from '@/core/session/Authentication';
import { store } from '@/core/store/store';
import { ActionBarExit } from '@/ui/bars/actionBars';
import { WaitingPage } from '@/ui/frames/WaitingPage';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';

import { useConfirmIdentity } from '../ConfirmIdentity';
import { sendPhotos } from './sendPhotos';

type Outcome = 'ConfirmIdentitySuccess' | 'ConfirmIdentityError';

/** Sends the photos as it opens. The first failure offers a retry; the second ends the submission. */
export function ConfirmIdentityLoading({ navigation }: ScreenProps<'ConfirmIdentityLoading'>) {
  const { photos, typeDocument, document, clearPhotos } = useConfirmIdentity();
  const { isSignedIn } = useAuthentication();

  const { run, refRBSheet } = useRetryableRequest(
    (isRetry: boolean): Promise<Outcome> => {
      // After a sign-out the store may still hold the contract of the last customer.
      const gpon = isSignedIn ? store.getState().contract.contract?.gpon : undefined;
      const sent = sendPhotos({ photos, typeDocument, document, contract: gpon ?? '' }).then(
        (): Outcome => 'ConfirmIdentitySuccess',
      );
      return isRetry ? sent.catch(() => 'ConfirmIdentityError') : sent;
    },
    {
      sheetDelay: 0,
      onAnswer: (screen) => {
        clearPhotos();
        navigation.navigate(screen);
      },
    },
  );
  useWhenShown(() => void run(false));
  const leave = () => goBackOrHome(navigation);

  return (
    <WaitingPage bar={<ActionBarExit tagId="btn_sair" onPressExit={leave} />}>
      <NetworkErrorDialogOrganism
        refRBSheet={refRBSheet}
        tagId="modal_ops_algo_deu_errado"
        onPressPrimary={() => run(true)}
        onClose={(reason) => reason && leave()}
      />
    </WaitingPage>
  );
}
