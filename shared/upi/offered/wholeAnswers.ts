import { getRandomUUID } from '../../../core/helpers/getRandomUUID';
import type { SdkEvent, SdkPayload } from '../../paymentSdk/sdkMessages';
import { runOnSdk } from '../bridge/runOnSdk';
import * as requests from '../bridge/upiRequests';

// Each brings one request to the SDK and answers the whole of what it says.

const wholeEvent = (_: SdkPayload, event: SdkEvent) => event;

export const generateUrlSignature = (body: { upiIntentUrl: string }) =>
  runOnSdk(requests.getUrlSignature(body), wholeEvent);
export const verifySignedUrl = (body: Record<string, unknown>) =>
  runOnSdk(requests.getVerifySignedUrl(body), wholeEvent);
export const getInternationalQuery = (body: Record<string, unknown>) =>
  runOnSdk(requests.getInternationalPayload(body), wholeEvent);

/** What the backend names the SDK's UPI service in its own requests. */
const UPI_SERVICE = 'upi';

/** The one request that the app writes itself. */
export const getSDKPermissions = async () =>
  runOnSdk(
    Promise.resolve({
      requestId: await getRandomUUID(),
      service: UPI_SERVICE,
      payload: { action: 'upiGetPermission' },
    }),
    wholeEvent,
  );
