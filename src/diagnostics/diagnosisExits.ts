import { contextMapping } from '@/core/contact/callCompany';
import { type Navigation, navigateAndClearStack } from '@/core/navigation/navigation';
import { store } from '@/core/store/store';
import { getProtocolNavigationParams } from '@/ui/results/protocolRows';

/** Ends the diagnosis on "Resolvido", with its protocol. */
export const exitToSolved = (navigation: Navigation, flow?: string) =>
  navigateAndClearStack(navigation, 'FixoraOptions', {
    screen: 'FixoraHomeSub',
    params: {
      screen: 'SuccessImageStepFbScreen',
      params: {
        context: contextMapping.fixora,
        flow,
        ...getProtocolNavigationParams(store.getState().fixora.protocolNumber),
      },
    },
  });

/** Ends the diagnosis on the offer to call a specialist. */
export const exitToUnsolved = (navigation: Navigation, flow?: string) =>
  navigateAndClearStack(navigation, 'GenericErrorFbScreen', {
    context: contextMapping.fixora,
    flow,
  });
