import { LinearGradient } from 'expo-linear-gradient';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

/** Shadow above the page's footer. */
export const UpperShadow = ({ height }: { height: number }) => (
  <LinearGradient
    colors={[`${THEME.borderColor}00`, THEME.borderColor]}
    locations={[0.3, 1]}
    style={{ position: 'absolute', bottom: '100%', alignSelf: 'center', width: SCREEN_WIDTH, height }}
  />
);
