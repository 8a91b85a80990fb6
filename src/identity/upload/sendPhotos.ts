import { deleteCopy } from '@/core/platform/files';
import { appendFile } from '@/core/platform/formFile';
import { compressImage } from '@/core/platform/image';
import { currentSession } from '@/core/session/tokenRecord';

import { PhotoType, type TypeDocument } from '../ConfirmIdentity';
import { sendDocument } from '../services/identityServices';

/** In the order in which the backend takes them. */
const fileNames = [
  [PhotoType.DOCUMENT_FRONT, 'photoDocumentFront.jpg'],
  [PhotoType.DOCUMENT_VERSE, 'photoDocumentBack.jpg'],
  [PhotoType.SELFIE, 'photoSelfie.jpg'],
] as const;

/** Says what each file shows. */
const typeDocumentSend: Record<TypeDocument, string> = {
  CNH: 'CNH,SELFIE',
  RG: 'RG,RG,SELFIE',
  OTHERS: 'Outros,SELFIE',
};

type Submission = {
  photos: Record<PhotoType, string>;
  typeDocument: TypeDocument;
  document: string;
  contract: string;
};

/** Compresses the photos and sends them in one form. Rejects unless the backend has received them all. */
export async function sendPhotos({ photos, typeDocument, document, contract }: Submission) {
  const session = currentSession();
  const compressed: string[] = [];
  const compress = async (uri: string) => {
    const copy = await compressImage(uri).catch(() => undefined);
    if (copy === undefined) return uri; // a PDF, as digital documents are, goes as it is
    compressed.push(copy);
    return copy;
  };
  const files = await Promise.all(
    fileNames
      .filter(([type]) => photos[type] !== '')
      .map(async ([type, name]) => ({ uri: await compress(photos[type]), name })),
  );
  try {
    if (files.length === 0) throw new Error('There is no photo to send');
    const form = new FormData();
    for (const file of files) await appendFile(form, 'files', { ...file, type: 'image/jpeg' });
    form.append('contract', contract);
    form.append('documentType', typeDocumentSend[typeDocument]);
    form.append('document', document);
    if (session !== currentSession()) throw new Error('The session of these photos has ended');
    const isReceived = Boolean(await sendDocument(form));
    if (!isReceived) throw new Error('The upload was not acknowledged');
  } finally {
    compressed.forEach(deleteCopy);
  }
}
