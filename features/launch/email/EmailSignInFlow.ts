import { createStore, type StoreApi } from 'zustand';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../../core/session/GLOBAL_DATA';
import { googleSignIn } from '../../../platform/googleSignIn';
import { toast } from '../../../platform/toast';

export enum EmailLinkStage {
  FIRST_SEND = 'FIRST_SEND',
  /** The customer has requested the link a second time. */
  SECOND_SEND = 'SECOND_SEND',
}

const initialState = {
  showLoader: false,
  loaderText: '',

  /** True if the customer has no registered address to show. */
  emailAdd: false,
  /** Masked registered address, for example "ro***@example.com". */
  emailFetched: null as string | null,
  showFetchedEmail: false,
  /** True if the customer may sign in with a link sent by email. */
  showEmailLinkAuth: true,
  updateEmailIDShown: false,

  /**
   * Email address that a provider or a sign-in link has verified. `userIdentityUid` is its user id in the identity
   * service.
   */
  userSignedInEmail: null as string | null,
  userIdentityUid: null as string | null,
  /** True if the address was verified with a Microsoft or Yahoo account. */
  usedExtraAuthSignIn: false,
  /** Last verified address. The mismatch dialog shows the address as "You signed in with". */
  selectedEmail: '',

  /** Address that the customer has typed for the sign-in link. */
  emailForLinkAuth: '',
  emailLinkButtonDisabled: true,
  stage: EmailLinkStage.FIRST_SEND,
  showTimer: true,
  /** Heading of the support dialog: 1 for help, 2 for a change of the address. */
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
 * State and operations of one visit to the email page. After the customer has left the page, operations that are still
 * running open no pages and show no toasts.
 */
export class EmailSignInFlow {
  readonly store: StoreApi<EmailSignInState> = createStore(() => initialState);
  isOpen = true;

  constructor(
    private readonly navigation: Pick<ScreenNavigation, 'navigate' | 'whenFocused'>,
    /** Number that the customer entered at the start of the sign-up. */
    readonly otpPhoneNumber?: string,
  ) {}

  get state(): EmailSignInState {
    return this.store.getState();
  }

  /** Mobile number of the customer. "" if the number is unknown. */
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

  /** Hides the loader and keeps the page open. `text` is shown as a toast. */
  stay(text?: string): void {
    this.change({ showLoader: false });
    if (text) this.say(text);
  }

  /** Hides the loader and opens the error page. */
  fail(): void {
    this.change({ showLoader: false });
    this.open('ErrorScreen');
  }

  /** Signs out of Google, so that the next sign-in shows the account chooser. */
  async googleSignOut(): Promise<void> {
    try {
      await googleSignIn.signOut();
      this.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
    } catch {
      this.stay('Please try after sometime');
    }
  }
}
