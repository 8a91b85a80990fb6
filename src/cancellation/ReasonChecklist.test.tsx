/*
 * Presses boxes in a given order and compares what stays checked, read in list order rather than
 * in order of pressing.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import type { AddonCancelReason } from '@/core/store/records';
import { renderScreen } from '@/test/renderScreen';

import { ReasonChecklist } from './ReasonChecklist';

const reasons = ['A', 'B', 'C', 'D', 'E'].map((nome, posicao) => ({
  nome,
  posicao,
  atendimentoHumano: false,
}));

/**
 * Holds the choice, since the checklist gets it from outside and reports changes.
 */
function Checklist() {
  const [chosen, setChosen] = useState<readonly AddonCancelReason[]>([]);
  return <ReasonChecklist reasons={reasons} chosen={chosen} onChange={setChosen} />;
}

// A fourth reason is ignored until one is unticked. `E`, the last, excludes the others in both
// directions.
test.each([
  ['A B C D', 'A B C'],
  ['A B C B D', 'A C D'],
  ['A B C E', 'E'],
  ['E A', 'A'],
  ['E E', ''],
])('pressing %s leaves %j checked', async (pressed, left) => {
  await renderScreen(<Checklist />);
  for (const name of pressed.split(' '))
    await userEvent.press(screen.getByRole('checkbox', { name }));
  const checked = reasons.filter(({ nome }) =>
    screen.queryByRole('checkbox', { name: nome, checked: true }),
  );
  expect(checked.map(({ nome }) => nome).join(' ')).toBe(left);
});
