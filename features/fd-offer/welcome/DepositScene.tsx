/*
 * Draws the animated picture of a metal card behind three stacks of coins, with each part in a
 * `Layer` that starts from its own offset when `isPlaying` is set.
 */
import { Circle, Ellipse, G } from 'react-native-svg';
import { CoinStack } from '../../../shared/fd/DepositIllustration';
import { Layer, type SceneProps } from '../../../shared/launch/welcome/Layer';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { palette } from '../../../ui/theme/palette';

/**
 * The stacks stand 78 apart around x = 160, the centre of the circle. `x` is also the React key,
 * so it must be unique.
 */
const stacks = [
  { x: 82, count: 7 },
  { x: 160, count: 5 },
  { x: 238, count: 3 },
];

/**
 * SVG paints in source order, so the coins cover the card although it enters last: the stacks have
 * delays of 100, 220 and 340, the card 500.
 */
export const DepositScene = ({ isPlaying }: SceneProps) => (
  <>
    <Layer isPlaying={isPlaying} from={{ scale: 0.6 }}>
      <Circle cx="160" cy="160" r="140" fill={palette.blueTint} />
      <Ellipse cx="160" cy="276" rx="112" ry="9" fill={palette.ink} opacity="0.1" />
    </Layer>
    <Layer isPlaying={isPlaying} from={{ y: 90, rotate: 12 }} delay={500}>
      <G transform="translate(74 56) rotate(-8) scale(0.74)">
        <MetalCard />
      </G>
    </Layer>
    {stacks.map(({ x, count }, index) => (
      <Layer key={x} isPlaying={isPlaying} from={{ y: 60 }} delay={100 + index * 120}>
        <CoinStack x={x} y={258} count={count} />
      </Layer>
    ))}
  </>
);
