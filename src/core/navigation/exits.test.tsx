import { act } from '@testing-library/react-native';

import { clear, go, openSampleApp, params, screens, tree } from '@/test/sampleApp';

import { goBackOrHome } from './exits';
import { findRouteEntry, routesNames } from './routesNames';
import { goToFixoraHomeScreen, goToPaymentScreen } from './shortcuts';

const home = 'AppStack[TabNavigationStack[*HomeStack[HomeScreen]]]';

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // of actions that nobody handles
  await openSampleApp();
});

const press = (screen: string) => act(async () => goBackOrHome(screens[screen]!.navigation));

test('back leads to the screen below, and home when a reset has left none', async () => {
  await go('HomeScreen', 'navigate', 'CallSpecialist');
  await press('CallSpecialist');
  expect(tree()).toBe(home);

  await clear('HomeScreen', 'AppStack', { screen: 'CallSpecialist' });
  expect(tree()).toBe('AppStack[CallSpecialist]');
  await press('CallSpecialist');
  expect(tree()).toBe(home);
});

test('the shortcuts leave nothing but their screen open', async () => {
  await go('HomeScreen', 'navigate', 'CancelProduct', { screen: 'CancelProductConfirmation' });
  const { navigation } = screens.CancelProductConfirmation!;
  await act(async () => goToPaymentScreen(navigation, { scrollToPaymentInfo: true }, true));
  expect(tree()).toBe('AppStack[TabNavigationStack[*PaymentStack[PaymentScreen]]]');
  expect(params()).toEqual({ scrollToPaymentInfo: true });

  await act(async () => goToFixoraHomeScreen(screens.PaymentScreen!.navigation));
  expect(tree()).toBe('AppStack[TabNavigationStack[*FixoraStack[FixoraHomeScreen]]]');
  expect(params()).toEqual({ scrollToFixora: true });
});

test('every route has a name of its own, by which its entry is found', () => {
  const entries = Object.values(routesNames);
  const names = entries.map((entry) => (typeof entry === 'string' ? entry : entry.name));
  expect(new Set(names).size).toBe(entries.length);
  expect(names.map(findRouteEntry)).toEqual(entries);
  expect(findRouteEntry('ChangePaymentToCreditCardFeedback')).toEqual({
    name: 'ChangePaymentToCreditCardFeedback',
    tagName: 'cartao_de_credito_sucesso',
    tagFlow: 'alterar_meio_pagamento',
  });
});
