import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { familyList } from '../../../shared/family/familyList';

/** Returns the name of the number's owner: the customer or a family member. Returns "" for other numbers. */
export function checkNumber(number: string): string {
  if (number === GLOBAL_DATA.mobileNumber) return GLOBAL_DATA.embosserNameLine1;
  const { addOnMembersCount = 0, activeRelationships = [] } = familyList.getData() ?? {};
  const members = addOnMembersCount > 0 ? activeRelationships : [];
  return members.find(({ mobileNo }) => mobileNo === number)?.firstName ?? '';
}
