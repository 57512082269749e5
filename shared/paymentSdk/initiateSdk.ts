/*
 * Reads the phone's details, posts them to the backend with the platform's name in the path, and
 * splits the reply: the eligibility flag goes to `onAccess`, the SDK request to the caller. A
 * failure at any step rejects through `catchAndThrowQuorvelUPI`.
 */
import { getDeviceInfo } from '../../core/device/getDeviceInfo';
import { catchAndThrowQuorvelUPI } from '../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import { os } from '../../platform/os';
import { QuorvelUPIApiService } from './QuorvelUPIApiService';
import type { SdkRequest } from './sdkMessages';

/**
 * Fetches the request that starts the SDK on this phone. Calls `onAccess` with false if the backend reports that UPI
 * isn't allowed on this phone, otherwise with true.
 */
export async function initiateSdk(onAccess?: (isLetIn: boolean) => void): Promise<SdkRequest> {
  try {
    const device = await getDeviceInfo();
    // Without device details, nothing is sent and `onAccess` isn't called.
    if (!device) throw createQuorvelUPIError('The device details are missing', errorNames.MissingValues);
    const isIos = os.name === 'ios';
    const { request, tpapEligibility } = await new QuorvelUPIApiService(API_URLS.initiateUpiSdk, {
      method: 'POST',
      pathParams: `/${os.name}`,
      body: {
        'customer.device_details.model': device.deviceName,
        'customer.device_details.device_id': isIos ? device.advertisingId : device.deviceId,
        'customer.device_details.os': os.name,
        'customer.device_details.version': device.systemVersion,
      },
      validator: QuorvelUPIApiService.initValidator,
      formatter: QuorvelUPIApiService.initFormatter,
    }).sendRequest();
    // Only an explicit false counts as a refusal: if the flag is undefined, `onAccess` receives
    // true. An error thrown by `onAccess` also rejects the whole call.
    onAccess?.(tpapEligibility !== false);
    return request;
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, 'initiateSdk');
  }
}
