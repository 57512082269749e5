import { type LogoSize, WordMark } from './WordMark';

const aspectRatios = { white: 1.75582392016408, black: 1.7558116675677 };
const variantOf = (colour: unknown) => (colour === 'white' ? 'white' : 'black');

interface QuorvelLogoProps {
  /** "white", else black. */
  logoColor?: string;
  brandLogoSize?: LogoSize;
}

export function QuorvelLogo({ logoColor, brandLogoSize = { width: 50, height: 40 } }: QuorvelLogoProps) {
  return (
    <WordMark
      mark="QUORVEL"
      name="Quorvel"
      aspectRatio={getQuorvelLogoAR({ logoColor })}
      colour={variantOf(logoColor)}
      size={brandLogoSize}
    />
  );
}

/** Width divided by height. */
export const getQuorvelLogoAR = ({ logoColor }: Pick<QuorvelLogoProps, 'logoColor'>): number =>
  aspectRatios[variantOf(logoColor)];
