import { SET_LAST_LINK } from './actionTypes';

export const setLastLink = (link: string) => ({ type: SET_LAST_LINK, link }) as const;

/** The link that started the app stays readable for the whole run: this one has been followed. */
const atStart = { lastLink: 'init' };

export const deepLinkReducer = (state = atStart, action: ReturnType<typeof setLastLink>) =>
  action.type === SET_LAST_LINK ? { ...state, lastLink: action.link } : state;
