import type { IconName } from '../../../ui/icons/Icon';

export interface StoryPage {
  title: string;
  subtitle: string;
  tags?: string;
  /** Colour at the bottom of the page, and of the page's dot. */
  backgroundColor: string;
  /** Icons of the picture. The first one is large. */
  hero: readonly [IconName, IconName, IconName];
}

/** Pages of the story for each kind of product. */
export const storyPages = {
  VOUCHER: [
    {
      title: 'A gift that always fits',
      subtitle: 'Gift cards for brands you and your friends like',
      tags: 'Books · Fashion · Food · Films',
      backgroundColor: '#C9D5FF',
      hero: ['redeem', 'favorite', 'star'],
    },
    {
      title: 'Pay as you like',
      subtitle: 'With your card, EMI or reward points',
      tags: 'You see the price before you pay',
      backgroundColor: '#FFE3AE',
      hero: ['credit-card', 'calendar-today', 'star'],
    },
    {
      title: 'Get it instantly',
      subtitle: 'You’ll find the code in My Purchases once you pay',
      tags: 'Keep it, or send it to a friend',
      backgroundColor: '#BFE9D2',
      hero: ['chat', 'redeem', 'check'],
    },
  ],
  HOME_SERVICES: [
    {
      title: 'Something broke?',
      subtitle: 'One plan covers your home appliances',
      backgroundColor: '#BFE9D2',
      hero: ['home', 'settings', 'flash-on'],
    },
    {
      title: 'We come to you',
      subtitle: 'Choose a day and we’ll repair it at your home',
      backgroundColor: '#C9D5FF',
      hero: ['schedule', 'person', 'location-on'],
    },
    {
      title: 'A year without worry',
      subtitle: 'Pay once. What can’t be repaired is replaced.',
      backgroundColor: '#FFE3AE',
      hero: ['security', 'check', 'refresh'],
    },
  ],
} satisfies Record<string, readonly StoryPage[]>;
