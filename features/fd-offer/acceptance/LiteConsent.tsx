/*
 * Gives the shared `TermsConsent` its wording for a card against a deposit; the caller holds the
 * checked state.
 */
import { TermsConsent } from '../../../shared/fd/TermsConsent';

interface LiteConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
}

export const LiteConsent = (consent: LiteConsentProps) => (
  <TermsConsent {...consent} before="I agree to take this card against my FD. I accept the " />
);
