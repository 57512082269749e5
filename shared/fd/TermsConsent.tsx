import { openLegalLink } from '../../core/links/openLegalLink';
import { CheckBoxContainer } from '../../ui/forms/CheckBoxContainer';
import { VynText } from '../../ui/VynText';

interface TermsConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
  /** Text before the link, for example "I agree to the ". */
  before: string;
  after?: string;
  /** Opens the terms. By default, the terms of the card. */
  onOpen?: () => void;
}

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
