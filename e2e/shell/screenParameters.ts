import type { Samples } from '../samples.ts';

export const shell: Samples = {
  parameters: () => ({
    RedirectToAppTessivo: { hasAppInstalled: true },
    RedirectToAppFixora: { hasAppInstalled: false },
  }),
};
