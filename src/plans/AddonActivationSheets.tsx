import { DefaultDialogOrganism } from '@/ui/sheets/DefaultDialogOrganism';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import { texts } from '@/ui/texts/texts';

import type { useAddonActivation } from './useAddonActivation';

type Props = {
  activation: ReturnType<typeof useAddonActivation>;
  errorTagId?: string;
  inProgressTagId?: string;
};

/** What an activation tells when it opens no page. */
export function AddonActivationSheets({ activation, errorTagId, inProgressTagId }: Props) {
  return (
    <>
      <NetworkErrorDialogOrganism
        refRBSheet={activation.refRBSheet}
        onPressPrimary={() => void activation.retry()}
        attemptsRetryTimes={2}
        tagId={errorTagId}
      />
      <DefaultDialogOrganism
        refRBSheet={activation.inProgressSheet}
        height={300}
        closeOnDragDown
        closeOnPressMask
        title="Ativação em andamento"
        subTitle="Aguarde até que a ativação esteja concluída para acessar o serviço."
        primaryButtonText={texts.getSimpleGoItText()}
        onPressPrimary={activation.reload}
        primaryButtonTagId={inProgressTagId && `${inProgressTagId}_btn_entendi`}
        tagId={inProgressTagId}
      />
    </>
  );
}
