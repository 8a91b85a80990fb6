import { useEffect, useRef } from 'react';

import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';

import type { useChangeCreditCard } from './useChangeCreditCard';

/** The waiting and the failures of a card change: `<CreditCardChangeDialogs {...useChangeCreditCard()} />`. */
export function CreditCardChangeDialogs(card: ReturnType<typeof useChangeCreditCard>) {
  const { sessionIdLoading, sessionIdError, protocolLoading, protocolError, failures } = card;
  const sessionSheet = useRef<SheetRef>(null);
  const protocolSheet = useRef<SheetRef>(null);
  useEffect(() => {
    if (sessionIdError) sessionSheet.current?.open();
    if (protocolError) protocolSheet.current?.open();
  }, [sessionIdError, protocolError, failures]);
  return (
    <>
      <LoadingOverlay isVisible={sessionIdLoading || protocolLoading} />
      <NetworkErrorDialogOrganism
        refRBSheet={sessionSheet}
        tagId="modal_erro_sessao_cartao_de_credito"
        outlinedButtonTestID="retryCreditCardSessionId"
        onPressPrimary={() => card.openCreditCardBrowser()}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={protocolSheet}
        tagId="modal_erro_protocolo_cartao_de_credito"
        outlinedButtonTestID="retryCreditCardProtocol"
        onPressPrimary={() => card.processCreditCardResult()}
      />
    </>
  );
}
