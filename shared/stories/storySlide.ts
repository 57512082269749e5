import type { IconName } from '../../ui/icons/Icon';

interface StorySlide {
  icon: IconName;
  title: string;
  text: string;
}

const swipeToPay: readonly StorySlide[] = [
  {
    icon: 'security',
    title: 'Swipe to Pay',
    text: 'Approve online payments on your phone. No need to wait for an OTP.',
  },
  { icon: 'store', title: 'Shop as always', text: 'Choose your Quorvel card in any online store and pay.' },
  {
    icon: 'notifications',
    title: 'Your phone asks you',
    text: 'The payment request appears on your phone automatically.',
  },
  { icon: 'receipt', title: 'Take a look', text: 'Is it the right store and the right amount?' },
  {
    icon: 'arrow-forward',
    title: 'Swipe',
    text: 'One swipe approves the payment. Only your phone can do it.',
  },
  { icon: 'cancel', title: 'Not yours?', text: 'Decline it, and nothing is paid.' },
  {
    icon: 'check-circle',
    title: 'That’s it',
    text: 'You can turn it off in card controls at any time.',
  },
];

/** Slides, by the name of the feature that opens them. */
const slides: Readonly<Record<string, readonly StorySlide[]>> = {
  onboarding: swipeToPay,
  controls: swipeToPay,
  referral: [
    { icon: 'person', title: 'Invite a friend', text: 'Know someone who would like this card?' },
    { icon: 'share', title: 'Share your link', text: 'Share it on WhatsApp, SMS or any other app.' },
    { icon: 'edit', title: 'They apply', text: 'Your link tells us that you invited them.' },
    { icon: 'credit-card', title: 'They pay with it', text: 'The first purchase with the new card counts.' },
    { icon: 'redeem', title: 'You are both rewarded', text: 'See your rewards on the referral page.' },
  ],
  subscription: [
    {
      icon: 'calendar-today',
      title: 'All in one place',
      text: 'See every subscription charged to your card.',
    },
    { icon: 'notifications', title: 'Know before you pay', text: 'We tell you before the next payment.' },
    { icon: 'tune', title: 'You set the limit', text: 'No merchant can charge more than your limit.' },
    { icon: 'cancel', title: 'Cancel any time', text: 'End a subscription here, in a few seconds.' },
  ],
  vynTrips: [
    {
      icon: 'location-on',
      title: 'Places within your budget',
      text: 'See where you can go for what you would like to spend.',
    },
    {
      icon: 'insert-chart',
      title: 'Know the costs',
      text: 'See what others spent on flights, stay and food.',
    },
    { icon: 'language', title: 'Any currency', text: 'See what your money is worth before you pay.' },
    {
      icon: 'credit-card',
      title: 'Take your card with you',
      text: 'Save forex fees and control your card abroad.',
    },
  ],
  vorEdov: [
    { icon: 'star', title: 'One plan, many benefits', text: 'Choose a membership that suits how you live.' },
    { icon: 'redeem', title: 'Use them every month', text: 'You’ll find your benefits here.' },
  ],
  emi: [
    { icon: 'insert-chart', title: 'Pay with EMIs', text: 'Convert a large purchase to EMIs.' },
    { icon: 'receipt', title: 'Choose a purchase', text: 'We show you which ones can be converted.' },
    { icon: 'calendar-today', title: 'Choose the months', text: 'You see each EMI and its cost first.' },
    { icon: 'check-circle', title: 'Done', text: 'Each EMI is added to your monthly bill.' },
  ],
};

/**
 * Returns a slide, or undefined after the last slide. Features without slides of their own show the slides of the EMI
 * dashboard.
 */
export function storySlide(calledFrom: string, index: number): StorySlide | undefined {
  return (Object.hasOwn(slides, calledFrom) ? slides[calledFrom] : slides.emi)[index];
}
