import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { readBeforeSending, sendOnce } from '../../../core/requests/sendOnce';
import { familyList } from '../../../shared/family/familyList';
import type { FamilyInviteState } from '../FamilyInviteState';
import { hasEnded } from '../member/cardDataAccToStatus';
import { relation } from '../relations';

type Known = typeof FamilyInviteState;
/** Invitation with all required details. The last name may be missing, because some people have only one name. */
export type Invitation = { [Key in Exclude<keyof Known, 'lName'>]: NonNullable<Known[Key]> } & Known;

export function completeInvitation(known: Known): Invitation | null {
  const { fName, phoneNo, limit, relationship, cardType } = known;
  if (!fName || !phoneNo || limit === null || !relationship) return null;
  return { ...known, fName, phoneNo, limit, relationship, cardType: cardType ?? 'FP' };
}

export type Refusal =
  | { is: 'invitedBefore' | 'memberAlready' }
  /** The invited person has an offer from another bank, which this invitation would cancel. */
  | { is: 'hasOtherOffer'; oldOfferBank: string };

type InviteOutcome = Refusal | { is: 'sent' | 'failed' | 'unknown' | 'signedOut' };

/**
 * Returns true if the person has an open invitation or a card. Expired and declined invitations don't count, although
 * they stay on the list.
 */
const isInvited = async (phoneNo: string): Promise<boolean> =>
  (await familyList.refetch()).activeRelationships?.some(
    ({ mobileNo, status }) => mobileNo === phoneNo && !hasEnded(status),
  ) ?? false;

async function send(
  { fName, lName, phoneNo, relationship, limit, cardType }: Invitation,
  bypassCreditOfferCheck: boolean,
): Promise<InviteOutcome> {
  const answer = await apiFetchInstance(API_URLS.addFamilyDetails, 'POST', {
    firstName: fName,
    lastName: lName,
    mobileNumber: phoneNo,
    relationShip: relation[relationship],
    limit,
    cardType,
    bypassCreditOfferCheck,
  });
  switch (answer.status) {
    case 200:
      EventLogger.actionEvent({ action: 'Action_FamilyInvite', pageName: 'FamilyConfirmDetails' });
      return { is: 'sent' };
    case 204:
      return { is: 'invitedBefore' };
    case 412:
      return { is: 'memberAlready' };
    case 417:
      return { is: 'hasOtherOffer', oldOfferBank: (stringAt('', answer.data) ?? '').trim().toUpperCase() };
    default: {
      const message = `Resp ${answer.status} in postFamilyInvite in FamilyConfirmDetails`;
      throw createQuorvelError(message, undefined, errorNames.ValidatorFailed, answer);
    }
  }
}

/**
 * If the invited person has an offer from another bank, the backend refuses the invitation. Set
 * `bypassCreditOfferCheck` to cancel the other offer and send the invitation.
 */
export async function postFamilyInvite(
  invitation: Invitation,
  bypassCreditOfferCheck = false,
): Promise<InviteOutcome> {
  const { fName, phoneNo } = invitation;
  let wasInvited = false;
  const find = async (): Promise<InviteOutcome | undefined> =>
    !wasInvited && (await isInvited(phoneNo)) ? { is: 'sent' } : undefined;
  const sent = await sendOnce({
    id: `invitation ${JSON.stringify([invitation, bypassCreditOfferCheck])}`,
    async send() {
      wasInvited = await readBeforeSending(() => isInvited(phoneNo));
      const outcome = await send(invitation, bypassCreditOfferCheck);
      // Phones can repeat a request on their own if the connection breaks. The backend then refuses the repeated
      // request, although it has already accepted the invitation.
      const isRepeated = outcome.is === 'invitedBefore' || outcome.is === 'memberAlready';
      return (isRepeated && (await find())) || outcome;
    },
    find,
    texts: { made: `Invitation sent to ${fName}`, notMade: `We couldn’t send your invitation to ${fName}` },
  });
  if (sent.is === 'made') return sent.made;
  if (sent.is === 'unknown') return sent;
  if (isSessionExpired(sent.error)) return { is: 'signedOut' };
  sendErrorToFirebase(sent.error);
  return { is: 'failed' };
}
