import { checkForKey, stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { VKYC_CONFIG } from './VKYC_CONFIG';

/** How a call with an agent is over; "permission": the page may not use the camera, the microphone or the place. */
export type CallEnd = 'close' | 'timeout' | 'permission';

export interface ClosingUrls {
  CLOSE: string | null;
  TIMEOUT: string | null;
}

/** Where a bank's call page ends. */
export function closingUrlsOf(bankCode: string): ClosingUrls {
  const { DOMAIN_NAME, URLs } = VKYC_CONFIG.config;
  const bank = DOMAIN_NAME + bankCode.toLowerCase();
  return { CLOSE: bank + URLs.CLOSE, TIMEOUT: bank + URLs.TIMEOUT };
}

const actions = {
  PERMISSION_ISSUE: 'permission',
  AGENT_NOT_FOUND: 'timeout',
  CALL_ENDED: 'close',
} satisfies Record<string, CallEnd>;

/** What a message of the call's page asks for; null for one that asks nothing or can't be read. */
export function getActionOnEvent(message: string): CallEnd | null {
  // Whatever else it holds is about the applicant.
  const log = (statusValue: string) => EventLogger.statusEvent({ statusKey: 'VkycCallPage', statusValue });
  try {
    const eventType = stringAt('eventType', JSON.parse(message));
    log(eventType ?? 'NO_DATA_FOUND');
    return checkForKey<CallEnd>(eventType ?? '', actions, true) ?? null;
  } catch {
    log('ERROR');
    return null;
  }
}

/** Whether the call's page has got to where calls end. Only what the bank itself appends may follow the address. */
export function endAtAddress(address: string, { CLOSE, TIMEOUT }: ClosingUrls): CallEnd | null {
  const [place] = address.split('?_id');
  if (!place || !CLOSE || !TIMEOUT) return null;
  if (place === CLOSE) return 'close';
  return place === TIMEOUT ? 'timeout' : null;
}

/** Banks whose call pages say that the call is over. */
const bySaying = ['FED', 'BOB'];

/** How each bank's call page tells that it is over: by where it goes, by what it says, or by both. */
export const callEndsOf = (bankCode: string | null, urls: ClosingUrls) => ({
  endAt: (address: string) => (bankCode === 'FED' ? null : endAtAddress(address, urls)),
  endOn: (message: string) => (bySaying.includes(bankCode ?? '') ? getActionOnEvent(message) : null),
});
