/*
 * Holds the texts about the card as plain data for two screens: `QVLDetailsScreen` lists `text`
 * and `icon`, while `LiteAboutDetails` shows `title` and `content`. The order of the array is the
 * display order on both.
 */
import type { IconName } from '../../../ui/icons/Icon';

interface Topic {
  /** Key with which links and other pages open this topic. */
  key: string;
  /** Text in the list of topics. */
  text: string;
  icon: IconName;
  title: string;
  /**
   * One string per paragraph. The string also serves as the React key, so a paragraph must not
   * occur twice within a topic.
   */
  content: readonly string[];
}

/**
 * Each `key` must be unique, because two topics with the same key would open together. `text` must
 * be unique too, since `QVLDetailsScreen` uses it as the React key. If a `key` changes, links that
 * carry the old one no longer open the topic.
 */
export const topics: readonly Topic[] = [
  {
    key: 'Key Highlights of Quorvel',
    text: 'Key Highlights of Quorvel',
    icon: 'star',
    title: 'Key Highlights of Quorvel',
    content: [
      'This credit card has no joining fee and no annual fee. You earn 5X reward points in the categories where you spend the most. Your points never expire.',
      'In the app, you can lock your card, set spending limits and convert large purchases to EMIs.',
    ],
  },
  {
    key: 'Why FD',
    text: 'Why FD?',
    icon: 'help-outline',
    title: 'Why do I need an FD for this card?',
    content: [
      'The bank keeps your FD as security for your card. So you don’t need a credit score or proof of income to get the card.',
      'Pay every card bill on time to improve your credit score.',
    ],
  },
  {
    key: 'FD Details',
    text: 'FD Details',
    icon: 'insert-chart',
    title: 'FD Details',
    content: [
      'The bank opens the FD in your name. Your FD earns interest from the first day. If auto-renewal is on, the bank renews your FD when it ends.',
      'You can close your FD at any time. Your card will then be closed too. The bank will first take your card dues from the FD money.',
    ],
  },
  {
    key: 'More about ZOD Izid',
    text: 'More about ZOD Izid',
    icon: 'account-balance',
    title: 'More about ZOD Izid',
    content: [
      'ZOD Izid is one of the banks that offer Quorvel cards and FDs. You can see the name of your bank in your offer.',
    ],
  },
  {
    key: 'FD payment modes',
    text: 'FD payment modes',
    icon: 'account-balance',
    title: 'FD payment modes',
    content: [
      'You can pay for your FD by UPI, net banking, IMPS or NEFT. Please pay from a bank account in your own name.',
    ],
  },
];
