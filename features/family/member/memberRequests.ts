import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { amountAt, sumRupees } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { sendOnce } from '../../../core/requests/sendOnce';
import { refetchBill } from '../../../shared/cardBill/refetchBill';
import { type FamilyMember, familyList, toMember } from '../../../shared/family/familyList';

export interface LimitFigures {
  limitAssigned: number;
  limitUtilised: number;
}

/**
 * Fetches how much of the monthly limit a family member has used. If the request fails, shows an error message and
 * returns null.
 */
export async function fetchLimitFigures(realId: string): Promise<LimitFigures | null> {
  const report = (what: string, userText: string) => {
    sendErrorToFirebase(`Error at handlePressShowLimitsButton() in FamilyMemberDetails | ${what}`, userText);
    return null;
  };
  try {
    const address = `${API_URLS.miniStatement_v2}?cardholdertoken=${encodeURIComponent(realId)}`;
    const { status, data } = await apiFetchInstance(address, 'GET', undefined, { relationship: 1 });
    if (status !== 200) return report(`status :: ${status}`, 'Service not available.');
    const limitAssigned = amountAt('transactionDetails.monthlyAmountLimit', data);
    const available = amountAt('transactionDetails.availableBalance', data);
    if (limitAssigned === undefined || available === undefined)
      return report('error :: txn details not found', 'Details not found.');
    return { limitAssigned, limitUtilised: sumRupees([limitAssigned, -available]) };
  } catch (error) {
    return isSessionExpired(error) ? null : report(`error :: ${error}`, 'Error occurred');
  }
}

/**
 * Approves the family member's card and shows the result in a toast. A second call doesn't send another request.
 * Returns the member's new data, or null if the result is unknown.
 */
export async function handleApproveFamilyMember({
  realId,
  firstName = 'this member',
}: FamilyMember): Promise<FamilyMember | null> {
  const isThem = (each: FamilyMember) => each.realId === realId;
  const texts = {
    made: `You have approved ${firstName}’s card`,
    notMade: `We couldn’t save your approval for ${firstName}’s card. Please try again.`,
  };
  const sent = await sendOnce({
    id: `card of ${realId}`,
    send: () =>
      new APIService(API_URLS.familyApprove, {
        method: 'PUT',
        body: { addOnRealId: realId },
        validator(answer) {
          const member = toMember(answer);
          if (member.status) return member;
          throw createQuorvelError(
            'The response contains no family member',
            undefined,
            errorNames.ValidatorFailed,
          );
        },
      }).sendRequest(),
    async find() {
      const { activeRelationships } = await familyList.refetch();
      return activeRelationships?.find((each) => isThem(each) && each.status === 'ACTIVATED');
    },
    onEnd() {
      familyList.invalidate();
      // Refetches the customer's bill, because a metal card for the family member costs a fee.
      refetchBill();
    },
    texts,
  });
  if (sent.is === 'made') {
    showToast(texts.made);
    return sent.made;
  }
  if (sent.is === 'unknown' || isSessionExpired(sent.error)) return null;
  sendErrorToFirebase(
    `Error at handlePressApproveFamilyMember() in FamilyMemberDetails | error :: ${sent.error}`,
    texts.notMade,
  );
  // After a refusal, `sendOnce` has already refetched the family members, so the list contains the member's current
  // status.
  return familyList.getData()?.activeRelationships?.find(isThem) ?? null;
}
