import { TermsConsent } from '../../../shared/fd/TermsConsent';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { LegalLink } from '../../../ui/LegalLink';

interface LiteConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
}

/** The yes to the terms of the card and of the deposit behind it. */
export const LiteConsent = (consent: LiteConsentProps) => (
  <TermsConsent {...consent} before="I agree to the card and the deposit behind it, and to the " />
export const LiteConsent = ({ isChecked, onChecked }: LiteConsentProps) => (
  <CheckBoxContainer
    isChecked={isChecked}
    onChecked={onChecked}
    text={[
      'I agree to the card and the deposit behind it, and to the ',
      <LegalLink key="terms" size="xxs" document="tnc">
        Terms and Conditions
      </LegalLink>,
    ]}
  />
);
