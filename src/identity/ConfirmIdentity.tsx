import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

import { formattedDateActual } from '@/core/format/date';
import type { Navigation } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';
import { deleteCopy } from '@/core/platform/files';

import { confirmIdentityCheckStatus } from './services/identityServices';

export const TypeDocument = { CNH: 'CNH', RG: 'RG', OTHERS: 'OTHERS' } as const;
export type TypeDocument = keyof typeof TypeDocument;

/** Each value is the field of `photos` that holds the picture. */
export const PhotoType = {
  DOCUMENT_FRONT: 'photoDocumentFront',
  DOCUMENT_VERSE: 'photoDocumentVerse',
  SELFIE: 'photoSelfie',
} as const;
export type PhotoType = (typeof PhotoType)[keyof typeof PhotoType];

export const DocumentSendType = {
  TAKE_PHOTO: 'TAKE_PHOTO',
  ATTACH_EXISTING_PHOTO: 'ATTACH_EXISTING_PHOTO',
} as const;

export const AnalysisResultType = {
  APPROVED: 'APPROVED',
  IN_PROGRESS: 'IN_PROGRESS',
  REJECTED_OTHER: 'REJECTED_OTHER',
  REJECTED_FRAUD: 'REJECTED_FRAUD',
} as const;

/** Any other status means that there is nothing to show, so the customer sends new photos. */
const screenOfStatus: Record<string, `ConfirmIdentity${string}` | undefined> = {
  APPROVED: 'ConfirmIdentityAnalysisSuccess',
  IN_PROGRESS: 'ConfirmIdentityAnalysisInProgress',
  REJECTED_OTHER: 'ConfirmIdentityAnalysisRejectOthers',
  REJECTED_FRAUD: 'ConfirmIdentityAnalysisRejectFraud',
};

const noPhotos: Record<PhotoType, string> = {
  photoDocumentFront: '',
  photoDocumentVerse: '',
  photoSelfie: '',
};
const initial = {
  photos: noPhotos,
  typeDocument: TypeDocument.RG as TypeDocument,
  /** The CPF of the last look-up as 11 digits. */
  document: '',
  /** The date of the last look-up's answer, "09/08 | 07:05". */
  dateStatus: '',
};

type ConfirmIdentityValue = typeof initial & {
  setPhoto: (type: PhotoType, path: string) => void;
  setDocumentType: (type: TypeDocument) => void;
  clearPhotos: () => void;
  /**
   * Looks up how far the analysis for a CPF has come, and opens the screen for it, unless the
   * customer has left the asking screen meanwhile or that no longer wants the answer.
   */
  onVerifyConditionStatus: (
    cpf: string | undefined,
    navigation: Pick<Navigation, 'navigate' | 'isFocused'>,
    isWanted?: () => boolean,
  ) => Promise<void>;
};

const nothing = () => {};
export const ConfirmIdentityContext = createContext<ConfirmIdentityValue>({
  ...initial,
  setPhoto: nothing,
  setDocumentType: nothing,
  clearPhotos: nothing,
  onVerifyConditionStatus: async () => {},
});
export const useConfirmIdentity = () => useContext(ConfirmIdentityContext);

/** A photo that is replaced or forgotten does not stay on the phone. */
function useDeletion(photos: typeof noPhotos) {
  const held = useRef<string[]>([]);
  useEffect(() => {
    const kept = Object.values(photos).filter(Boolean);
    for (const uri of held.current) if (!kept.includes(uri)) deleteCopy(uri);
    held.current = kept;
  }, [photos]);
}

function readDate(text?: string | null) {
  const date = new Date(text ?? '');
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** What the customer has chosen and photographed so far; signing in or out does not change it. */
export function ConfirmIdentity({ children }: { children: ReactNode }) {
  const [state, setState] = useState(initial);
  const begin = useNewest();
  useDeletion(state.photos);
  const change = (changes: Partial<typeof initial>) =>
    setState((current) => ({ ...current, ...changes }));

  const value: ConfirmIdentityValue = {
    ...state,
    setPhoto: (type, path) =>
      setState((current) => ({ ...current, photos: { ...current.photos, [type]: path } })),
    setDocumentType: (typeDocument) => change({ typeDocument }),
    clearPhotos: () => change({ photos: noPhotos }),
    onVerifyConditionStatus: async (cpf, navigation, isWanted) => {
      if (!cpf) return;
      const document = cpf.replace(/[.-]/g, '');
      const isCurrent = begin();
      const status = await confirmIdentityCheckStatus(document);
      if (!isCurrent() || !navigation.isFocused() || isWanted?.() === false) return;
      if (status === null || typeof status !== 'object') return;
      const { analysisResult = '', receivedDate } = status;
      const dateStatus = formattedDateActual(readDate(receivedDate));
      setState((current) => {
        const photos = document === current.document ? current.photos : noPhotos;
        return { ...current, document, dateStatus, photos };
      });
      navigation.navigate('ConfirmIdentityStack', {
        screen: screenOfStatus[analysisResult] ?? 'ConfirmIdentityInstructionsInitial',
      });
    },
  };
  return <ConfirmIdentityContext value={value}>{children}</ConfirmIdentityContext>;
}
