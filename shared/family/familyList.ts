import { recordValidator } from '../../core/errors/basicValidators';
import { flagAt, numberAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { FAMILY_DATA, type FamilyMember } from '../../core/records/FAMILY_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';

/** A member as the backend answers it; whatever it leaves out isn't known. */
export const toMember = (record: unknown): FamilyMember => ({
  realId: textAt('realId', record),
  firstName: textAt('firstName', record),
  mobileNo: textAt('mobileNo', record),
  status: textAt('status', record),
  relationshipType: textAt('relationshipType', record),
});

/** Who has a card beside the customer's, and whether more may have one. */
export const familyList = createReading({
  request: () =>
    new APIService(API_URLS.familyList, {
      validator: recordValidator,
      formatter: (answer) => ({
        activeRelationships: recordsAt('activeRelationships', answer)?.map(toMember) ?? null,
        newFamilyMembersAllowed: flagAt('newFamilyMembersAllowed', answer) ?? null,
        familyScreenToBeShown: flagAt('familyScreenToBeShown', answer) ?? null,
        addOnMembersCount: numberAt('addOnMembersCount', answer) ?? null,
        primaryCardholderName: textAt('primaryCardholderName', answer) ?? null,
      }),
    }).sendRequest(),
  keep: (family) => void Object.assign(FAMILY_DATA, family),
});
