import type { UserInfo } from '../store/records';
import {
  type AuthenticationAction,
  type AuthenticationState,
  initialAuthenticationState,
  isProtocolError,
  reduceAuthentication,
} from './authenticationState';

const after = (actions: AuthenticationAction[], platform = 'android') =>
  actions.reduce(
    (state, action) => reduceAuthentication(state, action, platform),
    initialAuthenticationState(platform),
  );

const ana = { firstName: 'Ana', phone: '(11) 98765-4321' } as UserInfo;
const signIn = (errorProtocol?: boolean | string): AuthenticationAction => ({
  type: 'SIGN_IN',
  token: {
    tokenAdditionalParameters: {
      initialInfo: { userInfo: ana },
      errorProtocol,
      protocolNumber: '20261226000123',
    },
  },
  isRedirectFlowLogin: false,
  isEnableAuthenticationMetrics: false,
});
const flags = (hasAlreadyOnboard: boolean, viewed: boolean): AuthenticationAction[] => [
  { type: 'HAS_ALREADY_ONBOARD', hasAlreadyOnboard },
  { type: 'HAS_PERMISSIONS_WARNING_ALREADY_VIEWED', hasPermissonWarningAlreadyViewed: viewed },
];

test.each([
  [undefined, false],
  [null, false],
  [false, false],
  ['', false],
  [0, false],
  ['false', false],
  ['False', true],
  ['true', true],
  [true, true],
  [1, true],
])('a protocol flag of %p is an error: %p', (value, expected) => {
  expect(isProtocolError(value)).toBe(expected);
});

const splash: AuthenticationAction = { type: 'SPLASH_FINISHED' };
test.each<[string, string, AuthenticationAction[], Partial<AuthenticationState>]>([
  [
    'a first start on Android warns of the permissions before the introduction',
    'android',
    [...flags(false, false), splash],
    { showPermissionsWarning: true, showOnboard: true },
  ],
  [
    'a first start on iOS begins with the introduction',
    'ios',
    [...flags(false, false), splash],
    { showPermissionsWarning: false, showOnboard: true },
  ],
  [
    'whoever knows the introduction sees neither, also after a sign-out has cleared the other flag',
    'android',
    [...flags(true, false), splash],
    { showPermissionsWarning: false, showOnboard: false },
  ],
  [
    'the end of the introduction opens the sign-in',
    'android',
    [...flags(false, true), splash, { type: 'SET_ONBOARD_FINISHED' }],
    { showOnboard: false, isEnabledToStartLogin: true, isLoading: false },
  ],
  [
    'a sign-in without an error flag',
    'android',
    [{ type: 'START', contextLogin: 'varejo' }, signIn('false')],
    {
      isSignedIn: true,
      isLoading: false,
      userInfo: ana,
      loginProtocol: '20261226000123',
      contextLogin: 'varejo',
      error: false,
    },
  ],
  [
    'a start without a segment forgets the last one',
    'android',
    [
      { type: 'START', contextLogin: 'pme' },
      { type: 'START', resetStack: true },
    ],
    { contextLogin: '', resetStack: true, isLoading: true },
  ],
  [
    'failed sign-ins and failed loads count together',
    'android',
    [{ type: 'ERROR_SIGN_IN' }, { type: 'ERROR_FETCHING_INITIAL_INFO' }, signIn(true)],
    { fetchErrorCount: 3, isSignedIn: false, fetchingInitialInfoError: true, signInError: false },
  ],
  [
    'a cancelled sign-in starts the count anew',
    'android',
    [{ type: 'ERROR_SIGN_IN' }, { type: 'CANCEL' }],
    { fetchErrorCount: 0, isCancelled: true, signInError: false },
  ],
  [
    'a new phone number leaves the rest of the customer as it was',
    'android',
    [
      signIn(),
      {
        type: 'UPDATE_USER',
        token: { tokenAdditionalParameters: { initialInfo: { userInfo: { phone: '1' } } } },
      },
    ],
    { userInfo: { ...ana, phone: '1' } },
  ],
])('%s', (_, platform, actions, expected) => {
  expect(after(actions, platform)).toMatchObject(expected);
});

test('an action that changes nothing gives the same record, so nothing is drawn again', () => {
  const state = after([splash]);
  expect(reduceAuthentication(state, splash, 'android')).toBe(state);
});
