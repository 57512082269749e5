/*
 * Draws a phone with three coloured bars, one per account, and a lock badge. The bars are 32 high
 * and start 42 apart, which leaves gaps of 10.
 */
import { Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, Phone, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

/**
 * The white strokes run through the middle of the bars: 52 + 16 = 68, then 110 and 152. Move both
 * together.
 */
export const BalancesIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ground />
    <Sparks />
    <Phone />
    {[52, 94, 136].map((y, place) => (
      <Rect
        key={y}
        x={122}
        y={y}
        width={76}
        height={32}
        rx={8}
        fill={[palette.blue, palette.green, palette.gold][place]}
      />
    ))}
    <Path
      d="M132 68H160M132 110H152M132 152H166"
      stroke={palette.white}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Badge mark="lock" />
  </Illustration>
);
