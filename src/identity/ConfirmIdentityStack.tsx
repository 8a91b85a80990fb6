/*
 * Gathers the screens of the identity check into one navigation stack and declares the parameters
 * that three of them take. Other code opens these screens by name: a look-up in `ConfirmIdentity`
 * picks one of the analysis screens or the initial instructions, and the attachment screen goes on
 * to the selfie orientation.
 */
import { stackOf } from '@/core/navigation/navigation';

import { ConfirmIdentityAttachDocument } from './attach/ConfirmIdentityAttachDocument';
import { CameraEnabledPermissions } from './capture/CameraEnabledPermissions';
import { ConfirmIdentityDocumentOrientation, ConfirmIdentityPhotoDocument, TakePhotoDocument } from './capture/documentSteps';
import { ConfirmIdentityPhotoSelfie, ConfirmIdentitySelfieOrientation, TakePhotoSelfie } from './capture/selfieSteps';
import type { PhotoType, TypeDocument } from './ConfirmIdentity';
import { ConfirmIdentityCpf } from './cpf/ConfirmIdentityCpf';
import { ConfirmIdentityOptionsDocuments, ConfirmIdentityOptionsSendDocuments } from './options/choiceScreens';
import { ConfirmIdentityInstructionsInitial } from './options/ConfirmIdentityInstructionsInitial';
import {
  ConfirmIdentityAnalysisInProgress,
  ConfirmIdentityAnalysisRejectFraud,
  ConfirmIdentityAnalysisRejectOthers,
  ConfirmIdentityAnalysisSuccess,
} from './status/analysisScreens';
import { ConfirmIdentityError, ConfirmIdentitySuccess } from './status/endScreens';
import { ConfirmIdentityLoading } from './upload/ConfirmIdentityLoading';

/**
 * Adds to the `RouteParams` interface of the navigation module by declaration merging, so these
 * routes are typed wherever that interface is used.
 */
declare module '@/core/navigation/navigation' {
  interface RouteParams {
    /** `typeRoute` is the side of the document. */
    TakePhotoDocument: { typeRoute: PhotoType } | undefined;
    /**
     * Like the other two, it may be undefined, so the screen cannot count on a photo being passed.
     */
    ConfirmIdentityPhotoDocument: { photo: string; typeRoute: PhotoType; typeDocument: TypeDocument } | undefined;
    ConfirmIdentityPhotoSelfie: { photo: string } | undefined;
  }
}

/**
 * Turns off the swipe back for the two end screens.
 */
const noWayBack = { gestureEnabled: false };

/**
 * The shorthand keys make each component's name its route name, so renaming an import here also
 * changes the name that `navigate` needs.
 */
export const ConfirmIdentityStack = stackOf({
  ConfirmIdentityCpf,
  ConfirmIdentitySelfieOrientation,
  TakePhotoSelfie,
  ConfirmIdentityPhotoSelfie,
  ConfirmIdentityLoading,
  ConfirmIdentityError: [ConfirmIdentityError, noWayBack],
  ConfirmIdentitySuccess: [ConfirmIdentitySuccess, noWayBack],
  CameraEnabledPermissions,
  ConfirmIdentityDocumentOrientation,
  TakePhotoDocument,
  ConfirmIdentityPhotoDocument,
  ConfirmIdentityInstructionsInitial,
  ConfirmIdentityOptionsDocuments,
  ConfirmIdentityOptionsSendDocuments,
  ConfirmIdentityAttachDocument,
  ConfirmIdentityAnalysisSuccess,
  ConfirmIdentityAnalysisRejectOthers,
  ConfirmIdentityAnalysisInProgress,
  ConfirmIdentityAnalysisRejectFraud,
});
