import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { familyList } from '../../../shared/family/familyList';

export interface Member {
  memberName: string;
  realId: string;
}

/** Who has an add-on card that is in use. */
const familyMembers = (): readonly Member[] =>
  (familyList.getData()?.activeRelationships ?? []).flatMap(({ realId, status, firstName, mobileNo }) =>
    realId && status === 'ACTIVATED'
      ? [{ memberName: firstName ?? mobileNo ?? 'Somebody in your family', realId }]
      : [],
  );

/** Whose spends can be chosen, beside everybody's. */
export function membersToChoose(): readonly Member[] {
  const others = familyMembers();
  const { cardHolderToken } = GLOBAL_DATA;
  return others.length > 0 && cardHolderToken
    ? [{ memberName: 'You', realId: cardHolderToken }, ...others]
    : [];
}

/**
 * Whether it is one of them. Somebody may have joined since the list was read, and where it can't be, a customer who
 * names a member knows best.
 */
export async function isFamilyMember(realId: string): Promise<boolean> {
  const isListed = () => familyMembers().some((member) => member.realId === realId);
  if (realId === GLOBAL_DATA.cardHolderToken) return false;
  if (isListed()) return true;
  return familyList.refetch().then(isListed, () => true);
}
