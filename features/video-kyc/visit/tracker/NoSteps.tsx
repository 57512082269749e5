import { THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/** In place of the steps, where the company names none. */
export const NoSteps = () => (
  <VynText color={THEME.text_body_main}>Nothing has happened with your visit yet.</VynText>
);
