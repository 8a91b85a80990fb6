import type { World } from './world.ts';

/** One section of the simulator's page. */
export type Topic = {
  title: string;
  /** What a person or a test lets happen at the company, at the banks or in time; each has a button. */
  events: Record<string, (world: World) => void>;
  /** What a person needs to know, a line each; plain text. */
  notes?: (world: World) => string[];
};
