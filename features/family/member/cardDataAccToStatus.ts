import type { TagTone } from '../../../ui/Tag';

interface StatusLook {
  statusText: string;
  tone: TagTone;
}

/** How far a member is, in words. */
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

/** A status that this app doesn't know is none of the above. */
export const lookOfStatus = (status: string | undefined): StatusLook =>
  status !== undefined && Object.hasOwn(cardDataAccToStatus, status)
    ? cardDataAccToStatus[status as MemberStatus]
    : unknown;

/** Somebody for whom there are steps to tell of: a card that works has none left. */
export const isOnTheWay = (status: string | undefined): boolean =>
  status !== 'ACTIVATED' && lookOfStatus(status) !== unknown;

/** The member has some steps to the card left. */
export const isOnboarding = (status: string | undefined): boolean =>
  status === 'INVITED' || status === 'INVITE_ACCEPTED';

/** Whose invitation leads nowhere any more: they can be invited again. */
export function hasEnded(status: string | undefined): boolean {
  const look = lookOfStatus(status);
  return look !== unknown && look.tone === 'past';
}
