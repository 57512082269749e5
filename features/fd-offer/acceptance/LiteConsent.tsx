import { TermsConsent } from '../../../shared/fd/TermsConsent';

interface LiteConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
}

/** Shows the checkbox for the terms of the card and its fixed deposit. */
export const LiteConsent = (consent: LiteConsentProps) => (
  <TermsConsent {...consent} before="I agree to take this card against my FD. I accept the " />
);
