/*
 * Holds the texts, colours and icons of each introduction, grouped by story type. The story screen
 * uses the keys to decide which types it accepts, and the player shows the pages in array order.
 */
import type { IconName } from '../../../ui/icons/Icon';

export interface StoryPage {
  /**
   * Must be unique within its story, because the player uses it as a React key.
   */
  title: string;
  subtitle: string;
  /**
   * Without it, the page shows only the title and the subtitle.
   */
  tags?: string;
  /** End colour of the page's background gradient. The page's dot in the page indicator has this colour too. */
  backgroundColor: string;
  /** The first icon is large, the other two are small. */
  hero: readonly [IconName, IconName, IconName];
}

/**
 * `satisfies` checks each page but keeps the exact keys, from which the story screen derives its
 * `StoryType`. A new key therefore also needs an entry in that screen's `titles`, or the code
 * won't compile.
 */
export const storyPages = {
  VOUCHER: [
    {
      title: 'Find a gift for everyone',
      subtitle: 'Gift cards for brands you and your friends like',
      tags: 'Books · Fashion · Food · Films',
      backgroundColor: '#C9D5FF',
      hero: ['redeem', 'favorite', 'star'],
    },
    {
      title: 'Choose how you pay',
      subtitle: 'Pay with your card, EMI or reward points',
      tags: 'You see the price before you pay',
      backgroundColor: '#FFE3AE',
      hero: ['credit-card', 'calendar-today', 'star'],
    },
    {
      title: 'Get your gift card online',
      subtitle: 'After you pay, you’ll find your gift card code in My Purchases',
      tags: 'Use the gift card or send it to a friend',
      backgroundColor: '#BFE9D2',
      hero: ['chat', 'redeem', 'check'],
    },
  ],
  HOME_SERVICES: [
    {
      title: 'Home appliance not working?',
      subtitle: 'One plan covers repairs of your home appliances',
      backgroundColor: '#BFE9D2',
      hero: ['home', 'settings', 'flash-on'],
    },
    {
      title: 'Repairs at your home',
      subtitle: 'Choose a day. A technician will come and repair your appliance.',
      backgroundColor: '#C9D5FF',
      hero: ['schedule', 'person', 'location-on'],
    },
    {
      title: 'Pay once for the whole year',
      subtitle: 'If an appliance can’t be repaired, it will be replaced.',
      backgroundColor: '#FFE3AE',
      hero: ['security', 'check', 'refresh'],
    },
  ],
} satisfies Record<string, readonly StoryPage[]>;
