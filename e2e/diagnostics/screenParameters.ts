/*
 * Gives fixed sample parameters for the diagnosis and its result screens; unlike those of the
 * cancellation, they do not depend on a contract.
 */
import { keyValues, type Samples } from '../samples.ts';

export const diagnostics: Samples = {
  parameters: () => ({
    FixoraDiagnostic: { type: 'SuccessBlockSearch' },
    FixoraImageStep: { type: 'manualReboot' },
    FeedbackFixora: { type: 'CANCEL_SVA_SVOD_ALREADY_EXIST' },
    SuccessImageStepFbScreen: { context: 'fixora', keyValues },
    ServiceUnavailableFbScreen: { vt_channels: ['WhatsApp', 'Instagram'] },
  }),
};
