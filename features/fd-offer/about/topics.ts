import type { IconName } from '../../../ui/icons/Icon';

interface Topic {
  /** Opens its section. */
  key: string;
  /** In the list of topics. */
  text: string;
  icon: IconName;
  title: string;
  content: readonly string[];
}

/** What there is to read about the card and its deposit. */
export const topics: readonly Topic[] = [
  {
    key: 'Key Highlights of Quorvel',
    text: 'Key Highlights of Quorvel',
    icon: 'star',
    title: 'Key Highlights of Quorvel',
    content: [
      'A credit card without joining or annual fees. You get 5X rewards points on spends in the categories that you use most, and they never expire.',
      'The app locks the card, sets its limits and turns larger purchases into EMIs.',
    ],
  },
  {
    key: 'Why FD',
    text: 'Why FD?',
    icon: 'help-outline',
    title: 'Why does the card need an FD?',
    content: [
      'The deposit stands in for a credit history. That is why nobody asks for a credit score or an income, and why your card is assured.',
      'Each bill that you pay in time builds your score.',
    ],
  },
  {
    key: 'FD Details',
    text: 'FD Details',
    icon: 'insert-chart',
    title: 'FD Details',
    content: [
      'The bank opens the deposit in your name. It earns interest from the first day, and at its end it renews itself.',
      'You can close it at any time. The card ends with it, and what you owe on the card is taken from the deposit first.',
    ],
  },
  {
    key: 'More about ZOD Izid',
    text: 'More about ZOD Izid',
    icon: 'account-balance',
    title: 'More about ZOD Izid',
    content: [
      'ZOD Izid is one of the banks that issue the Quorvel card and keep the deposits behind it. Which bank is yours stands in your offer.',
    ],
  },
  {
    key: 'FD payment modes',
    text: 'FD payment modes',
    icon: 'account-balance',
    title: 'FD payment modes',
    content: [
      'Pay the deposit by UPI, by net banking or by a bank transfer (IMPS or NEFT). It must come from an account in your own name.',
    ],
  },
];
