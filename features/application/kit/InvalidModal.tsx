/*
 * Explains in a sheet why the applicant has to change their input, with the texts that `modalType`
 * selects from a fixed table. The parent decides when the sheet is visible, and gets control back
 * through `closeModal`.
 */
import { IconSheet } from '../../../shared/application/kit/IconSheet';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The keys are the permitted values of `modalType`, so a new entry extends the type of this prop.
 * Nothing here counts attempts: the parent chooses between `address` and `address2`.
 */
const refusals = {
  address: {
    icon: 'location-on',
    title: 'We couldn’t find this address',
    text: 'Please check the house number, the street and the pincode.',
    button: 'Edit address',
  },
  address2: {
    icon: 'location-on',
    title: 'We still can’t find this address',
    text: 'Please enter your pincode and choose your area.',
    button: 'Choose area',
  },
  details: {
    icon: 'credit-card',
    title: 'Your details don’t match your PAN card',
    text: 'Please enter your name and date of birth exactly as on your PAN card.',
    button: 'Edit details',
  },
} as const;

interface InvalidModalProps {
  isVisible: boolean;
  modalType: keyof typeof refusals;
  closeModal: () => void;
}

/**
 * Tells the applicant that the bank hasn't accepted the address or the personal details. The button only calls
 * `closeModal`.
 */
export function InvalidModal({ modalType, ...sheet }: InvalidModalProps) {
  const { icon, title, text, button } = refusals[modalType];
  // `sheet` holds the remaining props, `isVisible` and `closeModal`, so the sheet and its button
  // close in the same way.
  return (
    <IconSheet {...sheet} icon={icon} label={title} isSwipeable>
      <VynText size="m" fontStyle="bold" accessibilityRole="header" style={{ width: SCREEN_WIDTH * 0.8 }}>
        {title}
      </VynText>
      <VynText color={THEME.text_body_main} style={{ width: SCREEN_WIDTH * 0.8 }}>
        {text}
      </VynText>
      <OnboardingButton text={button} onPress={sheet.closeModal} width={DIMENSIONS.CONTAINER_WIDTH} />
    </IconSheet>
  );
}
