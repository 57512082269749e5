import { Button, type ButtonProps } from '../../ui/buttons/Button';
import { SCREEN_WIDTH } from '../../ui/theme/THEME';

/** A small button with a text of the backend, which may be longer than such texts should be. */
export const CtaButton = (props: ButtonProps) => (
  <Button {...props} width="auto" minWidth={SCREEN_WIDTH / 4} height={30} fontSize={14} shadow={false} />
);
