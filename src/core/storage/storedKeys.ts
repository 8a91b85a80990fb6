import type { FixoraOrigin, Gpon, Segment } from '../store/records';
import { storage } from './storage';

const text = <Value extends string = string>(key: string) => ({
  read: () => storage.get(key) as Promise<Value | null>,
  write: (value: Value) => storage.set(key, value),
});

export const { read: getContractAsyncStorage, write: setContractAsyncStorage } =
  text<Gpon>('selected_contract');

export const { read: getContextLogin, write: setContextLogin } = text<Segment>('contextLoginKey');

export const { read: getSessionIdAsyncStorage, write: setSessionIdAsyncStorage } =
  text('session_id');

export const { read: getFixoraTraceIdAsyncStorage, write: setFixoraTraceIdAsyncStorage } =
  text('fixora_trace_id');

export const { read: getFixoraOriginAsyncStorage, write: setFixoraOriginAsyncStorage } =
  text<FixoraOrigin>('fixora_origin');

export const { read: getFixoraLastStepAsyncStorage, write: setFixoraLastStepAsyncStorage } =
  text('fixora_last_step');

const PERMISSION_WARNING = 'hasPermissionWarningAlreadyViewed';

export const getPermissionWarningAlreadyViewed = () => storage.getBoolean(PERMISSION_WARNING);

export const setPermissionWarningAlreadyViewed = (viewed: boolean) =>
  storage.setBoolean(PERMISSION_WARNING, viewed);
