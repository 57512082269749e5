import { Button, type ButtonProps } from '../../ui/buttons/Button';
import { SCREEN_WIDTH } from '../../ui/theme/THEME';

/** Small button whose text comes from the backend. The button grows with a long text. */
export const CtaButton = (props: ButtonProps) => (
  <Button {...props} width="auto" minWidth={SCREEN_WIDTH / 4} height={30} fontSize={14} shadow={false} />
);
