import { flattenObject } from '../../core/helpers/flattenObject';
import { checkInNested, lastNameOf } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { readSdkEvent, type SdkRequest } from './sdkMessages';

const { SDK_REQUEST, SDK_RESPONSE, SDK_LOG_STREAM } = EventLogger.sdkEventType;

/**
 * Paths of the event fields that are logged. All other fields may contain the customer's data. The log only contains
 * the last part of each path. If two paths have the same last part, only the later field is logged.
 */
const loggedPaths = [
  'event',
  'requestId',
  'error',
  'errorCode',
  'errorMessage',
  'payload.action',
  'payload.status',
  'payload.gatewayResponseCode',
  'payload.gatewayResponseMessage',
  'payload.gatewayTransactionId',
  'payload.responseMessage',
  'payload.responseCode',
  'payload.otherInfo',
  'payload.transactionStatus.gatewayResponseMessage',
  'payload.transactionStatus.gatewayResponseCode',
  'payload.transactionStatus.gatewayTransactionId',
  'payload.errorDescription',
  'payload.errorCode',
];

const pick = (paths: readonly string[], record: unknown) =>
  Object.fromEntries(
    paths.flatMap((path) => {
      const [exists, value] = checkInNested(path, record);
      return exists ? [[lastNameOf(path), value]] : [];
    }),
  );

export function logRequest(request: SdkRequest): void {
  EventLogger.logQuorvelUpiSdk({ type: SDK_REQUEST, ...pick(['requestId', 'payload.action'], request) });
}

export function logResponse(text: string): void {
  const event = readSdkEvent(text);
  if (!event) return;
  if (event.event === 'log_stream')
    EventLogger.logQuorvelUpiSdk({ ...flattenObject(event), type: SDK_LOG_STREAM });
  else EventLogger.logQuorvelUpiSdk({ type: SDK_RESPONSE, ...pick(loggedPaths, event) });
}
