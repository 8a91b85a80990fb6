import { Platform } from 'react-native';

import type { Installation } from './environment';

/** The developer's machine, as an emulated Android phone sees it, and everybody else. */
const host = `http://${Platform.OS === 'android' ? '10.0.2.2' : 'localhost'}`;

/** The simulated backend. */
export const local: Installation = {
  backend: { upcross: `${host}:4000`, customercare: `${host}:3000` },
  identityProvider: {
    authorization: `${host}:3500/login`,
    logout: `${host}:3500/logout`,
    clientId: 'portavo-local',
  },
  changePassword: `${host}:3500/changepassword/`,
  remoteConfig: `${host}:4000/simulator/config`,
  telemetry: `${host}:4000/simulator/telemetry`,
};
