import type { TagTone } from '../../../ui/Tag';

interface StatusLook {
  statusText: string;
  tone: TagTone;
}

/** Text and colour for each status of a member. */
const cardDataAccToStatus = {
  ACTIVATED: { statusText: 'Active', tone: 'good' },
  INVITED: { statusText: 'Invited', tone: 'open' },
  INVITE_ACCEPTED: { statusText: 'Invitation accepted', tone: 'open' },
  APPROVAL_REQUESTED: { statusText: 'Waiting for your approval', tone: 'open' },
  DECLINED: { statusText: 'Declined', tone: 'past' },
  OFFER_EXPIRED: { statusText: 'Offer expired', tone: 'past' },
  INVITATION_EXPIRED: { statusText: 'Invitation expired', tone: 'past' },
} satisfies Record<string, StatusLook>;

type MemberStatus = keyof typeof cardDataAccToStatus;

const unknown: StatusLook = { statusText: 'Under review', tone: 'past' };

/** Returns the text and colour for a status. An unknown status has its own look. */
export const lookOfStatus = (status: string | undefined): StatusLook =>
  status !== undefined && Object.hasOwn(cardDataAccToStatus, status)
    ? cardDataAccToStatus[status as MemberStatus]
    : unknown;

/** Returns true if the member has steps to show on the timeline. A member with an active card has none. */
export const isOnTheWay = (status: string | undefined): boolean =>
  status !== 'ACTIVATED' && lookOfStatus(status) !== unknown;

/** Returns true if the member still has to complete steps themselves. */
export const isOnboarding = (status: string | undefined): boolean =>
  status === 'INVITED' || status === 'INVITE_ACCEPTED';

/** Returns true if the invitation was declined or has expired, so that the person can be invited again. */
export function hasEnded(status: string | undefined): boolean {
  const look = lookOfStatus(status);
  return look !== unknown && look.tone === 'past';
}
