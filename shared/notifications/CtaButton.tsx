import { Button, type ButtonProps } from '../../ui/buttons/Button';
import { SCREEN_WIDTH } from '../../ui/theme/THEME';

/** Small button for a text from the backend. The button is as wide as its text. */
export const CtaButton = (props: ButtonProps) => (
  <Button {...props} width="auto" minWidth={SCREEN_WIDTH / 4} height={30} fontSize={14} shadow={false} />
);
