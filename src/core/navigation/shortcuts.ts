import type { Gpon } from '../store/records';
import { exitToTab, inTab } from './exits';
import { type Navigation, navigateAndClearStack, type RouteName, type Routes } from './navigation';

type Navigator = Pick<Navigation, 'navigate' | 'reset'>;

/** Goes to the route; with `isClearStack` nothing else stays open. */
function navToScreen<Name extends RouteName>(
  navigation: Navigator,
  isClearStack: boolean | undefined,
  routeName: Name,
  params?: Routes[Name],
) {
  if (isClearStack) navigateAndClearStack(navigation, routeName, params);
  (navigation.navigate as (name: Name, params?: Routes[Name]) => void)(routeName, params);
}

export const goToAddressFeedbackByStack = (
  navigation: Navigator,
  type: string,
  tagName?: string,
  tagFlow?: string,
) =>
  navToScreen(navigation, false, 'ChangeAddressStack', {
    screen: 'ChangeAddressFeedback',
    params: { type, tagName, tagFlow },
  });

export const goToPaymentFeedback = (
  navigation: Navigator,
  type: string,
  userInfo?: object,
  changePaymentInfo?: object,
  tagName?: string,
  tagFlow?: string,
) =>
  navToScreen(navigation, false, 'FeedbackChangePaymentMethod', {
    type,
    userInfo,
    changePaymentInfo,
    tagName,
    tagFlow,
  });

/**
 * The More tab opens the requests of the given contract. The second argument has no effect: what was open stays
 * below. A flow that has ended leaves by `exitToRequests`.
 */
export const goToHistoryByTabNavStack = (
  navigation: Navigator,
  _?: boolean,
  notificationContract?: Gpon,
) =>
  navToScreen(navigation, false, 'TabNavigationStack', {
    screen: 'MoreStack',
    params: {
      screen: 'MoreScreen',
      params: { navigateToRequestHistory: true, notificationContract },
    },
  });

/** Support, scrolled to the diagnoses. */
export const goToFixoraHomeScreen = (navigation: Navigator) =>
  exitToTab(navigation, 'FixoraStack', {
    screen: 'FixoraHomeScreen',
    params: { scrollToFixora: true },
  });

/** @public The way to the choice of a mean for a caller that has opened the change order itself. */
export const goToChangePaymentMethodV2Screen = (
  navigation: Navigator,
  params?: Routes['ChangePaymentMethodV2'],
  isClearStack = false,
) =>
  navToScreen(navigation, isClearStack, 'ChangePaymentMethodStack', {
    screen: 'ChangePaymentMethodV2',
    params,
  });

export const goToPaymentScreen = (
  navigation: Navigator,
  params?: Routes['PaymentScreen'],
  isClearStack = false,
) =>
  navToScreen(
    navigation,
    isClearStack,
    'AppStack',
    inTab('PaymentStack', { screen: 'PaymentScreen', params }),
  );
