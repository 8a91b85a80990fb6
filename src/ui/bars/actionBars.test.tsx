/*
 * Draws the bars, presses one control found by its accessible name and compares what was recorded.
 * The analytics mock, the action and the exit tag all push to the one `calls` array, so a single
 * comparison proves both which tags were sent and that they came before the action. A second table
 * checks when the step label appears.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { Stack } from '@/core/navigation/navigation';

import {
  ActionBarArrow,
  ActionBarChat,
  ActionBarExit,
  ActionBarFixora,
  ActionBarProfile,
  ActionBarWithIcon,
  ActionBarWithImage,
} from './actionBars';

/**
 * Emptied in place before each test, because the mock and the helpers hold on to this same array.
 */
const calls: string[] = [];
jest.mock('@/core/analytics/Analytics', () => ({
  useAnalytics: () => ({ tagClick: (tag: string) => calls.push(tag) }),
}));
const act = () => calls.push('acted');
const tagExit = () => calls.push('exit');
beforeEach(() => calls.splice(0));

// An empty `tagId` means no tag, while a missing one leaves the bar's default. `WithIcon` never
// tags its right control, even with `tagId="x"`; `WithImage` does.
test.each<[bar: string, draw: () => ReactElement, control: string, tags: string[]]>([
  ['WithIcon', () => <ActionBarWithIcon onPressLeft={act} />, 'Voltar', ['btn_voltar']],
  ['WithIcon', () => <ActionBarWithIcon onPressLeft={act} tagId="x" />, 'Voltar', ['x']],
  ['WithIcon', () => <ActionBarWithIcon onPressRight={act} tagId="x" />, 'Compartilhar', []],
  ['Arrow', () => <ActionBarArrow onPress={act} />, 'Voltar', ['btn_voltar']],
  ['Arrow', () => <ActionBarArrow onPress={act} tagId="" />, 'Voltar', []],
  ['WithImage', () => <ActionBarWithImage onPressRight={act} tagId="x" />, 'Compartilhar', ['x']],
  ['Profile', () => <ActionBarProfile onPressRight={act} />, 'Meu perfil', []],
  ['Exit', () => <ActionBarExit onPressExit={act} tagId="x" />, 'Sair', ['x']],
  ['Fixora', () => <ActionBarFixora onPressExit={act} tagExit={tagExit} />, 'Sair', ['exit']],
  [
    'Fixora',
    () => <ActionBarFixora onPressExit={tagExit} hasArrowBack onPressArrowBack={act} />,
    'Voltar',
    ['btn_voltar'],
  ],
  ['Chat', () => <ActionBarChat onPressExitChat={act} />, 'Encerrar conversa', []],
])('%#: the bar %s tags a press as its control asks, then acts', async (_, draw, name, tags) => {
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={'Bar' as never}>{draw}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await userEvent.press(screen.getByRole('button', { name }));
  expect(calls).toEqual([...tags, 'acted']);
});

test.each([
  [0, 5, undefined],
  [3, undefined, undefined],
  [3, 5, 'Etapa 3 de 5'],
])('step %p of %p is shown as %p', async (currentStep, totalStep, label) => {
  // `Exit` does not declare the steps; spreading them passes the type check, and the bar hands all
  // its props on.
  await render(
    <NavigationContainer>
      <ActionBarExit onPressExit={act} {...{ currentStep, totalStep }} />
    </NavigationContainer>,
  );
  expect(screen.queryByLabelText(/^Etapa/)?.props['aria-label']).toBe(label);
});
