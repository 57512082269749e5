import { toast } from '../../../platform/toast';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { OnboardingButton } from '../OnboardingButton';

interface ConfirmButtonProps {
  isActive: boolean;
  isLoading?: boolean;
  onPress: () => void;
  /** Says what is missing to a press that came too early; null where the page itself says it. */
  inActiveMsg?: string | null;
  text?: string;
  shadow?: boolean;
  width?: number;
  /** While it is active. */
  color?: string;
}

/** Makes the button look like those of other pages. */
const defaultLook = {
  height: 48,
  font: 'bold',
  fontSize: THEME.text_size_xs,
  borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  shadow: false,
} as const;

/** Confirms a form. One that isn't complete yet says so. */
export function ConfirmButton({
  isActive,
  isLoading = false,
  onPress,
  inActiveMsg = 'Please fill all the information',
  text = 'Confirm',
  color = THEME.text_waitlist_blue,
  ...look
}: ConfirmButtonProps) {
  if (isActive)
    return (
      <OnboardingButton
        {...defaultLook}
        {...look}
        text={text}
        color={color}
        loading={isLoading}
        disabled={isLoading}
        onPress={onPress}
      />
    );
  return (
    <OnboardingButton
      {...defaultLook}
      {...look}
      text={text}
      color={THEME.bg_insight}
      textColor={THEME.bg_black}
      disabled={inActiveMsg === null}
      onPress={() => inActiveMsg && toast.show(inActiveMsg, 'long')}
    />
  );
}
