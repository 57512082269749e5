import { recordWith } from '../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** Person who has an add-on card of this customer, or an invitation to get an add-on card. */
export interface FamilyMember {
  /** Id of the person in the backend. Undefined until the person has accepted the invitation. */
  realId?: string;
  firstName?: string;
  mobileNo?: string;
  /** Status of the invitation or the add-on card, such as "INVITED". "ACTIVATED" if the person has an add-on card. */
  status?: string;
  /** Relation to the main card holder, such as "SISTER". */
  relationshipType?: string;
}

export interface Family {
  activeRelationships?: FamilyMember[];
  newFamilyMembersAllowed?: boolean;
  /** False if the app must not show the family cards page to this customer. */
  familyScreenToBeShown?: boolean;
  addOnMembersCount?: number;
  primaryCardholderName?: string;
}

const fields = ['realId', 'firstName', 'mobileNo', 'status', 'relationshipType'] as const;

/** Parses a family member. Fields that are missing in the response stay undefined. */
export const toMember = (record: unknown): FamilyMember =>
  Object.fromEntries(
    fields.flatMap((field) => {
      const text = stringAt(field, record);
      return text === undefined ? [] : [[field, text]];
    }),
  );

/** Query for the family members, and whether the customer can invite more people. */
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

/**
 * If this customer has an add-on card, returns the name of the main card holder. Undefined until the name is loaded.
 */
export const parentsName = (): string | undefined => familyList.getData()?.primaryCardholderName;

/** Like `parentsName`, but as a hook that rerenders the component when the name is loaded. */
export const useParentsName = (): string | undefined =>
  familyList.useData(({ data }) => data?.primaryCardholderName);
