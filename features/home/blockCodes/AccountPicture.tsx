import { Circle, Path, Rect } from 'react-native-svg';
import { Picture } from '../../../ui/illustrations/Picture';
import { palette } from '../../../ui/theme/palette';

/** The app on a phone, held back for now. */
export const AccountPicture = () => (
  <Picture width={133}>
    <Circle cx={160} cy={120} r={112} fill={palette.blueTint} />
    <Rect x={106} y={28} width={108} height={184} rx={20} fill={palette.deepBlue} />
    <Rect x={116} y={40} width={88} height={160} rx={12} fill={palette.white} />
    <Rect x={126} y={62} width={68} height={44} rx={8} fill={palette.blue} />
    <Path d="M126 78h68" stroke={palette.deepBlue} strokeWidth={8} />
    <Path d="M130 126h60M130 144h40" stroke={palette.line} strokeWidth={9} strokeLinecap="round" />
    <Circle cx={208} cy={176} r={32} fill={palette.gold} />
    <Path d="M198 164v24M218 164v24" stroke={palette.ink} strokeWidth={8} strokeLinecap="round" />
  </Picture>
);
