import { SET_ALERTS_BLOCK_MESSAGE } from './actionTypes';
import type { AlertBlockMessage } from './records';

export type AlertBlockMessageSelectorState = { blockMessages?: AlertBlockMessage[] };

export const setAlertsBlockMessage = (blockMessages?: AlertBlockMessage[]) =>
  ({ type: SET_ALERTS_BLOCK_MESSAGE, blockMessages }) as const;

const atStart: AlertBlockMessageSelectorState = {};

export const alertsBlockMessagesReducer = (
  state = atStart,
  action: ReturnType<typeof setAlertsBlockMessage>,
): AlertBlockMessageSelectorState =>
  action.type === SET_ALERTS_BLOCK_MESSAGE
    ? { ...state, blockMessages: action.blockMessages }
    : state;
