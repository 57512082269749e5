import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { THEME } from '../../ui/theme/THEME';
import type { DomainControls } from '../card/details/cardChanges';
import type { CardStatus } from '../card/details/cardEnums';
import { parentsName } from '../family/familyList';
import type { ControlRecord } from './CardControls';
import type { Channel } from './channels';
import { domains } from './limits';
import { nameOf } from './questionTexts';

/** How a channel of a card stands. Only the first two are the customer's own choice. */
export type ControlState =
  | 'ACTIVE'
  | 'INACTIVE'
  /** The bank doesn't offer it, on any card or until there is a physical one. */
  | 'LOCKED'
  | 'LOCKED_DUE_TO_VIRTUAL'
  /** The primary card holder has locked the channel, or all use in its domain. */
  | 'LOCKED_BY_PARENT'
  | 'CARD_LOCKED_PARENT'
  | 'CARD_LOCKED'
  /** Blocked as lost, or not activated: it can't be unlocked. */
  | 'CARD_UNUSABLE';

interface CardAsItIs {
  cardStatus?: CardStatus;
  virtual?: boolean;
}

/** The strongest reason first: what several reasons forbid is explained by one. */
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

/** The primary card holder has locked the whole card. */
export const isCardLockedByParent = (controls?: ControlRecord): boolean =>
  domains.every((domain) => controls?.[domain]?.debitLockedByParent);

/** The customer can't switch it here. */
export const isOutOfReach = (state: ControlState) => state !== 'ACTIVE' && state !== 'INACTIVE';

/** Why a press changes nothing, where neither the customer nor the family can help it at once. */
export function refusalOf(state: ControlState, use: string): string {
  if (state === 'CARD_LOCKED') return 'Unlock your Quorvel to use this control';
  if (state === 'CARD_UNUSABLE') return 'You can’t use this card right now, so its controls can’t be changed';
  if (state === 'LOCKED_DUE_TO_VIRTUAL')
    return 'This feature will be unlocked post activation of your physical card.';
  return `Currently we are not allowing ${use}`;
}

export function getTextProps(state: ControlState): { text: string; color: string } {
  if (state === 'ACTIVE') return { text: 'Active', color: THEME.text_status_good };
  if (!isLockedByParent(state)) return { text: 'Locked', color: THEME.text_error };
  const parent = parentsName();
  return { text: parent ? `Locked By\n${parent}` : 'Parental Locked', color: THEME.text_error };
}

export interface CardInDomain {
  /** For a page about one card, while others may pay on. */
  network?: CardNetwork;
  status?: CardStatus;
  flags: DomainControls;
}

/** One card that may use the channel is enough for its limit to count; else the cure nearest at hand is named. */
const nearestFirst: readonly ControlState[] = [
  'ACTIVE',
  'INACTIVE',
  'LOCKED_BY_PARENT',
  'CARD_LOCKED',
  'CARD_LOCKED_PARENT',
  'LOCKED',
  'CARD_UNUSABLE',
];

/** Why the limit of a channel doesn't matter now; undefined when it does. */
export function obstacleOf(cards: readonly CardInDomain[], channel: Channel): string | undefined {
  const states = cards.map(({ status, flags }) => getState(flags, channel, { cardStatus: status }));
  const parent = parentsName() ?? 'Your family member';
  const nearest = nearestFirst.find((state) => states.includes(state));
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
