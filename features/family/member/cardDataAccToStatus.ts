import type { TagTone } from '../../../ui/Tag';

interface StatusLook {
  statusText: string;
  tone: TagTone;
}

const cardDataAccToStatus = {
  ACTIVATED: { statusText: 'Active', tone: 'good' },
  INVITED: { statusText: 'Invited', tone: 'open' },
  INVITE_ACCEPTED: { statusText: 'Invitation accepted', tone: 'open' },
  APPROVAL_REQUESTED: { statusText: 'Waiting for your approval', tone: 'open' },
  DECLINED: { statusText: 'Declined', tone: 'past' },
  OFFER_EXPIRED: { statusText: 'Card offer expired', tone: 'past' },
  INVITATION_EXPIRED: { statusText: 'Invitation expired', tone: 'past' },
} satisfies Record<string, StatusLook>;

type MemberStatus = keyof typeof cardDataAccToStatus;

const unknown: StatusLook = { statusText: 'Under review', tone: 'past' };

/** Returns the text and colour of the tag for a status. Unknown statuses are shown as "Under review". */
export const lookOfStatus = (status: string | undefined): StatusLook =>
  status !== undefined && Object.hasOwn(cardDataAccToStatus, status)
    ? cardDataAccToStatus[status as MemberStatus]
    : unknown;

/**
 * Returns true if the page must show the family member's timeline. There is no timeline if the card is already active
 * or the status is unknown.
 */
export const isOnTheWay = (status: string | undefined): boolean =>
  status !== 'ACTIVATED' && lookOfStatus(status) !== unknown;

/** Returns true if the family member has to complete the next step, not the customer. */
export const isOnboarding = (status: string | undefined): boolean =>
  status === 'INVITED' || status === 'INVITE_ACCEPTED';

/** Returns true if the invitation was declined or has expired, so that the person can be invited again. */
export function hasEnded(status: string | undefined): boolean {
  const look = lookOfStatus(status);
  return look !== unknown && look.tone === 'past';
}
