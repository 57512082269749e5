/*
 * Draws a metal or a plastic card as an SVG that scales with the given width.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { palette } from '../../../ui/theme/palette';
import type { FamilyCardType } from '../FamilyInviteState';

/**
 * The height keeps the viewBox ratio of 244 to 154, so a width of 122 gives a height of 77.
 * MetalCard is drawn in these same coordinates. A type other than 'FM' gets the plastic design.
 */
export const FamilyCardPicture = ({ type, width }: { type: FamilyCardType; width: number }) => (
  <Svg width={width} height={(width * 154) / 244} viewBox="0 0 244 154" fill="none">
    {type === 'FM' ? (
      <MetalCard />
    ) : (
      <>
        <Rect width="244" height="154" rx="18" fill={palette.blue} />
        <Path d="M150 0H226A18 18 0 0 1 244 18V136A18 18 0 0 1 226 154H96Z" fill={palette.deepBlue} />
        <Rect x="24" y="52" width="42" height="32" rx="7" fill={palette.gold} />
        <Path
          d="M24 122H60M70 122H106M116 122H152M170 122H202"
          stroke={palette.white}
          strokeWidth="6"
          strokeLinecap="round"
          strokeDasharray="1 10"
        />
      </>
    )}
  </Svg>
);
