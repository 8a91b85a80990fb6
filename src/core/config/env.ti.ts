/*
 * Serves both "ti" and "ti2"; it names no remote configuration, so the built-in values hold there.
 */
import type { Installation } from './environment';

export const ti: Installation = {
  backend: 'https://portavo-ti.zelto.example',
  identityProvider: {
    authorization: 'https://login-ti.zelto.example/nidp/oauth/nam/authz',
    logout: 'https://login-ti.zelto.example/nidp/saml2/app/logout?ndsApp=vireo',
    clientId: 'portavo-ti',
  },
  changePassword: 'https://senha-ti.zelto.example/portal/alteracao/senha?token=',
};
