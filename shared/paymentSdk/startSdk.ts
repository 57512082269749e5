import { createQuorvelUPIError } from '../../core/errors/errorFactory';
import { errorNames } from '../../core/errors/QuorvelError';
import { QuorvelUPISDK } from './QuorvelUPISDK';
import type { SdkStart } from './SdkStarts';
import { readSdkEvent } from './sdkMessages';

/** Starts the payment SDK. Rejects if the start fails, and closes the SDK so that it can be started again. */
export async function startSdk(start?: SdkStart): Promise<void> {
  const sdk = new QuorvelUPISDK();
  const result = await sdk.initiate(start);
  if (result === true || readSdkEvent(result)?.payload?.status === 'success') return;
  sdk.terminate();
  throw createQuorvelUPIError('The payment SDK did not start', errorNames.LogicFailed);
}
