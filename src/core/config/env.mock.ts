import type { Installation } from './environment';

/** One server plays the backend and the identity provider. */
export const mock: Installation = {
  backend: 'http://portavo-mock.zelto.example',
  identityProvider: {
    authorization: 'http://portavo-mock.zelto.example/login',
    logout: 'http://portavo-mock.zelto.example/logout',
    clientId: 'portavo-ti',
  },
  changePassword: 'https://senha-ti.zelto.example/portal/alteracao/senha?token=',
};
