import { openLegalLink } from '../../core/links/openLegalLink';
import { CheckBoxContainer } from '../../ui/forms/CheckBoxContainer';
import { VynText } from '../../ui/VynText';

interface TermsConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
  /** "I agree to the " */
  before: string;
  after?: string;
  /** Opens the terms, where they aren't the card's own. */
  onOpen?: () => void;
}

/** The yes to terms that a press on their name opens. */
export const TermsConsent = ({
  isChecked,
  onChecked,
  before,
  after = '',
  onOpen = () => openLegalLink('tnc'),
}: TermsConsentProps) => (
  <CheckBoxContainer
    isChecked={isChecked}
    onChecked={onChecked}
    text={[
      before,
      <VynText key="terms" size="xxs" underline color="primary" accessibilityRole="link" onPress={onOpen}>
        Terms and Conditions
      </VynText>,
      after,
    ]}
  />
);
