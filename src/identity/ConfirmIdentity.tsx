import { createContext, type ReactNode, useContext, useState } from 'react';

import { formattedDateActual } from '@/core/format/date';
import type { Navigation } from '@/core/navigation/navigation';

import { confirmIdentityCheckStatus } from './identityServices';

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
  /** Looks up how far the analysis for a CPF has come, and opens the screen for it. */
  onVerifyConditionStatus: (
    cpf: string | undefined,
    navigation: Pick<Navigation, 'navigate'>,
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

/** What the customer has chosen and photographed so far; signing in or out does not change it. */
export function ConfirmIdentity({ children }: { children: ReactNode }) {
  const [state, setState] = useState(initial);
  const change = (changes: Partial<typeof initial>) =>
    setState((current) => ({ ...current, ...changes }));

  const value: ConfirmIdentityValue = {
    ...state,
    setPhoto: (type, path) =>
      setState((current) => ({ ...current, photos: { ...current.photos, [type]: path } })),
    setDocumentType: (typeDocument) => change({ typeDocument }),
    clearPhotos: () => change({ photos: noPhotos }),
    onVerifyConditionStatus: async (cpf, navigation) => {
      if (!cpf) return;
      const document = cpf.replace(/[.-]/g, '');
      const status = await confirmIdentityCheckStatus(document);
      if (status === null || typeof status !== 'object') return;
      const { analysisResult = '', receivedDate } = status;
      const received = receivedDate ? new Date(receivedDate) : undefined;
      change({ document, dateStatus: formattedDateActual(received) });
      navigation.navigate('ConfirmIdentityStack', {
        screen: screenOfStatus[analysisResult] ?? 'ConfirmIdentityInstructionsInitial',
      });
    },
  };
  return <ConfirmIdentityContext value={value}>{children}</ConfirmIdentityContext>;
}
