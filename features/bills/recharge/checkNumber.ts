import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { familyList } from '../../../shared/family/familyList';

/** Whose number it is: the customer's, or a family member's. "" for one that nobody knows. */
export function checkNumber(number: string): string {
  if (number === GLOBAL_DATA.mobileNumber) return GLOBAL_DATA.embosserNameLine1;
  const { addOnMembersCount = 0, activeRelationships = [] } = familyList.getData() ?? {};
  const members = addOnMembersCount > 0 ? activeRelationships : [];
  return members.find(({ mobileNo }) => mobileNo === number)?.firstName ?? '';
}
