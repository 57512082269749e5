import { FAMILY_DATA } from '../../core/records/FAMILY_DATA';
import type { CardStatus } from '../card/details/cardEnums';
import type { DomainControls } from './CardControlsState';
import type { Channel } from './channels';
import { type ControlState, getState } from './controlState';

export interface CardInDomain {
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
];

/** Why the limit of a channel doesn't matter now; undefined when it does. */
export function obstacleOf(cards: readonly CardInDomain[], channel: Channel): string | undefined {
  const states = cards.map(({ status, flags }) => getState(flags, channel, { cardStatus: status }));
  const parent = FAMILY_DATA.primaryCardholderName || 'Your family member';
  switch (nearestFirst.find((state) => states.includes(state))) {
    case 'INACTIVE':
      return `You have locked ${channel.use} on your card. Activate from Controls Screen`;
    case 'LOCKED_BY_PARENT':
      return `${parent} has locked ${channel.use} on your card`;
    case 'CARD_LOCKED':
      return 'You have locked your card. Activate from Controls Screen';
    case 'CARD_LOCKED_PARENT':
      return `${parent} has locked your card`;
    case 'LOCKED':
      return `Currently, we are not allowing ${channel.use}`;
    default:
      return undefined;
  }
}
