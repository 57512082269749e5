/** How far somebody has got with a card on another person's account. */
export type MemberStatus =
  | 'INVITED'
  | 'INVITE_ACCEPTED'
  | 'APPROVAL_REQUESTED'
  | 'ACTIVATED'
  | 'DECLINED'
  | 'OFFER_EXPIRED'
  | 'INVITATION_EXPIRED';

/** One of whom the primary card holder has invited. Some of them are people whom one can be; `realId` is theirs. */
export interface FamilyMember {
  realId: string;
  firstName: string;
  lastName?: string;
  mobileNo?: string;
  status: MemberStatus;
  relationshipType: string;
  /** "FP" plastic, "FM" metal. */
  cardType: 'FP' | 'FM';
  /** What this person may spend in a month. */
  monthlyLimit: number;
}

export const familyMember = (details: Partial<FamilyMember> & { firstName: string }): FamilyMember => ({
  realId: `ch-${details.firstName.toLowerCase()}`,
  status: 'ACTIVATED',
  relationshipType: 'BROTHER',
  cardType: 'FP',
  monthlyLimit: 20_000,
  ...details,
});

/** Somebody whom the backend takes for family, too. */
export interface SuggestedMember {
  id: string;
  firstName: string;
  lastName?: string;
  relationship: string;
}
