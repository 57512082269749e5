import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { findMissingArgs, stringAt } from '../../../core/helpers/lookups';
import { isTrue, type SdkPayload } from '../../paymentSdk/sdkMessages';
import { runOnSdk } from '../bridge/runOnSdk';
import { checkVpaAvailability } from '../bridge/upiRequests';

const MOST_PROPOSALS = 5;

function isFree(payload: SdkPayload): boolean {
  const { missingArgs, isMissing } = findMissingArgs(['status', 'available'], payload);
  if (isMissing)
    throw createQuorvelUPIError(
      `${missingArgs.join(', ')} missing in checkVpaValidator`,
      errorNames.ValidatorFailed,
    );
  return payload.status === 'SUCCESS' && isTrue(payload.available);
}

/** Returns a free UPI ID for the customer. The backend suggests the next ID if the SDK reports that an ID is taken. */
export async function handleVpaAvailability(): Promise<string> {
  for (let count = 0; count < MOST_PROPOSALS; count += 1) {
    const request = await checkVpaAvailability({ count });
    const proposal = stringAt('payload.customerVpa', request);
    if (!proposal) throw createQuorvelUPIError('No UPI ID was proposed', errorNames.ValidatorFailed);
    if (await runOnSdk(Promise.resolve(request), isFree)) return proposal;
  }
  throw createQuorvelUPIError('No proposed UPI ID was free', errorNames.LogicFailed);
}
