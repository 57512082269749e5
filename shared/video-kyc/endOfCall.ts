import { checkForKey, stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { VKYC_CONFIG } from './VKYC_CONFIG';

/**
 * Reason why a video call has ended. "permission": the call page isn't allowed to use the camera, the microphone or the
 * location.
 */
export type CallEnd = 'close' | 'timeout' | 'permission';

export interface ClosingUrls {
  CLOSE: string | null;
  TIMEOUT: string | null;
}

/** Returns the URLs to which a bank's video call page redirects when the call ends. */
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

/** Parses a message from the video call page. Returns null if the call continues or the message is invalid. */
export function getActionOnEvent(message: string): CallEnd | null {
  // Logs only the event type, because the rest of the message contains the applicant's data.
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

/**
 * Returns why the call has ended if `address` is one of the bank's closing URLs, otherwise null. The bank may append
 * the parameter "_id" to a closing URL.
 */
export function endAtAddress(address: string, { CLOSE, TIMEOUT }: ClosingUrls): CallEnd | null {
  const [place] = address.split('?_id');
  if (!place || !CLOSE || !TIMEOUT) return null;
  if (place === CLOSE) return 'close';
  return place === TIMEOUT ? 'timeout' : null;
}

/** Banks whose video call page sends a message when the call ends. */
const bySaying = ['FED', 'BOB'];

/**
 * Returns the functions that detect the end of a video call. Depending on the bank, the call page opens a closing URL,
 * sends a message, or does both.
 */
export const callEndsOf = (bankCode: string | null, urls: ClosingUrls) => ({
  endAt: (address: string) => (bankCode === 'FED' ? null : endAtAddress(address, urls)),
  endOn: (message: string) => (bySaying.includes(bankCode ?? '') ? getActionOnEvent(message) : null),
});
