/*
 * Holds the addresses and client id used when the build variable is "prod", including those for
 * remote configuration and telemetry.
 */
import type { Installation } from './environment';

export const prod: Installation = {
  backend: 'https://portavo.zelto.example',
  identityProvider: {
    authorization: 'https://login.zelto.example/nidp/oauth/nam/authz',
    logout: 'https://login.zelto.example/nidp/saml2/app/logout',
    clientId: 'portavo',
  },
  changePassword: 'https://senha.zelto.example/zeltofibra/alteracao/senha?token=',
  remoteConfig: 'https://config.zelto.example/portavo.json',
  telemetry: 'https://telemetria.zelto.example',
};
