/*
 * Turns the parsed JSON messages of the account aggregator into small results with a status that
 * the pages can branch on. `FinvuWebSocket` picks the parser by the name in the message type and
 * passes it the whole message together with the shared session. Each parser checks the reply first
 * and writes to the session only after the checks have passed, so a failed reply leaves the
 * earlier session data in place. The login has to succeed before other requests, because it
 * provides the session id that they send.
 */
import {
  arrayAt,
  findMissingArgsInNested,
  objectAt,
  objectsAt,
  stringAt,
} from '../../../core/helpers/lookups';
import { type ConsentTexts, consentTextsOf } from './consentTexts';
import type { LinkedAccount, SessionData } from './SessionData';

interface Checked {
  /** "DISCOVER": the customer has no linked accounts yet. "NOT_FOUND": the bank has found no accounts. */
  status: 'SUCCESS' | 'FAILED' | 'DISCOVER' | 'NOT_FOUND';
  /** Error message for developers. Don't show it to customers. */
  errorMessage?: string;
}

/** Account that a bank has found for the customer's phone number. */
export interface DiscoveredAccount extends Record<string, unknown> {
  /**
   * The other fields of the bank's record have the type `unknown`, so they must be checked before
   * use.
   */
  accRefNumber?: string;
}

const failed = (errorMessage?: string): Checked => ({ status: 'FAILED', errorMessage });

/**
 * Returns the paths that the reply lacks, so that error messages can name them. An empty list
 * counts as present.
 */
const missingIn = (reply: unknown, ...paths: string[]) => findMissingArgsInNested(paths, reply).missingArgs;

/** Returns a parser for replies that only contain a status. */
const statusOnly =
  (success: string, check: string) =>
  (reply: unknown): Checked => {
    // The success word differs between requests: "ACCEPT" is a success for
    // `mobileVerificationVerify`, but `mobileVerification` expects "SEND" and returns the error
    // "ACCEPT in getMobileVerificationResponse".
    const missing = missingIn(reply, 'payload.status');
    if (missing.length > 0) return failed(`${missing} missing in ${check}`);
    const status = stringAt('payload.status', reply);
    return status === success ? { status: 'SUCCESS' } : failed(`${status} in ${check}`);
  };

/**
 * Keeps additional fields of the record. The spread must come first, because otherwise the raw
 * values would replace the ones read as strings.
 */
const accountOf = (record: Record<string, unknown>): LinkedAccount => ({
  ...record,
  fipId: stringAt('fipId', record),
  fipName: stringAt('fipName', record),
  accType: stringAt('accType', record),
  maskedAccNumber: stringAt('maskedAccNumber', record),
  accRefNumber: stringAt('accRefNumber', record),
});

/**
 * Parses the replies of the account aggregator. An invalid reply returns the status "FAILED" instead of throwing an
 * error. Data that later messages need is stored in `session`.
 */
export const ResponsePayload = {
  loginOtp(reply: unknown, session: SessionData): Checked {
    const otpReference = stringAt('payload.otpReference', reply);
    if (stringAt('payload.status', reply) !== 'SEND' || !otpReference) return failed();
    session.otpReference = otpReference;
    return { status: 'SUCCESS' };
  },

  loginOtpVerify(reply: unknown, session: SessionData): Checked {
    // The session id is in the header, not in the payload. Once it is stored, `FinvuWebSocket`
    // sends it with later messages, checks the session after a reconnect and logs out on closing.
    const [sessionId, userId] = [stringAt('header.sid', reply), stringAt('payload.userId', reply)];
    if (stringAt('payload.status', reply) !== 'SUCCESS' || !sessionId || !userId) return failed();
    Object.assign(session, { sessionId, userId });
    return { status: 'SUCCESS' };
  },

  // `FinvuWebSocket` also sends this request after a reconnect and takes FAILED as an expired
  // session. A customer without linked accounts must therefore get DISCOVER, or a reconnect would
  // end the attempt.
  userLinkedAccount(reply: unknown): Checked & { linkedAccounts?: readonly LinkedAccount[] } {
    const missing = missingIn(reply, 'payload.status', 'payload.LinkedAccounts');
    if (missing.length > 0) return failed(`${missing.join(', ')} missing in response payload`);
    const status = stringAt('payload.status', reply);
    if (status === 'RECORD-NOT-FOUND') return { status: 'DISCOVER', errorMessage: 'received not found' };
    if (status !== 'SUCCESS') return failed(`Not valid status -> ${status}`);
    const linkedAccounts = objectsAt('payload.LinkedAccounts', reply)?.map(accountOf);
    // Thanks to this check, `linkedAccounts` is never empty when it is returned.
    if (!linkedAccounts?.length)
      return { status: 'DISCOVER', errorMessage: 'LinkedAccount is not array or is empty' };
    return { status: 'SUCCESS', linkedAccounts };
  },

  discover(reply: unknown): Checked & { discoveredAccounts?: readonly DiscoveredAccount[] } {
    const missing = missingIn(reply, 'payload.status', 'payload.DiscoveredAccounts');
    if (missing.length > 0) return failed(`${missing.join(' ,')} missing in getDiscoverAccountsResponse`);
    if (stringAt('payload.status', reply) !== 'SUCCESS') return failed();
    const discoveredAccounts = objectsAt('payload.DiscoveredAccounts', reply);
    // A SUCCESS can contain an empty list, so callers can't rely on a first account.
    return discoveredAccounts ? { status: 'SUCCESS', discoveredAccounts } : { status: 'NOT_FOUND' };
  },

  linking(reply: unknown, session: SessionData): Checked {
    const missing = missingIn(reply, 'payload.status', 'payload.RefNumber');
    if (missing.length > 0) return failed(`${missing.join(' ,')} missing in getAccountLinkingResponse`);
    if (stringAt('payload.status', reply) !== 'SUCCESS') return failed();
    session.RefNumber = stringAt('payload.RefNumber', reply);
    return { status: 'SUCCESS' };
  },

  'confirm-token': statusOnly('SUCCESS', 'getConfirmLinkingResponse'),
  mobileVerification: statusOnly('SEND', 'getMobileVerificationResponse'),
  mobileVerificationVerify: statusOnly('ACCEPT', 'getMobileVerificationVerifyResponse'),

  // The request is called `consentRequestDetails`, but its reply has this longer name, under which
  // `ask` waits for it. The status only has to be present; its value isn't compared.
  consentRequestDetailsResponse(reply: unknown, session: SessionData): Checked & { textData?: ConsentTexts } {
    const payload = objectAt('payload', reply) ?? {};
    const members = ['status', 'Purpose', 'DataLife', 'Frequency', 'fetchType', 'DataDateTimeRange', 'FIU'];
    const missing = missingIn(payload, ...members);
    if (missing.length > 0)
      return failed(`${missing.join(', ')} parameter missing in getConsentDetailsResponse`);
    session.FIU = payload.FIU;
    return { status: 'SUCCESS', textData: consentTextsOf(payload) };
  },

  accountConsentRequest(reply: unknown): Checked {
    // Only the first entry is checked. The message id is required too, because several of these
    // requests can be pending and `FinvuWebSocket` matches each reply by that id.
    const [consent] = arrayAt('payload.fipConsentInfos', reply) ?? [];
    const missing = [
      ...missingIn(reply, 'payload.status'),
      ...missingIn(consent, 'consentId'),
      ...missingIn(reply, 'header.mid'),
    ];
    if (missing.length > 0) return failed(`${missing.join(' ,')} missing in getAccountConsentResponse`);
    if (stringAt('payload.status', reply) === 'SUCCESS') return { status: 'SUCCESS' };
    return failed(`Failed status in getAccountConsentResponse for ${stringAt('consentId', consent)}`);
  },
};
/**
 * The keys must equal the names in the message types, since `FinvuWebSocket` ignores replies whose
 * name isn't a key here.
 */
export type ReplyName = keyof typeof ResponsePayload;
