import { optionalNativeModule } from './optionalNativeModule';

interface HttpMetric {
  putAttribute(name: string, value: string): void;
  start(): void;
  setResponseCode(status: number): void;
  stop(): void;
}

/**
 * Reports backend requests as performance metrics. The reported duration is always about 0 ms, because `APIService`
 * starts the metric only after the response has arrived. Without the native module, nothing is reported.
 */
export interface HttpMetrics {
  newMetric(url: string, method: string): HttpMetric;
}

interface Service {
  report(metric: {
    url: string;
    method: string;
    status: number;
    milliseconds: number;
    attributes: Record<string, string>;
  }): void;
}

export const httpMetrics: HttpMetrics = {
  newMetric(url, method) {
    const attributes: Record<string, string> = {};
    let started = Date.now();
    let status = 0;
    return {
      putAttribute: (name, value) => {
        attributes[name] = value;
      },
      start: () => {
        started = Date.now();
      },
      setResponseCode: (code) => {
        status = code;
      },
      stop: () =>
        optionalNativeModule<Service>('HttpMetrics')?.report({
          url,
          method,
          status,
          milliseconds: Date.now() - started,
          attributes,
        }),
    };
  },
};
