/*
 * Draws a tilted SIM card with gold contacts and a mark that the caller chooses. In SVG, later
 * elements cover earlier ones, so their order matters.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, type Mark, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

export function SimIllustration({ mark, width }: IllustrationProps & { mark: Mark }) {
  // Only the card and its contacts are in the rotated group, so the shadow below stays level. The
  // card spans x 102 to 218, so it turns about its middle at 160.
  return (
    <Illustration width={width}>
      <Ground />
      <Ellipse cx="160" cy="226" rx="72" ry="6" fill={palette.line} />
      <G transform="rotate(-8 160 116)">
        <Path
          d="M118 40H182L218 76V178A16 16 0 0 1 202 194H118A16 16 0 0 1 102 178V56A16 16 0 0 1 118 40Z"
          fill={palette.blue}
        />
        <Rect x="124" y="98" width="72" height="68" rx="12" fill={palette.gold} />
        <Path
          d="M124 121H146V98M124 143H146V166M196 121H174V98M196 143H174V166M146 121H174V143H146Z"
          stroke={palette.ink}
          strokeOpacity="0.5"
          strokeWidth="3"
        />
      </G>
      <Badge mark={mark} />
      <Sparks />
    </Illustration>
  );
}
