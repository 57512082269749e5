/*
 * Maps a reward's status to the look of its badge through one table. The exported functions each
 * look up a single property, so a caller must pass the same status to all of them to get a
 * matching set.
 */
import type { IconName } from '../../../ui/icons/Icon';

interface RewardBadge {
  background: string;
  color: string;
  text: string;
  /**
   * Undefined for ACTIVE, CREDITED and unknown statuses, so callers must handle a badge without an
   * icon.
   */
  icon?: IconName;
}

/**
 * Keys match exactly, including case. CREDIT and CREDITED are separate entries with the same text
 * but different colours.
 */
const badges: Readonly<Record<string, RewardBadge>> = {
  ACTIVE: { background: '#12ce69', color: '#fff', text: 'ACTIVATED' },
  PENDING: { background: '#f4ce79', color: '#383838', text: 'PENDING', icon: 'schedule' },
  CREDIT: { background: '#78d090', color: '#383838', text: 'CREDITED', icon: 'check' },
  CREDITED: { background: '#d1ecff', color: '#000000', text: 'CREDITED' },
  REVERSED: { background: '#f68a8a', color: '#ffffff', text: 'REVERSED', icon: 'history' },
  REFERRAL: { background: '#50c4e6', color: '#fff', text: 'REFERRAL', icon: 'group' },
  UNDECLARED: { background: '#d1ecff', color: '#383838', text: 'UNDECLARED', icon: 'lock-open' },
  EXPIRED: { background: '#000', color: '#fff', text: 'EXPIRED', icon: 'lock-open' },
};

/** Returns the colours and the text for a reward's status. For an unknown status, the text is the status itself. */
const badgeOf = (status: string): RewardBadge =>
  Object.hasOwn(badges, status)
    ? badges[status]
    : { background: '#d1ecff', color: '#000000', text: status.replaceAll('_', ' ') };

export const returnBackgroundColor = (status: string) => badgeOf(status).background;
export const returnTextColor = (status: string) => badgeOf(status).color;
/**
 * The unknown status "ON_HOLD" gives "ON HOLD", while ACTIVE gives "ACTIVATED".
 */
export const returnText = (status: string) => badgeOf(status).text;
export const returnIconName = (status: string) => badgeOf(status).icon;
