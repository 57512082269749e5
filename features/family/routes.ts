import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FamilyFirstScreen: OpenParams;
    FamilyPrimaryDashboard: OpenParams;
    FamilyInvite: OpenParams;
    /** Who asks for the number: "Rent", "FamilyDashboard", or the form of the invitation. */
    FamilyContactScreen: { calledFrom?: string } | undefined;
    AssignLimit: OpenParams;
    SelectCard: OpenParams;
    FamilyConfirmDetails: OpenParams;
    FamilySuccess: OpenParams;
    FamilyMemberDetails: OpenParams;
    FamilyOfferScreen: OpenParams;
    FamilyWelcome: OpenParams;
    FamilyBasicDetails: OpenParams;
    FamilyOnboardingConfirm: OpenParams;
    FamilyPanDetails: OpenParams;
    AddNewFamilyAddress: OpenParams;
    FamilyAddressDetails: OpenParams;
    FamilyAddressSelection: OpenParams;
    FamilyLocationMisMatch: OpenParams;
    FamilyApprovalPending: OpenParams;
    SelectRelationShip: OpenParams;
  }
}

export const familyRoutes = {
  FamilyFirstScreen: notBuiltYet,
  FamilyPrimaryDashboard: notBuiltYet,
  FamilyInvite: notBuiltYet,
  FamilyContactScreen: () => import('./contacts/ContactList'),
  AssignLimit: notBuiltYet,
  SelectCard: notBuiltYet,
  FamilyConfirmDetails: notBuiltYet,
  FamilySuccess: notBuiltYet,
  FamilyMemberDetails: noLink(notBuiltYet),
  FamilyOfferScreen: notBuiltYet,
  FamilyWelcome: notBuiltYet,
  FamilyBasicDetails: noLink(notBuiltYet),
  FamilyOnboardingConfirm: notBuiltYet,
  FamilyPanDetails: noLink(notBuiltYet),
  AddNewFamilyAddress: noLink(notBuiltYet),
  FamilyAddressDetails: noLink(notBuiltYet),
  FamilyAddressSelection: noLink(notBuiltYet),
  FamilyLocationMisMatch: noLink(notBuiltYet),
  FamilyApprovalPending: notBuiltYet,
  SelectRelationShip: notBuiltYet,
} satisfies AreaRoutes;
