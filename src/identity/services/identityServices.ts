import { get, post } from '@/core/http/client';
import { ENV_CONSTANTS } from '@/core/http/endpoints';
import type { Open } from '@/core/store/records';

import type { AnalysisResultType } from '../ConfirmIdentity';

const { URL } = ENV_CONSTANTS;

/** Whether the CPF, given with its dots and dash, is a customer's. A failure counts as no. */
export const confirmIdentityCheckCpf = (userId: string): Promise<{ valid?: boolean }> =>
  get<{ valid?: boolean }>(URL.CONFIRM_IDENTITY_CPF, { headers: { userId } }).catch(() => ({
    valid: false,
  }));

export type AnalysisStatus = {
  analysisResult?: Open<keyof typeof AnalysisResultType | 'NO_ANALYSIS_FOUND'>;
  receivedDate?: string | null;
};

/** How far the analysis for a CPF, given as its 11 digits, has come. A failure counts as no analysis. */
export const confirmIdentityCheckStatus = (userId: string): Promise<AnalysisStatus> =>
  get<AnalysisStatus>(URL.CONFIRM_IDENTITY_ANALYSIS_STATUS, { headers: { userId } }).catch(() => ({
    cpf: userId,
    analysisResult: 'NO_ANALYSIS_FOUND',
  }));

/** Hands in the photos. Any answer that is not empty means that they have been received. */
export const sendDocument = (body: FormData) =>
  post<unknown>(URL.SEND_DOCUMENT, { body, headers: { 'Content-Type': 'multipart/form-data' } });
