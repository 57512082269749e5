/*
 * Draws a white tick on two concentric green circles. SVG paints later shapes over earlier ones,
 * so the tick has to come last.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

export const SvgTickComponent = () => (
  <Svg width={105} height={105} viewBox="0 0 105 105" fill="none">
    <Circle cx={52.5} cy={52.5} r={52.5} fill={palette.greenTint} />
    <Circle cx={52.5} cy={52.5} r={37} fill={palette.green} />
    <Path
      d="M37 53.5L48 64.5L69 42"
      stroke={palette.white}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
