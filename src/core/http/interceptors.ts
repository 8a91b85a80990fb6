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

function responseLogging({ config, status }: AxiosResponse, success: boolean) {
  const { url, method, startTime = Date.now() } = config as Request;
  const ellapsedTimeInMilli = Date.now() - startTime;
  analytics.logEvent('api_response', { url, method, ellapsedTimeInMilli, success, status });
}

/** Measures every call. None of these steps may make a request fail. */
export function addInterceptors({ interceptors }: AxiosInstance) {
  interceptors.request.use(async (request: Request) => {
    try {
      await requestFixoraTraceId(request);
      requestLogging(request);
      startMetric(request);
    } catch {}
    return request;
  });

  function onResponse(response: AxiosResponse, success: boolean) {
    try {
      stopMetric(response);
      responseLogging(response, success);
    } catch {}
  }
  interceptors.response.use(
    (response) => {
      onResponse(response, true);
      return response;
    },
    async (failure) => {
      if (failure?.response) onResponse(failure.response, false);
      throw failure;
    },
  );
}
