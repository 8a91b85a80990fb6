import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentType, useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { container } from '@/core/navigation/navigation';
import { Authentication } from '@/core/session/Authentication';
import { store } from '@/core/store/store';
import { renderScreen, wait } from '@/test/renderScreen';

import { DynamicFeedBack } from './DynamicFeedBack';
import { DynamicFeedbackV2 } from './DynamicFeedbackV2';
import { DynamicFeedbackV2BaseConfig, templateConfigs } from './DynamicFeedbackV2BaseConfig';
import { type FeedbackTable, resultScreen, resultScreenByType } from './resultScreen';

const calls: unknown[] = [];
const log = (name: string) => (context?: { params?: object }) =>
  calls.push([name, context?.params]);

const results = {
  REFUSED: {
    title: 'Não foi possível',
    topButtonTitle: 'ligar',
    onPressTopButton: ({ askToCall }) => askToCall(),
    bottomButtonTitle: 'histórico',
    onPressBottomButton: log('history'),
    onConfirmAction: log('call'),
    onLeaveButtonClick: ({ navigation }) => navigation.goBack(),
    onMountAction: log('seen'),
  },
} satisfies FeedbackTable;

const open = (Screen: ComponentType<never>, params: object = {}) => {
  const Tested = Screen as ComponentType<object>;
  return renderScreen(
    <Provider store={store}>
      <Authentication>
        <Tested {...{ navigation: container, route: { params } }} />
      </Authentication>
    </Provider>,
  );
};
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});

test('a row of a table speaks, acts once it is seen or pressed, and can be left', async () => {
  const params = {
    type: 'REFUSED',
    title: 'hidden by the title of the row',
    keyValues: [{ keyName: 'Protocolo', value: '42' }],
  };
  await open(resultScreenByType(results), params);
  expect(screen.getByText('Não foi possível')).toBeTruthy();
  expect(screen.getByText('42')).toBeTruthy();

  await press('Histórico');
  expect(calls).toEqual([
    ['seen', params],
    ['history', params],
  ]);
  await press('Sair');
  expect(container.getCurrentRoute()?.name).toBe('AppStack');
});

test('a call to the company begins when the customer has agreed to it', async () => {
  await open(resultScreen(results.REFUSED));
  await press('Ligar');
  await wait(300);
  expect(calls).toEqual([['seen', {}]]);
  await press('Prosseguir pra ligação');
  await wait(300);
  expect(calls).toContainEqual(['call', {}]);
});

const familyOfNone = templateConfigs<object, never>({});
test.each<[string, ComponentType<never>]>([
  ['type', resultScreenByType(results)],
  [
    'option',
    () => <DynamicFeedbackV2 {...familyOfNone('x' as never, {}, {} as never, {} as never)} />,
  ],
])('a result of an unknown %s leads home', async (_, Screen) => {
  await open(Screen, { type: 'toString' });
  expect(screen.getByRole('heading')).toBeTruthy();
  await press('Ir pra tela inicial');
  expect(container.getRootState()?.routes).toMatchObject([{ name: 'AppStack' }]);
});

test('props win over the result, whose handlers get what the screen names', async () => {
  const params = {
    title: 'Pronto',
    topButtonTitle: 'continuar',
    onPressTopButton: (context: object) => calls.push(Object.keys(context)),
    onPressChatButton: log('chat'),
    onMountAction: (given: unknown) => calls.push(given),
  };
  const Screen = () => (
    <DynamicFeedBack
      route={{ params }}
      title="Tudo certo"
      onMountArgs="seen"
      onPressTopButtonArgs={{ isCompany: true }}
    />
  );
  await open(Screen);
  expect(screen.getByText('Tudo certo')).toBeTruthy();
  expect(screen.queryByText('Chat com atendente')).toBeNull();
  await press('Continuar');
  expect(calls).toEqual(['seen', ['navigation', 'isCompany']]);
});

test('a configuration of the second generation reads its parameters while it is built', async () => {
  class Requested extends DynamicFeedbackV2BaseConfig<{ speed: string }> {
    createConfig() {
      return {
        title: `Agora com ${this.getParams().speed}`,
        onComponentDidMount: () => log('focus')(),
      };
    }
  }
  const getTemplateConfig = templateConfigs({ REQUESTED: Requested });
  const rows = [{ keyName: 'Protocolo', value: '42' }];
  const given = [{ speed: '500 MEGA' }, {} as never, {} as never, rows] as const;
  await open(() => <DynamicFeedbackV2 {...getTemplateConfig('REQUESTED', ...given)} />);
  expect(screen.getByText('Agora com 500 MEGA')).toBeTruthy();
  expect(screen.getByLabelText('Copiar Protocolo')).toBeTruthy();

  await act(async () => container.dispatch(StackActions.push('AppStack')));
  await act(async () => container.goBack());
  expect(calls).toHaveLength(2);
});

test('a result is reported once, and again when another takes its place', async () => {
  const seen: string[] = [];
  let show: (result: { title: string }) => void = () => {};
  function Changing() {
    const [result, setResult] = useState({ title: 'Aguarde' });
    useEffect(() => void (show = setResult), []);
    return (
      <DynamicFeedBack
        route={{ params: { ...result, onMountAction: () => seen.push(result.title) } }}
      />
    );
  }
  await open(Changing);
  for (const title of ['Aguarde', 'Pronto']) await act(async () => show({ title }));
  expect(seen).toEqual(['Aguarde', 'Pronto']);
});
