/*
 * Settles the identity checks that are still open, one event for each verdict, and lists where
 * every customer stands.
 */
import { customerNames } from '../company/customers.ts';
import type { Topic } from '../topic.ts';
import type { World } from '../world.ts';

/** Ends every analysis that is in progress. */
const decide = (analysisResult: string) => (world: World) => {
  for (const name of customerNames) {
    const { analysis } = world.customer(name);
    // Only an open analysis is decided. After an approval, a rejection finds nothing left to
    // change, so the first verdict stands. Customers without an analysis are passed over.
    if (analysis?.analysisResult === 'IN_PROGRESS') analysis.analysisResult = analysisResult;
  }
};

export const identity = {
  title: 'Identity',
  events: {
    identitiesAreApproved: decide('APPROVED'),
    identitiesAreRejected: decide('REJECTED_OTHER'),
    identitiesAreRejectedAsFraud: decide('REJECTED_FRAUD'),
  },
  // Shows the CPF as well, because a tester has to type it in the app.
  notes: (world) =>
    customerNames.map((name) => {
      const { user, analysis } = world.customer(name);
      return `${name}: CPF ${user.formattedCpf}, ${analysis?.analysisResult ?? 'no analysis'}`;
    }),
} satisfies Topic;
