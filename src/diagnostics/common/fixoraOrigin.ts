import type { FixoraOrigin } from '@/core/store/records';
import { store } from '@/core/store/store';

const flows: Partial<Record<FixoraOrigin, string>> = {
  slowNetwork: 'diagnostico_internet_lenta',
  noNetwork: 'diagnostico_sem_conexao',
  freqDisconnections: 'diagnostico_internet_caindo',
};

/** The analytics flow of a problem tile, by default of the diagnosis under way. An empty one changes no flow. */
export const diagnosisFlow = (origin = store.getState().fixora.origin) =>
  (origin && flows[origin]) ?? '';

export const isDiagnosisFlow = (flow: string) => Object.values(flows).includes(flow);
