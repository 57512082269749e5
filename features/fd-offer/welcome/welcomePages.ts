/*
 * Holds the texts and scenes of the welcome slider for two products and picks the list for a given
 * product. Each list has two pages: one about the card and one about the deposit. SliderComp
 * renders a page from these fields.
 */
import type { ComponentType } from 'react';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import type { SceneProps } from '../../../shared/launch/welcome/Layer';
import { MetalCardScene } from '../../../shared/launch/welcome/MetalCardScene';
import type { IconName } from '../../../ui/icons/Icon';
import { DepositScene } from './DepositScene';

export interface WelcomePage {
  title: string;
  /**
   * The deposit pages have none, and SliderComp then leaves out the second line.
   */
  subTitle?: string;
  Scene: ComponentType<SceneProps>;
  bullets: readonly { icon: IconName; text: string }[];
}

const { QVL, QVL_NO_FD } = PRODUCT_CONSTANTS.securedProducts;
/**
 * The line break splits the title into the two lines that SliderComp allows for it.
 */
const secondTitle = 'Assured Credit Card\nagainst Fixed Deposit';
/**
 * Both products share this bullet and the next one. Without "as const", the icon's type would
 * widen to string.
 */
const score = { icon: 'insert-chart', text: 'No CIBIL score required' } as const;
const rewards = { icon: 'redeem', text: '5X rewards and smart app' } as const;

/**
 * The lookup below tests for own keys, so a product called "toString" gets the fallback pages and
 * not a function inherited from Object.
 */
const pages: Readonly<Record<string, readonly WelcomePage[]>> = {
  [QVL]: [
    {
      title: 'Quorvel',
      subTitle: 'Best FD backed Credit Card',
      Scene: MetalCardScene,
      bullets: [{ icon: 'credit-card', text: 'Sleek Credit Card' }, rewards, score],
    },
    {
      title: secondTitle,
      Scene: DepositScene,
      bullets: [
        { icon: 'account-balance', text: 'Earn 6.5% interest rate on your FD amount' },
        { icon: 'tune', text: 'Credit limit will be 110% - 150% of FD' },
      ],
    },
  ],
  [QVL_NO_FD]: [
    {
      title: 'Quorvel',
      subTitle: 'India’s best Digital Credit Card',
      Scene: MetalCardScene,
      bullets: [{ icon: 'credit-card', text: 'Sleek Credit Card, Lifetime Free' }, rewards, score],
    },
    {
      title: secondTitle,
      Scene: DepositScene,
      bullets: [
        { icon: 'account-balance', text: 'Decide your own Credit Limit' },
        { icon: 'tune', text: 'Earn interest on FD while enjoying benefits of Credit Card' },
      ],
    },
  ],
};

/**
 * Returns the welcome pages for a product. For an unknown product, returns the pages about the card that needs no
 * deposit.
 */
export const welcomePagesOf = (product = ''): readonly WelcomePage[] =>
  Object.hasOwn(pages, product) ? pages[product] : pages[QVL_NO_FD];
