import { company } from './company';
import { local } from './env.local';
import { mock } from './env.mock';
import { prod } from './env.prod';
import { qa2 } from './env.qa2';
import { ti } from './env.ti';
import { trg } from './env.trg';

export type EnvironmentName =
  | 'qa'
  | 'qa2'
  | 'qa3'
  | 'hotfix'
  | 'ti'
  | 'ti2'
  | 'trg'
  | 'prod'
  | 'dev'
  | 'e2e';

/** What differs between the installations of the backend. */
export type Installation = {
  /** The address of the backend, or one for each of its service groups. */
  backend: string | { upcross: string; customercare: string };
  identityProvider: { authorization: string; logout: string; clientId: string };
  /** The token is appended. */
  changePassword: string;
  /** Absent: the built-in values hold. */
  remoteConfig?: string;
  /** Takes OpenTelemetry over HTTP. Absent: nothing is sent. */
  telemetry?: string;
};

const installations: Record<EnvironmentName, () => Installation> = {
  prod: () => prod,
  trg: () => trg,
  qa2: () => qa2,
  ti: () => ti,
  ti2: () => ti,
  qa: () => mock,
  qa3: () => mock,
  hotfix: () => mock,
  dev: () => local,
  e2e: () => local,
};

/** The build variable decides; it is one of the ten names. */
const name = (process.env.EXPO_PUBLIC_ENV ?? 'dev') as EnvironmentName;

/** The settings of this build. */
export const environment = { name, ...company, ...installations[name]() };
