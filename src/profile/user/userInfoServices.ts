import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Protocol } from '@/core/store/records';

const { URL } = ENV_CONSTANTS;

export const updateChannel = (body: { email: boolean; whatsapp: boolean }) =>
  post(URL.CHANGE_CHANNEL_PREFERENCE, { body });

/** Good for one visit to the page on which the password is changed. */
export const getPasswordChangeToken = () =>
  get<{ token?: string } | undefined>(URL.CHANGE_PASSWORD_TOKEN);

export const getPasswordChangeProtocol = () =>
  get<Protocol | undefined>(URL.CHANGE_PASSWORD_PROTOCOL);

/** Takes the eleven digits alone. */
export const updateUserPhone = (phone: string) =>
  post<{ protocol?: Protocol } | undefined>(URL.CHANGE_PHONE, { body: { phone } });

/** The backend judges the address, and sends a code to it. */
export const sendMailToGetToken = (email: string) =>
  post<{ isValidationError?: boolean; isEqualEmailError?: boolean } | undefined>(
    URL.CHANGE_EMAIL_TOKEN,
    { body: { email } },
  );

export const updateEmail = (token: string) =>
  post<{ code?: string; protocol?: Protocol } | undefined>(URL.CHANGE_EMAIL, { body: { token } });
