import { analytics } from '../../platform/analytics';
import { crashReports } from '../../platform/crashReports';
import { os } from '../../platform/os';
import { rating } from '../../platform/rating';
import { toast } from '../../platform/toast';
import { sendErrorToFirebase } from './sendErrorToFirebase';
import { withoutUrlParams } from './withoutUrlParams';

type Fields = Record<string, unknown>;

interface ErrorLog {
  /** A toast is shown unless this field is false. */
  showMessage?: boolean | null;
  /** The error is sent to the crash reports unless this field is false. The name is misleading. */
  addEvent?: boolean;
  /** Text of the toast. The customer sees no other field of this object. */
  errMsg?: string;
  type?: string;
  error?: unknown;
  respStatus?: number | string;
  funcName?: string;
  fileName?: string;
}

const errorTypes = { CATCH: 'CATCH', API: 'API', LOGIC: 'LOGIC', ERROR: 'ERROR' } as const;
const apiEventType = { REQUEST: 'API_REQUEST', RESPONSE: 'API_RESPONSE', ABORT: 'API_ABORT' } as const;
const sdkEventType = {
  SDK_REQUEST: 'SDK_REQUEST',
  SDK_RESPONSE: 'SDK_RESPONSE',
  SDK_LOG_STREAM: 'SDK_LOG_STREAM',
} as const;

/**
 * Fields of payment SDK messages that may be logged. The other fields contain account data and signed payment requests.
 */
const SDK_FIELDS =
  /^(payload_)?(type|event|requestId|action|status|error(Code|Message|Description)?|gatewayResponse(Code|Message)|gatewayTransactionId|response(Code|Message))$/;

/** Makes a logging function safe to call from error handlers: the function never throws. */
const quietly =
  <Args extends unknown[]>(operation: (...args: Args) => void) =>
  (...args: Args): void => {
    try {
      operation(...args);
    } catch {
      // An event that can't be logged is lost.
    }
  };

/**
 * Prepares the fields of an event for logging: removes URL parameters, and converts errors to their text, because an
 * error object can contain a whole response.
 */
const recordable = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      typeof value === 'string' || value instanceof Error ? withoutUrlParams(String(value)) : value,
    ]),
  );

const recorder = (eventName: string) =>
  quietly((fields: Fields) => analytics.event(eventName, recordable(fields)));

const consoleLogger = quietly((...values: unknown[]) => {
  if (process.env.NODE_ENV === 'development') console.debug(...values);
});

const statusEvent = quietly((event: Fields & { statusKey: string; statusValue?: unknown }) => {
  try {
    consoleLogger('Status', event);
    analytics.event('Status', recordable(event));
  } catch (error) {
    crashReports.record(`Error in statusEvent in EventLogger, ${error}`);
  }
});

function crashReportOf({
  type,
  error = '',
  respStatus = '',
  funcName = '',
  fileName = '',
}: ErrorLog): unknown {
  switch (type) {
    case errorTypes.CATCH:
      return `Error in ${funcName} in ${fileName} | ${error}`;
    case errorTypes.API:
      return `Resp ${respStatus} in ${funcName} in ${fileName}`;
    case errorTypes.LOGIC:
      return `Error in logic for ${funcName} in ${fileName} | ${error}`;
    case errorTypes.ERROR:
      return error;
  }
}

const errorLog = quietly((log: ErrorLog = {}) => {
  if (log.showMessage ?? true) toast.show(log.errMsg ?? 'Error in Service', 'long');
  if (log.addEvent === false) return;
  const report = crashReportOf({ ...log, type: log.type ?? errorTypes.CATCH });
  if (report === undefined) return;
  consoleLogger(report);
  sendErrorToFirebase(report);
});

/** Asks the customer to rate the app in the store. Call this function after a success. */
const handleRating = quietly((skip: boolean = false, pageName: string = '') => {
  if (skip) return;
  if (os.name === 'ios') return rating.iOSAppRating();
  try {
    rating.rate((success, reason) =>
      statusEvent({
        statusKey: 'PlayStoreRating',
        statusValue: success ? 'success' : 'failed',
        pageName,
        ...(success ? {} : { reason }),
      }),
    );
  } catch (error) {
    errorLog({ showMessage: false, error, fileName: pageName, funcName: 'handleRating' });
  }
});

/** Logging functions for analytics events and errors. Never log a PIN, a token, a card number or a request body. */
export const EventLogger = {
  errorTypes,
  apiEventType,
  sdkEventType,
  upiEventName: 'UPI',

  actionEvent: recorder('Action'),
  pageEvent: recorder('Page'),
  errorEvent: recorder('Error'),
  statusEvent,
  errorLog,
  /** Writes to the console in development builds only. */
  consoleLogger,
  handleRating,
  logApi: recorder('Api'),
  logQuorvelUpiSdk: quietly((fields: Fields) =>
    analytics.event(
      'UpiSdk',
      Object.fromEntries(Object.entries(fields).filter(([name]) => SDK_FIELDS.test(name))),
    ),
  ),
  logVynStoreError: quietly(
    ({ error, errMsg, showMessage = true }: { error?: unknown; errMsg?: string; showMessage?: boolean }) => {
      if (errMsg && showMessage) toast.show(errMsg, 'long');
      crashReports.record(error);
    },
  ),
  logTabPress: recorder('TabPress'),
  addUserProperties: quietly((properties: Fields) => analytics.setUserProperties(properties)),
};
