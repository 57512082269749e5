/*
 * Draws three figures, each a circle above a half disc, with a scaled-down metal card. SVG paints
 * in document order, so the middle figure covers the inner edges of the outer two and the card
 * lies over them all.
 */
import { Circle, G, Path } from 'react-native-svg';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { Ground, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

const { blue, deepBlue } = palette;

/**
 * Each arc is centred under its circle: the first runs from x 70 to 142 with radius 36, so its
 * centre is 106, the circle's `cx`.
 */
export const WelcomeIllustration = () => (
  <Illustration>
    <Ground />
    <Circle cx="106" cy="82" r="20" fill={blue} />
    <Path d="M70 158A36 36 0 0 1 142 158Z" fill={blue} />
    <Circle cx="214" cy="82" r="20" fill={blue} />
    <Path d="M178 158A36 36 0 0 1 250 158Z" fill={blue} />
    <Circle cx="160" cy="66" r="24" fill={deepBlue} />
    <Path d="M114 160A46 46 0 0 1 206 160Z" fill={deepBlue} />
    <G transform="translate(106 136) rotate(-4) scale(0.44)">
      <MetalCard />
    </G>
    <Sparks />
  </Illustration>
);
