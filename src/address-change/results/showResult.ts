import type { AnalyticsValue } from '@/core/analytics/tracker';
import { type Navigation, navigateAndClearStack, type Routes } from '@/core/navigation/navigation';
import { tagFlows } from '@/core/navigation/routesNames';

import { NOT_FOUND_COMPLEMENT } from '../changeAddressResultTypes';

type Navigator = Pick<Navigation, 'reset'>;
type Params = Routes['ChangeAddressFeedback'];

/** The result takes the place of the steps that led to it. */
export const showResult = (navigation: Navigator, params: Params) =>
  navigateAndClearStack(navigation, 'ChangeAddressFeedback', params);

/** The result takes the place of everything that is open. */
export const showOnlyResult = (navigation: Navigator, params: Params) =>
  navigateAndClearStack(navigation, 'ChangeAddressStack', {
    screen: 'ChangeAddressFeedback',
    params,
  });

export function showComplementNotFound(navigation: Navigator, analytics: AnalyticsValue) {
  showOnlyResult(navigation, { type: NOT_FOUND_COMPLEMENT });
  analytics.changeScreen('nao_conseguiu_encontrar_complemento', tagFlows.changeAddress);
}
