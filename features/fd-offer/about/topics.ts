import type { IconName } from '../../../ui/icons/Icon';

interface Topic {
  /** Key with which a link or page opens the section. */
  key: string;
  /** Text in the list of topics. */
  text: string;
  icon: IconName;
  title: string;
  content: readonly string[];
}

/** Topics about the card and its fixed deposit. */
export const topics: readonly Topic[] = [
  {
    key: 'Key Highlights of Quorvel',
    text: 'Key Highlights of Quorvel',
    icon: 'star',
    title: 'Key Highlights of Quorvel',
    content: [
      'A credit card without joining or annual fees. You get 5X rewards points on spends in the categories that you use most, and they never expire.',
      'In the app you can lock your card, set its limits and convert large purchases to EMIs.',
    ],
  },
  {
    key: 'Why FD',
    text: 'Why FD?',
    icon: 'help-outline',
    title: 'Why does the card need an FD?',
    content: [
      'The FD secures your card, so you don’t need a credit score or proof of income. That is why your card is assured.',
      'Each bill you pay on time builds your score.',
    ],
  },
  {
    key: 'FD Details',
    text: 'FD Details',
    icon: 'insert-chart',
    title: 'FD Details',
    content: [
      'The bank opens the FD in your name. It earns interest from the first day and renews automatically when it ends.',
      'You can close the FD at any time. Your card will then be closed too, and your card dues will be taken from the FD first.',
    ],
  },
  {
    key: 'More about ZOD Izid',
    text: 'More about ZOD Izid',
    icon: 'account-balance',
    title: 'More about ZOD Izid',
    content: [
      'ZOD Izid is one of the banks that issue the Quorvel card and hold the FDs. Your offer shows which bank you have.',
    ],
  },
  {
    key: 'FD payment modes',
    text: 'FD payment modes',
    icon: 'account-balance',
    title: 'FD payment modes',
    content: [
      'Pay for the FD by UPI, net banking or bank transfer (IMPS or NEFT). You must pay from an account in your own name.',
    ],
  },
];
