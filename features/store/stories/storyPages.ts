import type { IconName } from '../../../ui/icons/Icon';

export interface StoryPage {
  title: string;
  subtitle: string;
  tags?: string;
  /** Towards the foot of the page, and of its dot. */
  backgroundColor: string;
  /** What its picture is made of, the first one large. */
  hero: readonly [IconName, IconName, IconName];
}

/** What each kind of product is about. */
export const storyPages = {
  VOUCHER: [
    {
      title: 'A gift that always fits',
      subtitle: 'Gift cards of the brands that you and your friends like',
      tags: 'Books · Fashion · Food · Films',
      backgroundColor: '#C9D5FF',
      hero: ['redeem', 'favorite', 'star'],
    },
    {
      title: 'Pay as you like',
      subtitle: 'With your card, in instalments or with reward points',
      tags: 'You see the price before you pay',
      backgroundColor: '#FFE3AE',
      hero: ['credit-card', 'calendar-today', 'star'],
    },
    {
      title: 'There at once',
      subtitle: 'The code is in My Purchases as soon as it is paid',
      tags: 'Keep it, or send it to a friend',
      backgroundColor: '#BFE9D2',
      hero: ['chat', 'redeem', 'check'],
    },
  ],
  HOME_SERVICES: [
    {
      title: 'Something broke?',
      subtitle: 'One plan looks after the machines in your home',
      backgroundColor: '#BFE9D2',
      hero: ['home', 'settings', 'flash-on'],
    },
    {
      title: 'Somebody comes',
      subtitle: 'Choose a day, and it is mended at your home',
      backgroundColor: '#C9D5FF',
      hero: ['schedule', 'person', 'location-on'],
    },
    {
      title: 'A year without worry',
      subtitle: 'You pay once, and what can’t be mended is replaced',
      backgroundColor: '#FFE3AE',
      hero: ['security', 'check', 'refresh'],
    },
  ],
} satisfies Record<string, readonly StoryPage[]>;
