import { openLegalLink } from '../../core/links/openLegalLink';
import { CheckBoxContainer } from '../../ui/forms/CheckBoxContainer';
import { VynText } from '../../ui/VynText';

interface TermsConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
  /** Text before the link, for example "I agree to the ". */
  before: string;
  after?: string;
  /** Called when the customer taps the link. If `onOpen` is left out, the link opens the card's terms. */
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
