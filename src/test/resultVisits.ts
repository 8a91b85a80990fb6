import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  container,
  type Inside,
  navigateAndClearStack,
  type RouteName,
} from '@/core/navigation/navigation';

export type Visit = { path: string[]; params?: object };

/** Ends whatever was open at a result, as a flow does that leads there. */
const open = ({ path, params }: Visit) =>
  act(async () => {
    const inside = path.reduceRight<object | undefined>(
      (inner, name) => ({ screen: name as RouteName, params: inner }),
      params,
    );
    navigateAndClearStack(container, 'AppStack', inside as Inside);
  });

async function findFault() {
  if (!container.isReady()) return 'cannot be drawn';
  const result = container.getCurrentRoute();
  const words = screen.getAllByText(/./).map(({ children }) => children.map(String).join(''));
  const gap = words.find((text) => /\{|undefined|null|NaN/.test(text));
  if (gap !== undefined) return `says "${gap}"`;

  const buttons = screen.getAllByRole('button');
  if (words.length === buttons.length) return 'says nothing';
  for (const button of buttons) {
    await fireEvent.press(button);
    if (container.getCurrentRoute()?.key !== result?.key) return undefined;
  }
  return 'leads nowhere';
}

/** Looks at results in the open app: each has to say something whole, and to lead on. */
export async function findFaultyResults(visits: Visit[]) {
  const faults: Record<string, string> = {};
  for (const visit of visits) {
    await open(visit);
    const fault = await findFault();
    if (fault !== undefined) faults[JSON.stringify(visit)] = fault;
  }
  return faults;
}
