import { type Inside, type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';

/** Ends whatever was open at a step of the booking, which lives in the stack of the diagnosis. */
export const resetToBooking = (navigation: Pick<Navigation, 'reset'>, step: Inside) =>
  navigateAndClearStack(navigation, 'FixoraOptions', { screen: 'FixoraHomeSub', params: step });
