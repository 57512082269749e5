/*
 * Builds the texts and icon names for sheets that ask about card settings. `questionTexts` picks a
 * builder by the `about` field of the question, and the builders for settings with two states
 * choose their wording by the current state, so a setting that is on gets the texts for switching
 * it off. Some builders are exported as well, so that other sheets can use the same wording.
 * Nothing here changes a setting.
 */
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { parentsName } from '../family/familyList';
import { channelOf } from './channels';
import type { Domain } from './limits';
import type { Question } from './useCardControls';

interface QuestionTexts {
  /** Name of an icon in `ui/icons/ControlIconSvg.tsx`. */
  icon: string;
  title: string;
  subTitle: string;
  /** Label of the confirm button. Undefined if there is nothing to confirm. */
  confirm?: string;
}

/**
 * The `Record` type makes the compiler ask for a name when a network is added to `CardNetwork`.
 */
export const networkNames: Record<CardNetwork, string> = {
  VISA: 'Visa',
  MASTER_CARD: 'Mastercard',
  RUPAY: 'RuPay',
};

/**
 * `word` must not be empty, because `word[0]` would be undefined and the call would throw. For
 * example, "domestic" becomes "Domestic".
 */
export const capital = (word: string) => word[0].toUpperCase() + word.slice(1);

/**
 * Both `id` and `domain` may be missing. With only the domain "domestic", the title ends in
 * "Domestic transactions". With an `id`, it names the channel's use instead. The result has no
 * `confirm`, because the customer has to ask someone else to unlock the feature.
 */
function parentalLock({ id, domain }: Extract<Question, { about: 'PARENTAL_LOCK' }>): QuestionTexts {
  const parent = parentsName() ?? 'your family member';
  // The space belongs to the word, so that no stray space remains when there is no domain.
  const where = domain ? `${capital(domain)} ` : '';
  const card = `Quorvel${domain ? ` ${where}transactions` : ''}`;
  return {
    icon: id ?? 'Lock',
    title: id ? `${where}${channelOf(id).use}` : card,
    subTitle: `Ask ${parent} to unlock ${id ? `${channelOf(id).use} for your card` : `your ${card}`} to use this feature`,
  };
}

/**
 * `state` is the current state, not the wanted one. Any value other than "ACTIVE" gets the texts
 * for switching on.
 */
function control({ id, state, domain }: Extract<Question, { about: 'CONTROL' }>): QuestionTexts {
  const { use, places } = channelOf(id);
  return state === 'ACTIVE'
    ? {
        icon: id,
        title: `Are you sure you want to deactivate ${use}?`,
        subTitle: `This will prevent transactions at ${places[domain]}`,
        confirm: 'Deactivate',
      }
    : {
        icon: id,
        title: `Activate ${use}`,
        subTitle: `This activates transactions at ${places[domain]}`,
        confirm: 'Activate',
      };
}

/** Returns the name of a card with its network, because a customer may have several cards. */
export const nameOf = (network?: CardNetwork): string =>
  network ? `your ${networkNames[network]} card` : 'your card';

/**
 * `isLocked` is the state before the change, so true leads to the question about unlocking.
 */
export function lockTexts({ network, isLocked }: { network?: CardNetwork; isLocked: boolean }) {
  const card = nameOf(network);
  return isLocked
    ? {
        icon: 'QuorvelStatus',
        title: `Unlock ${card}?`,
        subTitle: 'You can use your card right after you unlock it.',
        confirm: 'Unlock',
      }
    : {
        icon: 'QuorvelStatus',
        title: `Lock ${card}?`,
        subTitle: 'All payments with this card will be declined until you unlock it.',
        confirm: 'Lock',
      };
}

const overLimit = ({ isOn }: Extract<Question, { about: 'OVER_LIMIT' }>): QuestionTexts =>
  isOn
    ? {
        icon: 'OverLimit',
        title: 'Are you sure you want to deactivate overlimit spends?',
        subTitle: 'We will decline purchases when you spend a little over your available limit',
        confirm: 'Deactivate',
      }
    : {
        icon: 'OverLimit',
        title: 'Activate overlimit spends',
        subTitle:
          'Activating this will allow us to approve purchases when you spend a little over your available limit (charges apply)',
        confirm: 'Activate',
      };

/**
 * Returns the texts of the sheet that sets the limit of a payment channel. `payment` is the name of a single payment,
 * for example "online payment".
 */
export const limitTexts = (domain: Domain, payment: string) => ({
  title: `Set ${payment} limit for ${domain} usage`,
  note: `This limit will be applicable for each ${domain} ${payment}.\nYou can update it any time you want.`,
});

export function questionTexts(question: Question): QuestionTexts {
  // There is no `default`, so with strict null checks the compiler reports a new `about` value
  // that has no case here.
  switch (question.about) {
    case 'CONTROL':
      return control(question);
    case 'CARD_STATUS':
      return lockTexts(question);
    case 'OVER_LIMIT':
      return overLimit(question);
    case 'PARENTAL_LOCK':
      return parentalLock(question);
  }
}
