import { recordWith } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** Somebody with a card on the customer's account, or on the way to one. */
export interface FamilyMember {
  /** The backend's own name for this person; none before the invitation is accepted. */
  realId?: string;
  firstName?: string;
  mobileNo?: string;
  /** "ACTIVATED" has a card. */
  status?: string;
  /** "SISTER" */
  relationshipType?: string;
}

export interface Family {
  activeRelationships?: FamilyMember[];
  newFamilyMembersAllowed?: boolean;
  /** False hides the way to the family cards. */
  familyScreenToBeShown?: boolean;
  addOnMembersCount?: number;
  primaryCardholderName?: string;
}

const fields = ['realId', 'firstName', 'mobileNo', 'status', 'relationshipType'] as const;

/** A member as the backend answers it, without what it leaves out. */
export const toMember = (record: unknown): FamilyMember =>
  Object.fromEntries(
    fields.flatMap((field) => {
      const text = stringAt(field, record);
      return text === undefined ? [] : [[field, text]];
    }),
  );

/** Who has a card beside the customer's, and whether more may have one. */
export const familyList = createQuery<Family>({
  request: () =>
    new APIService(API_URLS.familyList, {
      validator: recordWith('activeRelationships', 'familyScreenToBeShown', 'primaryCardholderName'),
      formatter: (answer) => ({
        activeRelationships: objectsAt('activeRelationships', answer)?.map(toMember),
        newFamilyMembersAllowed: booleanAt('newFamilyMembersAllowed', answer),
        familyScreenToBeShown: booleanAt('familyScreenToBeShown', answer),
        addOnMembersCount: numberAt('addOnMembersCount', answer),
        primaryCardholderName: stringAt('primaryCardholderName', answer),
      }),
    }).sendRequest(),
});

/** The name of the family member whose account an add-on card is on, once it is known. */
export const parentsName = (): string | undefined => familyList.getData()?.primaryCardholderName;

/** The same for a page, which is drawn again when it becomes known. */
export const useParentsName = (): string | undefined =>
  familyList.use(({ data }) => data?.primaryCardholderName);
