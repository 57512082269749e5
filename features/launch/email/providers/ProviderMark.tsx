import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from '../../../../ui/theme/palette';
import type { Provider } from './pressProvider';

/** Accounts whose button needs an icon. Apple's button already contains Apple's logo. */
type MarkedProvider = Exclude<Provider, 'Apple'>;

interface ProviderMarkProps {
  provider: MarkedProvider;
  size?: number;
  /**
   * Single colour for the whole icon, for example on a coloured background. By default, each provider's icon has its
   * own colours.
   */
  color?: string;
}

/** Icon of an account provider, such as Google. The icons are our own drawings, not the original logos. */
export function ProviderMark({ provider, size = 24, color }: ProviderMarkProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      {marks[provider](color)}
    </Svg>
  );
}

const marks: Record<MarkedProvider, (color?: string) => React.ReactNode> = {
  Google: (color = palette.blue) => (
    <Path d="M18.2 6.4A8.3 8.3 0 1 0 20.3 12H12.6" stroke={color} strokeWidth="3" strokeLinejoin="round" />
  ),
  Microsoft: (color) => (
    <G>
      <Rect x="3" y="3" width="8.2" height="8.2" rx="1.2" fill={color ?? palette.deepBlue} />
      <Rect x="12.8" y="3" width="8.2" height="8.2" rx="1.2" fill={color ?? palette.blue} />
      <Rect x="3" y="12.8" width="8.2" height="8.2" rx="1.2" fill={color ?? palette.blue} />
      <Rect x="12.8" y="12.8" width="8.2" height="8.2" rx="1.2" fill={color ?? palette.gold} />
    </G>
  ),
  Yahoo: (color = palette.deepBlue) => (
    <G>
      <Path
        d="M3.5 6.5L8.8 13.2M14.1 6.5L8.8 13.2V19.5"
        stroke={color}
        strokeWidth="3"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M19.4 5V13.2" stroke={color} strokeWidth="3" strokeLinecap="round" />
      <Circle cx="19.4" cy="18.8" r="1.9" fill={color} />
    </G>
  ),
};
