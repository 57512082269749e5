import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from '../../../../ui/theme/palette';
import type { Provider } from './pressProvider';

interface ProviderMarkProps {
  provider: Provider;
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

const marks: Record<Provider, (color?: string) => React.ReactNode> = {
  Google: (color = palette.blue) => (
    <Path d="M18.2 6.4A8.3 8.3 0 1 0 20.3 12H12.6" stroke={color} strokeWidth="3" strokeLinejoin="round" />
  ),
  Apple: (color = palette.ink) => (
    <G fill={color}>
      <Path d="M12 8.1C13.7 6.9 17.2 6.4 18.9 9.4C20.9 13 18.2 20.8 14.9 20.8C13.7 20.8 13.2 20.2 12 20.2S10.3 20.8 9.1 20.8C5.8 20.8 3.1 13 5.1 9.4C6.8 6.4 10.3 6.9 12 8.1Z" />
      <Path d="M12.1 6.3C12 4.1 13.4 2.3 15.6 2.1C15.8 4.3 14.3 6.2 12.1 6.3Z" />
    </G>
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
