import { trg } from './env.trg';
import type { Installation } from './environment';

/** A test server of its own, with the sign-in of "trg". */
export const qa2: Installation = {
  backend: 'http://portavo-qa2.zelto.example',
  identityProvider: trg.identityProvider,
  changePassword: 'https://senha-ti.zelto.example/portal/alteracao/senha?token=',
};
