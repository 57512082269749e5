import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { textAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { makeChange } from '../../../core/requests/makeChange';
import { familyList } from '../../../shared/family/familyList';
import type { FamilyInviteState } from '../FamilyInviteState';
import { hasEnded } from '../member/cardDataAccToStatus';
import { relation } from '../relations';

type Known = typeof FamilyInviteState;
/** With everything that the company has to know; some people have one name. */
export type Invitation = { [Key in Exclude<keyof Known, 'lName'>]: NonNullable<Known[Key]> } & Known;

export function completeInvitation(known: Known): Invitation | null {
  const { fName, phoneNo, limit, relationship, cardType } = known;
  if (!fName || !phoneNo || limit === null || !relationship) return null;
  return { ...known, fName, phoneNo, limit, relationship, cardType: cardType ?? 'FP' };
}

/** Why the company hasn't sent it. */
export type Refusal =
  | { is: 'invitedBefore' | 'memberAlready' }
  /** Taking this invitation would cost the person the other one. */
  | { is: 'hasOtherOffer'; oldOfferBank: string };

type InviteOutcome = Refusal | { is: 'sent' | 'failed' } | { is: 'unknown' } | { is: 'signedOut' };

/** Sends the invitation. `bypassCreditOfferCheck`: in spite of another bank's offer. */
export async function postFamilyInvite(
  invitation: Invitation,
  bypassCreditOfferCheck = false,
): Promise<InviteOutcome> {
  const { fName, lName, phoneNo, relationship, limit, cardType } = invitation;
  const send = async () => {
    const answer = await apiFetchInstance(API_URLS.addFamilyDetails, 'POST', {
      firstName: fName,
      lastName: lName,
      mobileNumber: phoneNo,
      relationShip: relation[relationship],
      limit,
      cardType,
      bypassCreditOfferCheck,
    });
    if ([200, 204, 412, 417].includes(answer.status)) return answer;
    const message = `Resp ${answer.status} in postFamilyInvite in FamilyConfirmDetails`;
    throw createQuorvelError(message, undefined, errorNames.ValidatorFailed, answer);
  };

  const outcome = await makeChange(send, familyList.readAgain);
  if (outcome.is === 'made') return outcomeOf(outcome.answer);
  if (outcome.is === 'refused') {
    if (isSessionExpired(outcome.error)) return { is: 'signedOut' };
    sendErrorToFirebase(outcome.error);
    return { is: 'failed' };
  }
  const members = outcome.holds?.activeRelationships;
  if (!members) return { is: 'unknown' };
  // An invitation from before that has expired or was declined stays on the list.
  const isInvited = members.some(({ mobileNo, status }) => mobileNo === phoneNo && !hasEnded(status));
  return { is: isInvited ? 'sent' : 'failed' };
}

function outcomeOf({ status, data }: { status: number; data: unknown }): InviteOutcome {
  switch (status) {
    case 204:
      return { is: 'invitedBefore' };
    case 412:
      return { is: 'memberAlready' };
    case 417:
      return { is: 'hasOtherOffer', oldOfferBank: (textAt('', data) ?? '').trim().toUpperCase() };
    default:
      EventLogger.actionEvent({ action: 'Action_FamilyInvite', pageName: 'FamilyConfirmDetails' });
      return { is: 'sent' };
  }
}
