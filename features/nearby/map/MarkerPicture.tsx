import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';

/** Map pin. Its tip is at the bottom edge of the picture. */
export const MarkerPicture = ({ size, colour = palette.blue }: { size: number; colour?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 30 30">
    <Path
      d="M15 29C8 21 4 16.500 4 11.500a11 11 0 0 1 22 0C26 16.500 22 21 15 29Z"
      fill={colour}
      stroke={palette.white}
      strokeWidth={1.5}
    />
    <Circle cx={15} cy={11.5} r={4} fill={palette.white} />
  </Svg>
);
