import { checkForKey } from '../../core/helpers/lookups';
import { FAMILY_DATA } from '../../core/records/FAMILY_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/** For an add-on member: who can take a parental lock off. Home reads the family for primary card holders only. */
export async function readParentName(): Promise<void> {
  if (GLOBAL_DATA.relationshipLevel !== 1 || FAMILY_DATA.primaryCardholderName) return;
  try {
    const name = await new APIService(API_URLS.familyList, {
      validator: (answer) => checkForKey<string>('primaryCardholderName', answer, true),
    }).sendRequest();
    if (GLOBAL_DATA.relationshipLevel === 1) FAMILY_DATA.primaryCardholderName = name ?? null;
  } catch {
    // Without a name the texts speak of a family member.
  }
}
