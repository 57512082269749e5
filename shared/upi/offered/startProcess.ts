import { catchAndThrowQuorvelUPI } from '../../../core/errors/catchAndThrow';
import { QuorvelUPISDK } from '../../paymentSdk/QuorvelUPISDK';
import type { SdkListener } from '../../paymentSdk/SdkRequests';
import { initUpiSdk } from '../bridge/initUpiSdk';
import { getSessionToken } from '../bridge/upiRequests';

/** Starts the SDK and requests the UPI state of this phone. `listener` receives the response. */
export async function startProcess(listener?: SdkListener): Promise<void> {
  try {
    await initUpiSdk();
    const sdk = new QuorvelUPISDK();
    if (listener) sdk.startListening(listener);
    await sdk.process(await getSessionToken());
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, 'startProcess');
  }
}
