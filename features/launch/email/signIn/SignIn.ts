import { createStore, type StoreApi } from 'zustand';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { toast } from '../../../../platform/toast';
import { type EmailSignInState, initialState } from './EmailSignInState';

const UNKNOWN_NUMBER = '*'.repeat(10);

/**
 * One stay on the e-mail step: what its operations read, change and open. What they learn after the customer
 * has left opens and says nothing.
 */
export class SignIn {
  readonly store: StoreApi<EmailSignInState> = createStore(() => initialState);
  isOpen = true;

  constructor(
    private readonly navigation: Pick<AppNavigator, 'navigate'>,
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

  readonly open: AppNavigator['navigate'] = (name, ...params) => {
    if (this.isOpen) this.navigation.navigate(name, ...params);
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
}
