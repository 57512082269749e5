import { Button, type ButtonProps } from '../../ui/buttons/Button';
import { THEME } from '../../ui/theme/THEME';

type Inherited =
  | 'width'
  | 'height'
  | 'color'
  | 'textColor'
  | 'activityIndicatorColor'
  | 'loading'
  | 'disabled'
  | 'shadow'
  | 'fontSize'
  | 'borderRadius';

interface OnboardingButtonProps extends Pick<ButtonProps, Inherited> {
  text: string;
  onPress: () => void;
  /** "noto" has no effect: the button uses the regular font, because the app doesn't contain the font Noto. */
  font?: ButtonProps['font'] | 'noto';
}

/**
 * Button for the pages of the application. To block presses, set `disabled`, because `loading` only shows the spinner.
 */
export const OnboardingButton = ({ font = 'regular', ...props }: OnboardingButtonProps) => (
  <Button
    width={150}
    height={40}
    color={THEME.waitlist_blue}
    textColor={THEME.text_body_light}
    fontSize={16}
    borderRadius={5}
    font={font === 'noto' ? 'regular' : font}
    {...props}
  />
);
