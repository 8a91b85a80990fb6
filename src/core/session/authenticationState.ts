import type {
  InitialInfo,
  InventoryProduct,
  ProductInventory,
  Segment,
  UserInfo,
} from '../store/records';

/** What decides which group of screens exists, and who is signed in. */
export type AuthenticationState = {
  /** A sign-in or a load of the initial info is under way. */
  isLoading: boolean;
  isSignedIn: boolean;
  loginProtocol: string | null;
  userInfo: UserInfo | null;
  provisioning?: boolean;
  showOnboard: boolean;
  showPermissionsWarning: boolean;
  isSplashFinished: boolean;
  isMaintenanceActive: boolean;
  isEnabledToStartLogin: boolean;
  /** The segment of the last sign-in; any other start clears it. */
  contextLogin: Segment | '';
  /** Failed sign-ins and failed loads in a row. */
  fetchErrorCount: number;
  isCancelled?: boolean;
  signInError?: boolean;
  fetchingInitialInfoError?: boolean;
  error?: boolean;
  resetStack?: boolean;
  hasAlreadyOnboard?: boolean;
  hasPermissonWarningAlreadyViewed?: boolean;
  showOnlyLegacy?: boolean;
  showOnlyUnknownStatus?: boolean;
  showMultiStatusProducts?: boolean;
  products?: InventoryProduct[];
  hasLegacy?: boolean;
};

/** What the session reads of a token record; the answers of the backend are brought into this shape. */
export type SessionToken = {
  tokenAdditionalParameters?: {
    initialInfo?: Partial<Omit<InitialInfo, 'userInfo'>> & { userInfo?: Partial<UserInfo> };
    errorProtocol?: InitialInfo['errorProtocol'];
    productInventory?: ProductInventory;
    protocolNumber?: string | null;
  };
};

type Start = { contextLogin?: Segment; resetStack?: boolean };
type Payloads = {
  START: Start;
  ENSURE_STILL_SIGNED_IN: Start;
  ENABLE_START_LOGIN: object;
  CANCEL: object;
  SIGN_IN: {
    token: SessionToken;
    isRedirectFlowLogin: boolean;
    isEnableAuthenticationMetrics: boolean;
  };
  RESTORE_TOKEN: { token?: SessionToken; isEnableAuthenticationMetrics: boolean };
  UPDATE_USER: { token: SessionToken };
  SIGN_OUT: object;
  ERROR_SIGN_IN: object;
  ERROR_FETCHING_INITIAL_INFO: object;
  HAS_ALREADY_ONBOARD: { hasAlreadyOnboard: boolean };
  SET_ONBOARD_FINISHED: object;
  SPLASH_FINISHED: object;
  HAS_PERMISSIONS_WARNING_ALREADY_VIEWED: { hasPermissonWarningAlreadyViewed: boolean };
  IS_MAINTENANCE_ACTIVE: object;
  ONLY_LEGACY: object;
  ONLY_UNKNOWN_STATUS: { products?: InventoryProduct[] };
  MULTI_STATUS_PRODUCTS: { products?: InventoryProduct[]; hasLegacy: boolean };
  RESET_LEGACY: { isRedirectFlowLogout?: boolean };
};
export type ActionType = keyof Payloads;
export type ActionOf<Type extends ActionType> = { type: Type } & Payloads[Type];
export type AuthenticationAction = { [Type in ActionType]: ActionOf<Type> }[ActionType];

export const initialAuthenticationState = (platform: string): AuthenticationState => ({
  isLoading: true,
  isSignedIn: false,
  loginProtocol: null,
  userInfo: null,
  showOnboard: false,
  showPermissionsWarning: platform !== 'ios',
  isSplashFinished: false,
  isMaintenanceActive: false,
  isEnabledToStartLogin: false,
  contextLogin: '',
  fetchErrorCount: 0,
});

/** The backend sends this flag as a boolean or as a text; of all texts only "" and "false" mean no error. */
export const isProtocolError = (value: unknown) => Boolean(value) && value !== 'false';

export function hasInitialInfoError(token?: SessionToken) {
  const { initialInfo, errorProtocol } = token?.tokenAdditionalParameters ?? {};
  return (
    Boolean(initialInfo?.errorContracts) ||
    isProtocolError(errorProtocol) ||
    Boolean(initialInfo?.errorUserInfo)
  );
}

const noErrors = {
  isCancelled: false,
  signInError: false,
  fetchingInitialInfoError: false,
  error: false,
};

const start = ({ contextLogin, resetStack }: Start) => ({
  ...noErrors,
  isEnabledToStartLogin: false,
  contextLogin: contextLogin ?? ('' as const),
  ...(contextLogin && { userInfo: null, loginProtocol: null }), // somebody else may be signing in
  resetStack,
});

const signedOut = {
  ...noErrors,
  isEnabledToStartLogin: true,
  isSignedIn: false,
  isLoading: false,
  resetStack: false,
  fetchErrorCount: 0,
};

/** The customer and the outcome of a sign-in or of a restored session. */
function session(state: AuthenticationState, token?: SessionToken) {
  const { initialInfo, protocolNumber } = token?.tokenAdditionalParameters ?? {};
  const error = hasInitialInfoError(token);
  return {
    ...noErrors,
    userInfo: (initialInfo?.userInfo as UserInfo | undefined) ?? null,
    loginProtocol: protocolNumber ?? null,
    provisioning: initialInfo?.provisioning,
    isSignedIn: token !== undefined && !error,
    isEnabledToStartLogin: false,
    resetStack: false,
    fetchingInitialInfoError: error,
    error,
    fetchErrorCount: error ? state.fetchErrorCount + 1 : 0,
  };
}

/** One row for each action: the fields that it changes. */
const changes: {
  [Type in ActionType]: (
    state: AuthenticationState,
    action: Payloads[Type],
    platform: string,
  ) => Partial<AuthenticationState>;
} = {
  START: (_, action) => ({ ...start(action), isLoading: true }),
  ENSURE_STILL_SIGNED_IN: (_, action) => ({ ...start(action), isLoading: false }),
  ENABLE_START_LOGIN: () => signedOut,
  CANCEL: () => ({
    ...noErrors,
    isCancelled: true,
    isLoading: false,
    isEnabledToStartLogin: false,
    resetStack: false,
    fetchErrorCount: 0,
  }),
  SIGN_IN: (state, { token, isRedirectFlowLogin }) => ({
    ...session(state, token),
    isLoading: isRedirectFlowLogin,
    showOnboard: false,
  }),
  RESTORE_TOKEN: (state, { token }) => ({ ...session(state, token), isLoading: false }),
  UPDATE_USER: ({ userInfo }, { token }) => ({
    userInfo: {
      ...userInfo,
      ...token.tokenAdditionalParameters?.initialInfo?.userInfo,
    } as UserInfo,
  }),
  SIGN_OUT: () => signedOut,
  ERROR_SIGN_IN: ({ fetchErrorCount }) => ({
    signInError: true,
    error: true,
    isSignedIn: false,
    isLoading: false,
    fetchingInitialInfoError: false,
    isEnabledToStartLogin: false,
    resetStack: false,
    fetchErrorCount: fetchErrorCount + 1,
  }),
  ERROR_FETCHING_INITIAL_INFO: ({ fetchErrorCount }) => ({
    fetchingInitialInfoError: true,
    error: true,
    isSignedIn: false,
    isLoading: false,
    signInError: false,
    resetStack: false,
    fetchErrorCount: fetchErrorCount + 1,
  }),
  HAS_ALREADY_ONBOARD: (_, { hasAlreadyOnboard }) => ({ hasAlreadyOnboard }),
  SET_ONBOARD_FINISHED: () => ({
    showOnboard: false,
    isEnabledToStartLogin: true,
    isLoading: false,
  }),
  SPLASH_FINISHED: ({ hasPermissonWarningAlreadyViewed }) => ({
    isSplashFinished: true,
    showPermissionsWarning: hasPermissonWarningAlreadyViewed !== true,
  }),
  HAS_PERMISSIONS_WARNING_ALREADY_VIEWED: (
    { hasAlreadyOnboard },
    { hasPermissonWarningAlreadyViewed },
    platform,
  ) => ({
    // iOS asks for none of these permissions, and whoever finished the onboarding has seen the warning before it.
    hasPermissonWarningAlreadyViewed:
      hasAlreadyOnboard === true || platform === 'ios' || hasPermissonWarningAlreadyViewed,
    showOnboard: hasAlreadyOnboard !== true,
    showPermissionsWarning: false,
  }),
  IS_MAINTENANCE_ACTIVE: () => ({ isMaintenanceActive: true, isLoading: false }),
  ONLY_LEGACY: () => ({ showOnlyLegacy: true, isLoading: false }),
  ONLY_UNKNOWN_STATUS: (_, { products }) => ({
    showOnlyUnknownStatus: true,
    isLoading: false,
    products,
  }),
  MULTI_STATUS_PRODUCTS: (_, { products, hasLegacy }) => ({
    showMultiStatusProducts: true,
    isLoading: false,
    products,
    hasLegacy,
  }),
  RESET_LEGACY: (_, { isRedirectFlowLogout = false }) => ({
    showMultiStatusProducts: false,
    showOnlyLegacy: false,
    showOnlyUnknownStatus: false,
    isLoading: isRedirectFlowLogout,
  }),
};

/** The next state; the same record when the action changes nothing, so that nobody draws again for it. */
export function reduceAuthentication(
  state: AuthenticationState,
  action: AuthenticationAction,
  platform: string,
): AuthenticationState {
  const change = changes[action.type] as (typeof changes)['START'];
  const next = { ...state, ...change(state, action as ActionOf<'START'>, platform) };
  const fields = Object.keys(next) as (keyof AuthenticationState)[];
  return fields.some((field) => next[field] !== state[field]) ? next : state;
}
