import { getRandomUUID } from '../../../core/helpers/getRandomUUID';
import type { SdkEvent, SdkPayload } from '../../paymentSdk/sdkMessages';
import { runOnSdk } from '../bridge/runOnSdk';
import * as requests from '../bridge/upiRequests';

// Each function runs one request on the SDK and returns the whole response.

const wholeEvent = (_: SdkPayload, event: SdkEvent) => event;

export const generateUrlSignature = (body: { upiIntentUrl: string }) =>
  runOnSdk(requests.getUrlSignature(body), wholeEvent);
export const verifySignedUrl = (body: Record<string, unknown>) =>
  runOnSdk(requests.getVerifySignedUrl(body), wholeEvent);
export const getInternationalQuery = (body: Record<string, unknown>) =>
  runOnSdk(requests.getInternationalPayload(body), wholeEvent);

const UPI_SERVICE = 'upi';

/** Unlike the other SDK requests, this request is created by the app, not by the backend. */
export const getSDKPermissions = async () =>
  runOnSdk(
    Promise.resolve({
      requestId: await getRandomUUID(),
      service: UPI_SERVICE,
      payload: { action: 'upiGetPermission' },
    }),
    wholeEvent,
  );
