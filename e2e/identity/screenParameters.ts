/*
 * Supplies the parameters for opening three identity screens directly, with a small grey SVG as
 * the photo, so neither camera nor upload is needed.
 */
import type { Samples } from '../samples.ts';

const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="3" height="4"><path d="M0 0h3v4H0z" fill="gray"/></svg>',
)}`;

export const identity: Samples = {
  parameters: () => ({
    TakePhotoDocument: { typeRoute: 'photoDocumentFront' },
    ConfirmIdentityPhotoDocument: { photo, typeRoute: 'photoDocumentFront', typeDocument: 'RG' },
    ConfirmIdentityPhotoSelfie: { photo },
  }),
};
