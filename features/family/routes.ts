import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';
import type { FamilyMember } from '../../core/records/FAMILY_DATA';

/** "FamilyConfirmDetails" has one thing of an invitation changed. */
type Edited = { previousScreenName?: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    FamilyFirstScreen: undefined;
    FamilyPrimaryDashboard: undefined;
    FamilyInvite: Edited;
    /** Who asks for the number: "Rent", "FamilyDashboard", or the form of the invitation. */
    FamilyContactScreen: { calledFrom?: string } | undefined;
    SelectRelationShip: Edited;
    AssignLimit: Edited;
    SelectCard: Edited;
    FamilyConfirmDetails: undefined;
    FamilySuccess: undefined;
    FamilyMemberDetails: { memberData?: FamilyMember } | undefined;
    FamilyWelcome: undefined;
    FamilyOfferScreen: undefined;
    FamilyPanDetails: OpenParams;
    FamilyBasicDetails: OpenParams;
    FamilyOnboardingConfirm: OpenParams;
    FamilyLocationMisMatch: OpenParams;
    FamilyAddressSelection: undefined;
    AddNewFamilyAddress: undefined;
    FamilyAddressDetails: undefined;
    FamilyApprovalPending: undefined;
  }
}

export const familyRoutes = {
  FamilyFirstScreen: () => import('./dashboard/FamilyPrimaryDashboard'),
  FamilyPrimaryDashboard: () => import('./dashboard/FamilyPrimaryDashboard'),
  FamilyInvite: () => import('./invite/FamilyInvite'),
  FamilyContactScreen: () => import('./contacts/ContactList'),
  SelectRelationShip: () => import('./invite/SelectRelationShip'),
  AssignLimit: () => import('./invite/AssignLimit'),
  SelectCard: () => import('./invite/SelectCard'),
  FamilyConfirmDetails: () => import('./invite/FamilyConfirmDetails'),
  FamilySuccess: noLink(() => import('./invite/FamilySuccess')),
  FamilyMemberDetails: noLink(() => import('./member/FamilyMemberDetails')),
  FamilyWelcome: noLink(notBuiltYet),
  FamilyOfferScreen: noLink(notBuiltYet),
  FamilyPanDetails: noLink(notBuiltYet),
  FamilyBasicDetails: noLink(notBuiltYet),
  FamilyOnboardingConfirm: noLink(notBuiltYet),
  FamilyLocationMisMatch: noLink(notBuiltYet),
  FamilyAddressSelection: noLink(notBuiltYet),
  AddNewFamilyAddress: noLink(notBuiltYet),
  FamilyAddressDetails: noLink(notBuiltYet),
  FamilyApprovalPending: noLink(notBuiltYet),
} satisfies AreaRoutes;
