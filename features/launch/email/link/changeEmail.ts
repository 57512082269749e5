import type { SignIn } from '../signIn/SignIn';

/** Looser than the application's own check: a "+" in an address is nothing unusual here. */
const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

/** Keeps what is being typed; a link can be sent once it is an address. */
export function changeEmail(signIn: SignIn, text: string): void {
  const emailForLinkAuth = text.trim();
  signIn.change({ emailForLinkAuth, emailLinkButtonDisabled: !EMAIL.test(emailForLinkAuth) });
}
