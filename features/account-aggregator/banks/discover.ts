import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { DiscoveredAccount } from '../finvu/ResponsePayload';
import { numbersOf } from '../finvu/SessionData';

/**
 * Returns the customer's accounts at a bank, found by the first of their phone numbers that the bank has on record.
 * Undefined if the request failed.
 */
export async function discover(
  client: FinvuWebSocket,
  fipId: string,
): Promise<readonly DiscoveredAccount[] | undefined> {
  let hasFailed = false;
  for (const mobileNumber of numbersOf(client.session)) {
    const { status, discoveredAccounts = [] } = await client.ask('discover', { fipId, mobileNumber });
    if (discoveredAccounts.length > 0) return discoveredAccounts;
    hasFailed ||= status === 'FAILED';
  }
  return hasFailed ? undefined : [];
}
