/*
 * Finds a free UPI ID by trying proposals one after the other. Each round requests a proposal from
 * the backend, passes the same response on to the SDK, and ends the search if `isFree` accepts the
 * SDK's answer.
 */
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { findMissingArgs, stringAt } from '../../../core/helpers/lookups';
import { isTrue, type SdkPayload } from '../../paymentSdk/sdkMessages';
import { runOnSdk } from '../bridge/runOnSdk';
import { checkVpaAvailability } from '../bridge/upiRequests';

const MOST_PROPOSALS = 5;

/**
 * A missing field throws instead of counting as "taken". Any status other than "SUCCESS" does
 * count as taken, so the loop moves on to the next proposal.
 */
function isFree(payload: SdkPayload): boolean {
  const { missingArgs, isMissing } = findMissingArgs(['status', 'available'], payload);
  if (isMissing)
    throw createQuorvelUPIError(
      `${missingArgs.join(', ')} missing in checkVpaValidator`,
      errorNames.ValidatorFailed,
    );
  return payload.status === 'SUCCESS' && isTrue(payload.available);
}

/**
 * Returns an available UPI ID for the customer. If the SDK reports that a suggested ID is already taken, the backend
 * suggests another ID.
 */
export async function handleVpaAvailability(): Promise<string> {
  // `count` runs from 0 to 4 and tells the backend which attempt this is.
  for (let count = 0; count < MOST_PROPOSALS; count += 1) {
    const request = await checkVpaAvailability({ count });
    const proposal = stringAt('payload.customerVpa', request);
    if (!proposal) throw createQuorvelUPIError('The response contains no UPI ID', errorNames.ValidatorFailed);
    if (await runOnSdk(Promise.resolve(request), isFree)) return proposal;
  }
  throw createQuorvelUPIError('All proposed UPI IDs are taken', errorNames.LogicFailed);
}
