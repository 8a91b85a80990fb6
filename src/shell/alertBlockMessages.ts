import { get } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { AlertBlockMessage } from '@/core/store/records';

/** Alerts that ask for new contact data. */
export const AlertBlockMessageConstants = {
  changeWhatsapp: 'NAVIGATE_TO_CHANGE_WHATSAPP',
  changeEmail: 'NAVIGATE_TO_CHANGE_EMAIL',
  changeBothContacts: 'NAVIGATE_TO_USER_PROFILE',
} as const;
const { changeWhatsapp, changeEmail, changeBothContacts } = AlertBlockMessageConstants;

/** The alerts as the backend sends them, or as the store holds them. */
export type Alerts = { blockMessages?: AlertBlockMessage[] | null };

export const fetchShowAlertBlockMessage = () =>
  get<Alerts | undefined>(ENV_CONSTANTS.URL.ALERTS_BLOCK_MESSAGES);

const shown =
  (...actions: AlertBlockMessage['primaryAction'][]) =>
  (alerts?: Alerts) =>
    alerts?.blockMessages?.filter(
      ({ shouldDisplay, primaryAction }) =>
        shouldDisplay === true && actions.includes(primaryAction),
    );

export const getBlockMessagesForWhatsApp = shown(changeWhatsapp);

export const getBlockMessagesForEmail = shown(changeEmail);

export const getBlockMessageForEmailAndWhatsApp = shown(
  changeEmail,
  changeWhatsapp,
  changeBothContacts,
);

/** The hidden ones, too. */
export const getBlockMessagesWithoutEmailAndWhatsApp = (alerts?: Alerts) =>
  alerts?.blockMessages?.filter(
    ({ primaryAction }) => primaryAction !== changeEmail && primaryAction !== changeWhatsapp,
  );
