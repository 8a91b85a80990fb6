/*
 * Holds the settings of "trg"; "qa2" reuses its `identityProvider`, so a change to the sign-in
 * here affects both.
 */
import type { Installation } from './environment';

export const trg: Installation = {
  backend: 'https://portavo-trg.zelto.example',
  identityProvider: {
    authorization: 'https://login-trg.zelto.example/nidp/oauth/nam/authz',
    logout: 'https://login-trg.zelto.example/nidp/saml2/app/logout?ndsApp=vireo',
    clientId: 'portavo-trg',
  },
  changePassword: 'https://senha-trg.zelto.example/zeltofibra/alteracao/senha?token=',
  remoteConfig: 'https://config.zelto.example/portavo-trg.json',
};
