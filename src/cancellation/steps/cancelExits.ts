import { type Inside, type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';

import type { CancelResultParams } from './cancelParams';

type Navigator = Pick<Navigation, 'reset'>;

/** Leaves one screen of the cancellation open and nothing below it, so that no way leads back. */
export const resetTo = (navigation: Navigator, place: Inside) =>
  navigateAndClearStack(navigation, 'CancelProduct', place);

export const showResult = (navigation: Navigator, params: CancelResultParams) =>
  resetTo(navigation, { screen: 'CancelProductFeedback', params });

export const giveUp = (navigation: Navigator) =>
  showResult(navigation, { type: 'GAVE_UP_CANCELLATION_CUSTOMER' });
