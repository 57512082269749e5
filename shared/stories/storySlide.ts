/*
 * Holds the icons and texts of the stories and finds the slide for a position. `storySlide`
 * chooses a list by the feature's name and then an element by its index, which `StoryContainer`
 * keeps and `StoryView` passes on. The player takes its number of slides from the length of its
 * `images` array and not from these lists, so the two lengths must agree. With more images than
 * slides, the player reaches positions without content, and with fewer, it never shows the last
 * slides.
 */
import type { IconName } from '../../ui/icons/Icon';

interface StorySlide {
  /**
   * Selects the path in `glyphs` that `StoryIllustration` draws inside the phone.
   */
  icon: IconName;
  /**
   * The tests recognize a slide change by its title, so neighbouring slides need different titles.
   */
  title: string;
  text: string;
}

/**
 * Used for both `onboarding` and `controls`, so an edit here changes both stories. If the number
 * of slides changes from seven, the `images` array passed for either story must change too.
 */
const swipeToPay: readonly StorySlide[] = [
  {
    icon: 'security',
    title: 'Swipe to Pay',
    text: 'Approve online card payments in this app. You don’t need an OTP.',
  },
  { icon: 'store', title: 'Shop online', text: 'Pay with your Quorvel card in any online store.' },
  {
    icon: 'notifications',
    title: 'We ask you first',
    text: 'When you pay online, we’ll ask you in this app to approve the payment.',
  },
  { icon: 'receipt', title: 'Check the payment', text: 'Check the name of the store and the amount.' },
  {
    icon: 'arrow-forward',
    title: 'Swipe to approve',
    text: 'Swipe on your phone to approve the payment.',
  },
  {
    icon: 'cancel',
    title: 'Not your payment?',
    text: 'Decline the payment, and your card won’t be charged.',
  },
  {
    icon: 'check-circle',
    title: 'It’s your choice',
    text: 'You can turn off Swipe to Pay in card controls at any time.',
  },
];

/** Slides of each story, by the name of the feature that opens the story. */
const slides: Readonly<Record<string, readonly StorySlide[]>> = {
  onboarding: swipeToPay,
  controls: swipeToPay,
  referral: [
    { icon: 'person', title: 'Invite a friend', text: 'Do you know someone who would like a Quorvel card?' },
    {
      icon: 'share',
      title: 'Share your link',
      text: 'Send your invite link by WhatsApp, SMS or any other app.',
    },
    { icon: 'edit', title: 'Your friend applies', text: 'Your friend applies for the card with your link.' },
    {
      icon: 'credit-card',
      title: 'First purchase',
      text: 'Your friend pays with the new card for the first time.',
    },
    {
      icon: 'redeem',
      title: 'You both get a reward',
      text: 'You can see your rewards on the referral page.',
    },
  ],
  subscription: [
    {
      icon: 'calendar-today',
      title: 'All your subscriptions',
      text: 'See every subscription that you pay for with your card.',
    },
    {
      icon: 'notifications',
      title: 'Get a reminder',
      text: 'We’ll tell you before the next subscription payment.',
    },
    { icon: 'tune', title: 'Set a limit', text: 'Set the highest amount that a merchant can charge you.' },
    {
      icon: 'cancel',
      title: 'Cancel any time',
      text: 'You can cancel your subscriptions in the app.',
    },
  ],
  vynTrips: [
    {
      icon: 'location-on',
      title: 'Places within your budget',
      text: 'Choose your budget and see which places you can visit.',
    },
    {
      icon: 'insert-chart',
      title: 'Cost of your trip',
      text: 'See what other travellers spent on flights, hotels and food.',
    },
    { icon: 'language', title: 'Convert currencies', text: 'See foreign prices in rupees before you pay.' },
    {
      icon: 'credit-card',
      title: 'Use your card abroad',
      text: 'Pay lower forex fees and control your card in the app.',
    },
  ],
  vorEdov: [
    {
      icon: 'star',
      title: 'One plan, many benefits',
      text: 'Choose the membership plan that is right for you.',
    },
    {
      icon: 'redeem',
      title: 'Benefits every month',
      text: 'You can see all your membership benefits in the app.',
    },
  ],
  emi: [
    { icon: 'insert-chart', title: 'Pay with EMIs', text: 'Pay for a large purchase in monthly EMIs.' },
    {
      icon: 'receipt',
      title: 'Choose a purchase',
      text: 'We’ll show you which purchases you can convert to EMIs.',
    },
    {
      icon: 'calendar-today',
      title: 'How many months?',
      text: 'You’ll see the EMI amount and the cost before you confirm.',
    },
    { icon: 'check-circle', title: 'Done', text: 'We’ll add one EMI to your card bill every month.' },
  ],
};

/**
 * Returns the slide at `index` in the story of a feature, or undefined after the last slide. Features without their own
 * story use the story about EMIs.
 */
export function storySlide(calledFrom: string, index: number): StorySlide | undefined {
  // `Object.hasOwn` limits the lookup to the names listed above. Without it, a name such as
  // "toString" would find an inherited function instead of falling back to the EMI story. For
  // example, "vorEdov" with index 1 gives "Benefits every month" and with index 2 gives undefined,
  // while an unlisted name with index 0 gives "Pay with EMIs".
  return (Object.hasOwn(slides, calledFrom) ? slides[calledFrom] : slides.emi)[index];
}
