import { createStore, type StoreApi } from 'zustand';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../../core/session/GLOBAL_DATA';
import { googleSignIn } from '../../../platform/googleSignIn';
import { toast } from '../../../platform/toast';

export enum EmailLinkStage {
  FIRST_SEND = 'FIRST_SEND',
  /** The customer has requested a second login link. */
  SECOND_SEND = 'SECOND_SEND',
}

const initialState = {
  showLoader: false,
  loaderText: '',

  /** True if the customer has no registered email ID that the page could show. */
  emailAdd: false,
  /** Registered email ID, masked: "ro***@example.com". */
  emailFetched: null as string | null,
  showFetchedEmail: false,
  /** True if the customer can verify the email ID with a link that is sent by email. */
  showEmailLinkAuth: true,
  updateEmailIDShown: false,

  /**
   * Email ID that the customer has verified, by logging in to their email account or by opening a link in an email.
   * `userIdentityUid` is the customer's id in the identity service.
   */
  userSignedInEmail: null as string | null,
  userIdentityUid: null as string | null,
  /** True if the email ID was verified with a Microsoft or Yahoo account. */
  usedExtraAuthSignIn: false,
  /**
   * Email ID that was verified last. If it isn't the customer's registered email ID, a dialog shows it after the words
   * "You signed in with".
   */
  selectedEmail: '',

  /** Email ID that the customer has typed. The login link is sent to this email ID. */
  emailForLinkAuth: '',
  emailLinkButtonDisabled: true,
  stage: EmailLinkStage.FIRST_SEND,
  showTimer: true,
  /** Heading of the dialog for contacting support. 1 is about help in general, 2 about changing the email ID. */
  emailUsHeading: 1 as 1 | 2,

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
export type EmailSignInState = typeof initialState;

/**
 * State and functions of the page that verifies the email ID. After the customer has left the page, pending requests
 * open no pages and show no toasts.
 */
export class EmailSignInFlow {
  readonly store: StoreApi<EmailSignInState> = createStore(() => initialState);
  isOpen = true;
  /** True while the app waits for the result of Apple's login dialog. */
  isAskingApple = false;

  constructor(
    private readonly navigation: Pick<ScreenNavigation, 'navigate' | 'whenFocused'>,
    /** Mobile number that the customer entered at the start of the sign-up. */
    readonly otpPhoneNumber?: string,
  ) {}

  get state(): EmailSignInState {
    return this.store.getState();
  }

  /** Customer's mobile number, or "" if it is unknown. */
  get mobile(): string {
    const { mobileNumber } = GLOBAL_DATA;
    const isKnown = mobileNumber && mobileNumber !== UNKNOWN_NUMBER;
    return (isKnown ? mobileNumber : this.otpPhoneNumber) ?? '';
  }

  change(changes: Partial<EmailSignInState>): void {
    this.store.setState(changes);
  }

  readonly open: AppNavigation['navigate'] = (name, ...params) => {
    if (this.isOpen) this.navigation.whenFocused(() => this.navigation.navigate(name, ...params));
  };

  say(text: string): void {
    if (this.isOpen) toast.show(text, 'long');
  }

  /** Hides the loader and stays on the page. If `text` is set, a toast shows it. */
  stay(text?: string): void {
    this.change({ showLoader: false });
    if (text) this.say(text);
  }

  fail(): void {
    this.change({ showLoader: false });
    this.open('ErrorScreen');
  }

  /** Logs out of Google, so that the customer can choose another account next time. */
  async googleSignOut(): Promise<void> {
    try {
      await googleSignIn.signOut();
      this.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
    } catch {
      this.stay('Please try after some time');
    }
  }
}
