import { Button, type ButtonProps } from '../../../ui/buttons/Button';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** What fits into a quarter of the page. */
const SHORT = 10;

/** A small button with a text of the backend, which may be longer than such texts should be. */
export const CtaButton = ({ text, ...props }: ButtonProps & { text: string }) => (
  <Button
    {...props}
    text={text}
    width={text.length > SHORT ? 'auto' : SCREEN_WIDTH / 4}
    height={30}
    fontSize={14}
    shadow={false}
  />
);
