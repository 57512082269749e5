/*
 * Lists the slides of the welcome carousel, each with its texts and the scene drawn for it. The
 * array is readonly, and its order is the order in which the carousel receives the slides.
 */
import type { ComponentType } from 'react';
import type { SceneProps } from '../../../shared/launch/welcome/Layer';
import { MetalCardScene } from '../../../shared/launch/welcome/MetalCardScene';
import { RewardsScene } from '../../../shared/launch/welcome/RewardsScene';
import { SmartAppScene } from './SmartAppScene';
import { ZeroFeesScene } from './ZeroFeesScene';

export interface Slide {
  key: string;
  text: string;
  subText2: string;
  /**
   * The component itself and not an element, so that whoever renders the slide can pass
   * `isPlaying`.
   */
  Scene: ComponentType<SceneProps>;
}

export const dataObject: readonly Slide[] = [
  { key: 'metal', text: "It's Metal", subText2: 'Because you deserve the best.', Scene: MetalCardScene },
  {
    key: 'smartCard',
    text: 'Smart Card, Smart App',
    subText2: 'Control everything in your\nQuorvel app.',
    Scene: SmartAppScene,
  },
  {
    key: 'rewards',
    text: 'Instant &\nPersonalised Rewards',
    subText2: 'Get 5x on top 2 categories.',
    Scene: RewardsScene,
  },
  {
    key: 'zeroFees',
    text: 'Zero Joining Fees',
    subText2: 'That’s right, no joining or \nannual fees EVER!',
    Scene: ZeroFeesScene,
  },
];
