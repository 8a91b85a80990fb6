import type { RouteName, Routes } from '../src/core/navigation/navigation.tsx';
import type { Contract } from '../src/core/store/records.ts';

export const protocol = { number: '20261226000123', date: '26/12/2026', time: '10:42' };
export const keyValues = [
  { keyName: 'Protocolo', value: protocol.number },
  { keyName: 'Data', value: protocol.date },
];

/** What the look at every screen needs to know of a feature. */
export type Samples = {
  /** What screens are opened with that cannot do without, from the contracts of "ana". */
  parameters: (contracts: Contract[]) => Partial<Routes>;
  /** Screens that wait for an answer are looked at while they wait: this request of theirs gets none. */
  waitingFor?: { [Name in RouteName]?: { method: 'GET' | 'POST'; path: string } };
};
