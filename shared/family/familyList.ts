import { recordValidator } from '../../core/errors/basicValidators';
import { flagAt, numberAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { FAMILY_DATA, type FamilyMember } from '../../core/records/FAMILY_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';

const fields = ['realId', 'firstName', 'mobileNo', 'status', 'relationshipType'] as const;

/** A member as the backend answers it, without what it leaves out. */
export const toMember = (record: unknown): FamilyMember =>
  Object.fromEntries(
    fields.flatMap((field) => {
      const text = textAt(field, record);
      return text === undefined ? [] : [[field, text]];
    }),
  );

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
