/*
 * Pins the forms in which names, labels and values are reported, both by calling the normalising
 * functions directly and by spying on the telemetry service that receives the events.
 */
import { analytics } from '../platform/telemetry';
import { genericScreenName, logEvent, normalizeTag, normalizeTagProperty } from './events';

test('labels and values are reported in forms of their own', () => {
  expect(normalizeTag('Pagar agora?')).toBe('pagar_agora');
  expect(normalizeTag('Não consigo,\n  obrigado')).toBe('nao_consigo_obrigado');
  expect(normalizeTagProperty('Débito-Automático (2x)')).toBe('debito-automatico_(2x)');
});

test('a screen is reported as a view and as an event', () => {
  const logged = jest.spyOn(analytics, 'logEvent');
  const viewed = jest.spyOn(analytics, 'logScreenView');
  genericScreenName('Minha Conta');
  expect(viewed).toHaveBeenCalledWith('minha_conta', { screen_name: 'minha_conta' });
  expect(logged).toHaveBeenCalledWith('screenView', { screen_name: 'minha_conta' });
  // The label is normalised to "a_b", while the event's name keeps its capital and the number
  // passes unchanged.
  logEvent('Compra', { value: 2, label: 'A. B' });
  expect(logged).toHaveBeenLastCalledWith('Compra', { value: 2, label: 'a_b' });
});
