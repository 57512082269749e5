/** Status of an add-on card, from the invitation to the activation. */
export type MemberStatus =
  | 'INVITED'
  | 'INVITE_ACCEPTED'
  | 'APPROVAL_REQUESTED'
  | 'ACTIVATED'
  | 'DECLINED'
  | 'OFFER_EXPIRED'
  | 'INVITATION_EXPIRED';

/**
 * Family member whom the main card holder has invited to an add-on card. If the family member is also a test customer,
 * `realId` is their `cardHolderToken`.
 */
export interface FamilyMember {
  realId: string;
  firstName: string;
  lastName?: string;
  mobileNo?: string;
  status: MemberStatus;
  relationshipType: string;
  /** "FP" is a plastic card, "FM" a metal card. */
  cardType: 'FP' | 'FM';
  /** Monthly spending limit in rupees. */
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

export interface SuggestedMember {
  id: string;
  firstName: string;
  lastName?: string;
  relationship: string;
}
