import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { familyList } from '../../../shared/family/familyList';

export interface Member {
  memberName: string;
  realId: string;
}

/** Returns the family members who have an active add-on card. */
const familyMembers = (): readonly Member[] =>
  (familyList.getData()?.activeRelationships ?? []).flatMap(({ realId, status, firstName, mobileNo }) =>
    realId && status === 'ACTIVATED'
      ? [{ memberName: firstName ?? mobileNo ?? 'Family member', realId }]
      : [],
  );

/**
 * Returns the people whose spends the customer can select. Returns an empty list if no family member has an active
 * card.
 */
export function membersToChoose(): readonly Member[] {
  const others = familyMembers();
  const { cardHolderToken } = GLOBAL_DATA;
  return others.length > 0 && cardHolderToken
    ? [{ memberName: 'You', realId: cardHolderToken }, ...others]
    : [];
}

/**
 * Returns true if the id belongs to a family member. If the id is unknown, the list of family members is refetched,
 * because the member may be new. If that fails, returns true.
 */
export async function isFamilyMember(realId: string): Promise<boolean> {
  const isListed = () => familyMembers().some((member) => member.realId === realId);
  if (realId === GLOBAL_DATA.cardHolderToken) return false;
  if (isListed()) return true;
  return familyList.refetch().then(isListed, () => true);
}
