export enum EmailLinkStage {
  FIRST_SEND = 'FIRST_SEND',
  /** The customer has asked for the link again. */
  SECOND_SEND = 'SECOND_SEND',
}

export interface EmailSignInState {
  showLoader: boolean;
  loaderText: string;
  showSessionExpiredModal: boolean;

  /** Nobody knows an address of this customer yet. */
  emailAdd: boolean;
  /** The registered address, masked. */
  emailFetched: string | null;
  showFetchedEmail: boolean;
  showEmailLinkAuth: boolean;
  updateEmailIDShown: boolean;

  /** The proven address that goes to the verification, and the identity service's id of it. */
  userSignedInEmail: string | null;
  userIdentityUid: string | null;
  /** The proof came from Microsoft or Yahoo. */
  usedExtraAuthSignIn: boolean;
  /** What the mismatch sheet names as "You signed in with". */
  selectedEmail: string;

  /** The address typed for the mailed link. */
  emailForLinkAuth: string;
  emailLinkButtonDisabled: boolean;
  stage: EmailLinkStage;
  showTimer: boolean;
  /** Which heading the contact-support sheet has. */
  emailUsHeading: 1 | 2;

  showEmailLinkAuthModal: boolean;
  showEmailLinkSentModal: boolean;
  errorModalState: boolean;
  showEmailUs: boolean;
  showWrongEmailModal: boolean;
  showApplicationErrorModal: boolean;
  shareAppleEmailModal: boolean;
  showAppleidHiddenModal: boolean;
  showHelpModal: boolean;
}

export const initialState: EmailSignInState = {
  showLoader: false,
  loaderText: '',
  showSessionExpiredModal: false,

  emailAdd: false,
  emailFetched: null,
  showFetchedEmail: false,
  // Whoever has no account at one of the providers needs it.
  showEmailLinkAuth: true,
  updateEmailIDShown: false,

  userSignedInEmail: null,
  userIdentityUid: null,
  usedExtraAuthSignIn: false,
  selectedEmail: '',

  emailForLinkAuth: '',
  emailLinkButtonDisabled: true,
  stage: EmailLinkStage.FIRST_SEND,
  showTimer: true,
  emailUsHeading: 1,

  showEmailLinkAuthModal: false,
  showEmailLinkSentModal: false,
  errorModalState: false,
  showEmailUs: false,
  showWrongEmailModal: false,
  showApplicationErrorModal: false,
  shareAppleEmailModal: false,
  showAppleidHiddenModal: false,
  showHelpModal: false,
};
