import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import type { DiscoveredAccount } from '../finvu/ResponsePayload';
import { numbersOf } from '../finvu/SessionData';

/**
 * Returns the customer's accounts at a bank. Tries each of the customer's phone numbers until the bank finds accounts.
 * Returns undefined if a request has failed and no accounts were found.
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
