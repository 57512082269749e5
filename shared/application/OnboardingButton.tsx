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
  /** "noto" is a face that the app doesn't bring. */
  font?: ButtonProps['font'] | 'noto';
}

/** The push button of the application. Only `disabled` keeps presses away, `loading` alone doesn't. */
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
