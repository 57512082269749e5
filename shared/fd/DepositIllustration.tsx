/*
 * Draws a picture for a fixed deposit: three coin stacks of falling height in front of a tilted
 * metal card. SVG paints later elements over earlier ones, so the ground and the shadow come
 * first, then the card, then the coins.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { MetalCard } from '../../ui/branding/MetalCard';
import { Illustration, type IllustrationProps } from '../../ui/illustrations/Illustration';
import { Ground, Sparks } from '../../ui/illustrations/parts';
import { palette } from '../../ui/theme/palette';

/**
 * Vertical distance between neighbouring coins. It is applied as a negative offset because y grows
 * downwards in SVG: in a stack of 7, the top coin and the ring on it sit at -72, above the
 * position `y`.
 */
const COIN = 12;

/** Draws a stack of coins. `x` and `y` are the position of its lowest coin. */
export const CoinStack = ({ x, y, count }: { x: number; y: number; count: number }) => (
  <G transform={`translate(${x} ${y})`}>
    {Array.from({ length: count }, (_, coin) => (
      <G key={`coin ${coin + 1}`} transform={`translate(0 ${-coin * COIN})`}>
        <Path d="M-30 0V9A30 10 0 0 0 30 9V0Z" fill={palette.amber} />
        <Ellipse rx="30" ry="10" fill={palette.gold} />
      </G>
    ))}
    <Ellipse
      cy={-(count - 1) * COIN}
      rx="19"
      ry="6"
      stroke={palette.ink}
      strokeOpacity="0.3"
      strokeWidth="2"
    />
  </G>
);

export const DepositIllustration = (size: IllustrationProps) => (
  <Illustration {...size}>
    <Ground />
    <Ellipse cx="160" cy="206" rx="104" ry="9" fill={palette.ink} opacity="0.1" />
    <G transform="translate(162 54) rotate(-8) scale(0.56)">
      <MetalCard />
    </G>
    <CoinStack x={96} y={190} count={7} />
    <CoinStack x={164} y={194} count={4} />
    <CoinStack x={228} y={190} count={2} />
    <Circle cx="96" cy="88" r="12" fill={palette.gold} />
    <Sparks />
  </Illustration>
);
