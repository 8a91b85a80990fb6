import type { AxiosInstance, AxiosResponse, InternalAxiosRequestConfig } from 'axios';

import { analytics, startHttpMetric } from '../platform/telemetry';
import {
  getFixoraLastStepAsyncStorage,
  getFixoraOriginAsyncStorage,
  getFixoraTraceIdAsyncStorage,
} from '../storage/storedKeys';

type Request = InternalAxiosRequestConfig & {
  startTime?: number;
  metric?: ReturnType<typeof startHttpMetric>;
};

/** The requests of one diagnosis carry its trace. */
async function requestFixoraTraceId({ url = '', headers }: Request) {
  if (!url.includes('/fixora/')) return;
  const [traceId, origin, lastStep] = await Promise.all([
    getFixoraTraceIdAsyncStorage(),
    getFixoraOriginAsyncStorage(),
    getFixoraLastStepAsyncStorage(),
  ]);
  if (traceId) headers.set('FixoraTraceId', traceId);
  if (origin) headers.set('fixoraOrigin', origin);
  if (lastStep) headers.set('fixoraLastStep', lastStep);
}

function requestLogging(request: Request) {
  const { url, method } = request;
  analytics.logEvent('api_call', { url, method });
  request.startTime = Date.now();
}

function startMetric(request: Request) {
  request.metric = startHttpMetric(request.url ?? '', (request.method ?? '').toUpperCase());
}

function stopMetric({ config, status, headers }: AxiosResponse) {
  const { metric } = config as Request;
  metric?.put({ status, contentType: String(headers['content-type'] ?? '') });
  metric?.stop();
}

const responseLogging =
  (success: boolean) =>
  ({ config, status }: AxiosResponse) => {
    const { url, method, startTime = Date.now() } = config as Request;
    const ellapsedTimeInMilli = Date.now() - startTime;
    analytics.logEvent('api_response', { url, method, ellapsedTimeInMilli, success, status });
  };

/** A step that fails holds up neither the others nor the request. */
async function run<Subject>(steps: ((subject: Subject) => unknown)[], subject: Subject) {
  for (const step of steps) {
    try {
      await step(subject);
    } catch {}
  }
}

/** Measures every call. */
export function addInterceptors({ interceptors }: AxiosInstance) {
  interceptors.request.use(async (request: Request) => {
    await run([requestFixoraTraceId, requestLogging, startMetric], request);
    return request;
  });
  interceptors.response.use(
    async (response) => {
      await run([stopMetric, responseLogging(true)], response);
      return response;
    },
    async (failure) => {
      if (failure?.response) await run([stopMetric, responseLogging(false)], failure.response);
      throw failure;
    },
  );
}
