import { type AreaRoutes, appOnly, noLink } from '../../core/navigation/Routes';
import type { LocationProblem } from '../../shared/application/city/LocationNotice';
import type { DetailsParams } from '../../shared/application/details/PersonalDetails';
import type { FamilyMember } from '../../shared/family/familyList';

/** "FamilyConfirmDetails" has one thing of an invitation changed. */
type Edited = { calledFrom?: string } | undefined;

type Asked = Pick<DetailsParams, 'cardHolderDelta'> | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    FamilyFirstScreen: undefined;
    FamilyPrimaryDashboard: undefined;
    FamilyInvite: Edited;
    /** Who asks for the number: "Rent", "FamilyDashboard", or the form of the invitation. */
    FamilyContactScreen: { calledFrom?: string } | undefined;
    SelectRelationShip: Edited;
    AssignLimit: undefined;
    SelectCard: undefined;
    FamilyConfirmDetails: undefined;
    FamilySuccess: undefined;
    FamilyMemberDetails: { memberData?: FamilyMember } | undefined;
    FamilyWelcome: undefined;
    FamilyOfferScreen: undefined;
    FamilyPanDetails: undefined;
    FamilyBasicDetails: Asked;
    FamilyOnboardingConfirm: Asked;
    FamilyLocationMisMatch:
      | (LocationProblem & {
          /** Name and address, as the company has them. */
          primaryCardholderDetails?: Readonly<Record<string, unknown>>;
        })
      | undefined;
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
  FamilyWelcome: noLink(() => import('./joining/FamilyWelcome')),
  FamilyOfferScreen: noLink(() => import('./joining/FamilyOfferScreen')),
  FamilyPanDetails: noLink(() => import('./joining/FamilyPanDetails')),
  FamilyBasicDetails: noLink(() => import('./joining/FamilyBasicDetails')),
  FamilyOnboardingConfirm: noLink(() => import('./joining/FamilyBasicDetails')),
  FamilyLocationMisMatch: appOnly(() => import('./joining/FamilyLocationNotServiceable')),
  FamilyAddressSelection: noLink(() => import('./joining/FamilyAddressSelection')),
  AddNewFamilyAddress: noLink(() => import('./joining/AddNewFamilyAddress')),
  FamilyAddressDetails: noLink(() => import('./joining/FamilyAddressDetails')),
  FamilyApprovalPending: noLink(() => import('./joining/FamilyApprovalPending')),
} satisfies AreaRoutes;
