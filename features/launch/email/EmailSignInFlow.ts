import { createStore, type StoreApi } from 'zustand';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../../core/session/GLOBAL_DATA';
import { googleSignIn } from '../../../platform/googleSignIn';
import { toast } from '../../../platform/toast';

export enum EmailLinkStage {
  FIRST_SEND = 'FIRST_SEND',
  /** The customer has asked for the link again. */
  SECOND_SEND = 'SECOND_SEND',
}

const initialState = {
  showLoader: false,
  loaderText: '',

  /** Nobody knows an address of this customer yet. */
  emailAdd: false,
  /** The registered address, masked. */
  emailFetched: null as string | null,
  showFetchedEmail: false,
  /** A customer who has no account at one of the providers needs the mailed link. */
  showEmailLinkAuth: true,
  updateEmailIDShown: false,

  /** The proven address that goes to the verification, and the identity service's id of it. */
  userSignedInEmail: null as string | null,
  userIdentityUid: null as string | null,
  /** The proof came from Microsoft or Yahoo. */
  usedExtraAuthSignIn: false,
  /** What the mismatch sheet names as "You signed in with": the last address that was proven. */
  selectedEmail: '',

  /** The address typed for the mailed link. */
  emailForLinkAuth: '',
  emailLinkButtonDisabled: true,
  stage: EmailLinkStage.FIRST_SEND,
  showTimer: true,
  /** Which heading the contact-support sheet has. */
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
 * One stay on the e-mail step: what its operations read, change and open. What they learn after the customer
 * has left opens and says nothing.
 */
export class EmailSignInFlow {
  readonly store: StoreApi<EmailSignInState> = createStore(() => initialState);
  isOpen = true;

  constructor(
    private readonly navigation: Pick<ScreenNavigation, 'navigate' | 'whenFocused'>,
    /** The number as it was entered at the start of the sign-up. */
    readonly otpPhoneNumber?: string,
  ) {}

  get state(): EmailSignInState {
    return this.store.getState();
  }

  /** The customer's number, or an empty text while nobody knows it. */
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

  /** An attempt that ends on this screen, with a word on why. */
  stay(text?: string): void {
    this.change({ showLoader: false });
    if (text) this.say(text);
  }

  /** An attempt that ends on the error page. */
  fail(): void {
    this.change({ showLoader: false });
    this.open('ErrorScreen');
  }

  /** Forgets the account, so that the next sign-in asks which one to take. */
  async googleSignOut(): Promise<void> {
    try {
      await googleSignIn.signOut();
      this.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
    } catch {
      this.stay('Please try after sometime');
    }
  }
}
