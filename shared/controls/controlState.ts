import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { THEME } from '../../ui/theme/THEME';
import type { DomainControls } from '../card/details/cardChanges';
import type { CardStatus } from '../card/details/cardEnums';
import { parentsName } from '../family/familyList';
import type { ControlRecord } from './CardControls';
import type { Channel } from './channels';
import { domains } from './limits';
import { nameOf } from './questionTexts';

/** State of a payment channel of a card. The customer can only switch between ACTIVE and INACTIVE. */
export type ControlState =
  | 'ACTIVE'
  | 'INACTIVE'
  /** LOCKED: the bank doesn't allow the channel. LOCKED_DUE_TO_VIRTUAL: the channel needs a physical card. */
  | 'LOCKED'
  | 'LOCKED_DUE_TO_VIRTUAL'
  /** The main card holder has locked the payment channel (LOCKED_BY_PARENT) or the whole card (CARD_LOCKED_PARENT). */
  | 'LOCKED_BY_PARENT'
  | 'CARD_LOCKED_PARENT'
  | 'CARD_LOCKED'
  /** The card is blocked as lost or stolen, or isn't activated, so the customer can't unlock it. */
  | 'CARD_UNUSABLE';

interface CardAsItIs {
  cardStatus?: CardStatus;
  virtual?: boolean;
}

/**
 * Returns the state of a payment channel. If several reasons block the channel, a reason that affects the whole card
 * takes precedence.
 */
export function getState(
  flags: DomainControls,
  { stem, allows, isVirtual }: Pick<Channel, 'stem' | 'allows' | 'isVirtual'>,
  card: CardAsItIs,
): ControlState {
  if (card.cardStatus === 'SUSPENDED') return 'CARD_LOCKED';
  if (card.cardStatus && card.cardStatus !== 'ACTIVE') return 'CARD_UNUSABLE';
  if (flags.debitLockedByParent) return 'CARD_LOCKED_PARENT';
  if (flags[`${stem}Locked`]) return card.virtual && !isVirtual ? 'LOCKED_DUE_TO_VIRTUAL' : 'LOCKED';
  if (flags[`${stem}LockedByParent`]) return 'LOCKED_BY_PARENT';
  return flags[allows] ? 'ACTIVE' : 'INACTIVE';
}

export const isLockedByParent = (state: ControlState) =>
  state === 'LOCKED_BY_PARENT' || state === 'CARD_LOCKED_PARENT';

export const isCardLockedByParent = (controls?: ControlRecord): boolean =>
  domains.every((domain) => controls?.[domain]?.debitLockedByParent);

/** Returns true if the customer can't switch a payment channel in this state on or off. */
export const isOutOfReach = (state: ControlState) => state !== 'ACTIVE' && state !== 'INACTIVE';

/**
 * Returns the text that explains why the customer can't switch a payment channel on or off. `use` names the channel,
 * for example "online payments".
 */
export function refusalOf(state: ControlState, use: string): string {
  if (state === 'CARD_LOCKED') return 'Unlock your Quorvel to use this control';
  if (state === 'CARD_UNUSABLE')
    return 'You can’t change these controls, because this card can’t be used right now';
  if (state === 'LOCKED_DUE_TO_VIRTUAL')
    return 'This feature will be unlocked post activation of your physical card.';
  return `Currently we are not allowing ${use}`;
}

export function getTextProps(state: ControlState): { text: string; color: string } {
  if (state === 'ACTIVE') return { text: 'Active', color: THEME.text_status_good };
  if (!isLockedByParent(state)) return { text: 'Locked', color: THEME.text_error };
  const parent = parentsName();
  return { text: parent ? `Locked By\n${parent}` : 'Parental Lock', color: THEME.text_error };
}

export interface CardInDomain {
  /** Network of the card, for texts that name the card. Undefined if the text should say "your card". */
  network?: CardNetwork;
  status?: CardStatus;
  flags: DomainControls;
}

/**
 * States of a payment channel, sorted by how easily the customer can make the channel work. If the channel works on
 * none of the customer's cards, `obstacleOf` explains the state that comes first in this list.
 */
const easiestFirst: readonly ControlState[] = [
  'ACTIVE',
  'INACTIVE',
  'LOCKED_BY_PARENT',
  'CARD_LOCKED',
  'CARD_LOCKED_PARENT',
  'LOCKED',
  'CARD_UNUSABLE',
];

/**
 * Explains why the limit of a payment channel has no effect now, for example because the card is locked. Returns
 * undefined if the limit applies.
 */
export function obstacleOf(cards: readonly CardInDomain[], channel: Channel): string | undefined {
  const states = cards.map(({ status, flags }) => getState(flags, channel, { cardStatus: status }));
  const parent = parentsName() ?? 'Your family member';
  const nearest = easiestFirst.find((state) => states.includes(state));
  const card = nameOf(cards.find((_, place) => states[place] === nearest)?.network);
  switch (nearest) {
    case 'INACTIVE':
      return `You have locked ${channel.use} on ${card}. Activate from Controls Screen`;
    case 'LOCKED_BY_PARENT':
      return `${parent} has locked ${channel.use} on ${card}`;
    case 'CARD_LOCKED':
      return `You have locked ${card}. Activate from Controls Screen`;
    case 'CARD_LOCKED_PARENT':
      return `${parent} has locked ${card}`;
    case 'LOCKED':
      return `Currently, we are not allowing ${channel.use}`;
    case 'CARD_UNUSABLE':
      return `You can’t pay with ${card} right now`;
    default:
      return undefined;
  }
}
