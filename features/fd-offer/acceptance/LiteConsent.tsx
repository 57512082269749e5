import { openLegalLink } from '../../../core/links/openLegalLink';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { VynText } from '../../../ui/VynText';

interface LiteConsentProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
}

/** The yes to the terms of the card and of the deposit behind it. */
export const LiteConsent = ({ isChecked, onChecked }: LiteConsentProps) => (
  <CheckBoxContainer
    isChecked={isChecked}
    onChecked={onChecked}
    text={[
      'I agree to the card and the deposit behind it, and to the ',
      <VynText
        key="terms"
        size="xxs"
        underline
        color="primary"
        accessibilityRole="link"
        onPress={() => openLegalLink('tnc')}
      >
        Terms and Conditions
      </VynText>,
    ]}
  />
);
