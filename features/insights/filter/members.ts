import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { familyList } from '../../../shared/family/familyList';

export interface Member {
  memberName: string;
  realId: string;
}

/** Returns the family members with an active add-on card. */
const familyMembers = (): readonly Member[] =>
  (familyList.getData()?.activeRelationships ?? []).flatMap(({ realId, status, firstName, mobileNo }) =>
    realId && status === 'ACTIVATED'
      ? [{ memberName: firstName ?? mobileNo ?? 'Family member', realId }]
      : [],
  );

/** Returns the people whose spends can be chosen. Empty if the customer has no family members with a card. */
export function membersToChoose(): readonly Member[] {
  const others = familyMembers();
  const { cardHolderToken } = GLOBAL_DATA;
  return others.length > 0 && cardHolderToken
    ? [{ memberName: 'You', realId: cardHolderToken }, ...others]
    : [];
}

/**
 * Returns true if the id belongs to a family member. The list is refetched for an unknown id, because the member may be
 * new. If the list can't be loaded, the id is accepted.
 */
export async function isFamilyMember(realId: string): Promise<boolean> {
  const isListed = () => familyMembers().some((member) => member.realId === realId);
  if (realId === GLOBAL_DATA.cardHolderToken) return false;
  if (isListed()) return true;
  return familyList.refetch().then(isListed, () => true);
}
