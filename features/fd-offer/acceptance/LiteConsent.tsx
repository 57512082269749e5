import { TermsConsent } from '../../../shared/fd/TermsConsent';

interface LiteConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
}

/** The yes to the terms of the card and of the deposit behind it. */
export const LiteConsent = (consent: LiteConsentProps) => (
  <TermsConsent {...consent} before="I agree to the card and the FD that secures it, and to the" />
);
