import { recordWith } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** Person with an add-on card on the customer's account, or with an invitation for one. */
export interface FamilyMember {
  /** The backend's id of the person. Undefined until the person has accepted the invitation. */
  realId?: string;
  firstName?: string;
  mobileNo?: string;
  /** "ACTIVATED" if the person has a card. */
  status?: string;
  /** For example "SISTER". */
  relationshipType?: string;
}

export interface Family {
  activeRelationships?: FamilyMember[];
  newFamilyMembersAllowed?: boolean;
  /** False hides the entry to the family cards. */
  familyScreenToBeShown?: boolean;
  addOnMembersCount?: number;
  primaryCardholderName?: string;
}

const fields = ['realId', 'firstName', 'mobileNo', 'status', 'relationshipType'] as const;

/** Parses a family member. Missing fields are left out. */
export const toMember = (record: unknown): FamilyMember =>
  Object.fromEntries(
    fields.flatMap((field) => {
      const text = stringAt(field, record);
      return text === undefined ? [] : [[field, text]];
    }),
  );

/** Family members with add-on cards, and whether the customer can invite more. */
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

/** Returns the name of the main card holder to an add-on card holder. Undefined until the name is loaded. */
export const parentsName = (): string | undefined => familyList.getData()?.primaryCardholderName;

/** Like `parentsName`, but as a hook that rerenders the component when the name is loaded. */
export const useParentsName = (): string | undefined =>
  familyList.use(({ data }) => data?.primaryCardholderName);
