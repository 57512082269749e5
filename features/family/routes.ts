/*
 * Declares the screens of the family feature twice: once as types and once as loaders. The
 * `Routes` interface is extended by declaration merging, so each screen name carries the type of
 * its parameters wherever `Routes` is used. `familyRoutes` then maps the same names to dynamic
 * imports, so a screen's module is requested only when its loader is called. A new screen belongs
 * in both places, under the same name.
 */
import { appOnly, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { LocationProblem } from '../../shared/application/city/LocationNotice';
import type { DetailsParams } from '../../shared/application/details/PersonalDetails';
import type { FamilyMember } from '../../shared/family/familyList';

/**
 * `calledFrom` is "FamilyConfirmDetails" if the customer edits one detail of an invitation that is otherwise complete.
 */
type Edited = { calledFrom?: string } | undefined;

/**
 * Takes the type of `cardHolderDelta` from `DetailsParams`, so a change to that field reaches both
 * screens that use this type.
 */
type Asked = Pick<DetailsParams, 'cardHolderDelta'> | undefined;

/**
 * The path must lead to the same module as the import above; otherwise these entries would not
 * merge with the `Routes` interface declared there.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    /**
     * Plain `undefined` means that the screen takes no parameters. A union with `undefined`, as in
     * `Edited`, means that they may be left out, so such a screen must cope with having none.
     */
    FamilyFirstScreen: undefined;
    FamilyPrimaryDashboard: undefined;
    FamilyInvite: Edited;
    /** `calledFrom` is the part of the app that needs a phone number: "Rent", "FamilyDashboard" or "Family". */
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
          /** Name and address of the main card holder, as the backend sent them. */
          primaryCardholderDetails?: Readonly<Record<string, unknown>>;
        })
      | undefined;
    FamilyAddressSelection: undefined;
    AddNewFamilyAddress: undefined;
    FamilyAddressDetails: undefined;
    FamilyApprovalPending: undefined;
  }
}

/**
 * `satisfies` checks the entries against `FeatureRoutes` but keeps the exact keys and the module
 * type of each loader, which a type annotation would widen.
 */
export const familyRoutes = {
  // Loads the same module as the next entry, so a change to that component affects both routes.
  // `FamilyBasicDetails` and `FamilyOnboardingConfirm` share a module in the same way.
  FamilyFirstScreen: () => import('./dashboard/FamilyPrimaryDashboard'),
  FamilyPrimaryDashboard: () => import('./dashboard/FamilyPrimaryDashboard'),
  FamilyInvite: () => import('./invite/FamilyInvite'),
  FamilyContactScreen: () => import('./contacts/ContactList'),
  SelectRelationShip: () => import('./invite/SelectRelationShip'),
  AssignLimit: () => import('./invite/AssignLimit'),
  SelectCard: () => import('./invite/SelectCard'),
  FamilyConfirmDetails: () => import('./invite/FamilyConfirmDetails'),
  FamilySuccess: noDeepLink(() => import('./invite/FamilySuccess')),
  FamilyMemberDetails: noDeepLink(() => import('./member/FamilyMemberDetails')),
  FamilyWelcome: noDeepLink(() => import('./joining/FamilyWelcome')),
  FamilyOfferScreen: noDeepLink(() => import('./joining/FamilyOfferScreen')),
  FamilyPanDetails: noDeepLink(() => import('./joining/FamilyPanDetails')),
  FamilyBasicDetails: noDeepLink(() => import('./joining/FamilyBasicDetails')),
  FamilyOnboardingConfirm: noDeepLink(() => import('./joining/FamilyBasicDetails')),
  FamilyLocationMisMatch: appOnly(() => import('./joining/FamilyLocationNotServiceable')),
  FamilyAddressSelection: noDeepLink(() => import('./joining/FamilyAddressSelection')),
  AddNewFamilyAddress: noDeepLink(() => import('./joining/AddNewFamilyAddress')),
  FamilyAddressDetails: noDeepLink(() => import('./joining/FamilyAddressDetails')),
  FamilyApprovalPending: noDeepLink(() => import('./joining/FamilyApprovalPending')),
} satisfies FeatureRoutes;
