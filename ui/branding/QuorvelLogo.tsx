import Svg, { Path } from 'react-native-svg';
import { THEME } from '../theme/THEME';
import { quorvelMark, quorvelSymbol } from './quorvelMark';
import { type LogoSize, WordMark } from './WordMark';

const aspectRatios = { white: 1.75582392016408, black: 1.7558116675677 };
const variantOf = (colour: unknown) => (colour === 'white' ? 'white' : 'black');

interface QuorvelLogoProps {
  /** "white" for the white logo. The logo is black for all other values. */
  logoColor?: string;
  brandLogoSize?: LogoSize;
}

export function QuorvelLogo({ logoColor, brandLogoSize = { width: 50, height: 40 } }: QuorvelLogoProps) {
  return (
    <WordMark
      path={quorvelMark}
      name="Quorvel"
      aspectRatio={getQuorvelLogoAR({ logoColor })}
      colour={variantOf(logoColor)}
      size={brandLogoSize}
    />
  );
}

/** Returns the width of the logo divided by its height. */
export const getQuorvelLogoAR = ({ logoColor }: Pick<QuorvelLogoProps, 'logoColor'>): number =>
  aspectRatios[variantOf(logoColor)];

/** Shows the logo's symbol without the name, for sizes in which the name would be too small to read. */
export const QuorvelSymbol = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="146 2 130 130" aria-hidden>
    <Path d={quorvelSymbol} fill={THEME.text_black} />
  </Svg>
);
