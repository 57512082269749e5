/*
 * Maps each message name to its parameters and to a function that builds its payload from them and
 * the session. `loginOtp` identifies the customer by `finvuId`, whereas messages after the login
 * use the `userId` from the login's reply.
 */
import type { LinkedAccount, SessionData } from './SessionData';

/** Parameters of each message to the account aggregator. The other data of the messages comes from the session. */
export interface Requests {
  loginOtp: undefined;
  loginOtpVerify: { otp: string };
  userLinkedAccount: undefined;
  discover: { fipId: string; mobileNumber: string };
  linking: { fipId?: string; accounts: readonly object[] };
  'confirm-token': { otp: string };
  consentRequestDetails: undefined;
  accountConsentRequest: { consentHandle: string; linkedAccount: LinkedAccount };
  mobileVerification: { mobileNumber: string };
  mobileVerificationVerify: { otp: string };
  logout: undefined;
}
export type RequestName = keyof Requests;

const DISC_VERSION = '1.1.2';

/** Builds the payload of each message in the account aggregator's format. */
export const FinvuRequestPayload: {
  /**
   * The mapped type ties both lists together: a name added to `Requests` doesn't compile until it
   * has a builder here.
   */
  readonly [Name in RequestName]: (data: Requests[Name], session: SessionData) => object;
} = {
  loginOtp: (_, { finvuId }) => ({ userId: finvuId }),
  loginOtpVerify: ({ otp }, { otpReference }) => ({ otpReference, otp }),
  userLinkedAccount: (_, { userId }) => ({ userId }),
  discover: ({ fipId, mobileNumber }) => ({ fipId, mobileNumber, discoveryVersion: DISC_VERSION }),
  linking: ({ fipId, accounts }) => ({ fipId, accounts }),
  'confirm-token': ({ otp }, { RefNumber }) => ({ RefNumber, otp }),
  consentRequestDetails: (_, { consentHandle, userId }) => ({ consentHandle, userId }),
  // The handle comes from the parameters and not from the session, because each account needs its
  // own. `consentRequestDetails` uses the session's handle.
  accountConsentRequest: ({ consentHandle, linkedAccount }, { FIU }) => ({
    consentHandle,
    FIU,
    account: linkedAccount,
  }),
  mobileVerification: ({ mobileNumber }) => ({ mobileNumber }),
  mobileVerificationVerify: ({ otp }) => ({ otp }),
  logout: (_, { userId }) => ({ userId }),
};
