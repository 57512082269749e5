/*
 * Adds the pages of this feature to the app's route types and maps their names to functions that
 * import the components on demand. Most pages are wrapped in `onboardingStep`; the two for
 * existing card holders are not. `satisfies` checks the map against `FeatureRoutes` without
 * widening its type.
 */
import { type FeatureRoutes, onboardingStep } from '../../core/navigation/Routes';

/**
 * Merges into the existing `Routes` interface instead of replacing it. `undefined` means that a
 * page takes no parameters. The nested pages are listed here on the same level as `KycNavigator`,
 * so a new page needs an entry both here and in the map below.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    DemogChanges: undefined;
    RekycStatusScreen: undefined;
    KycNavigator: undefined;
    KycLandingPage: undefined;
    DeltaDetails: undefined;
    DocumentNeeded: undefined;
    CkycStatus: undefined;
    AadharNumber: undefined;
    /**
     * Shows the same component as `AadharEkycOtpComplete`, so a change to that component affects
     * both routes.
     */
    AadharOtpComplete: undefined;
    AadharServerDown: undefined;
    StartAadharKyc: undefined;
    VerifyAadharOtp: undefined;
    AadharNotLinked: undefined;
    AadharEkycNumber: undefined;
    AadharKycPending: undefined;
    KycPending: undefined;
    StartAadharEkyc: undefined;
    VerifyEkycOtp: undefined;
    AadharEkycOtpComplete: undefined;
    StartAadharWebEkyc: undefined;
  }
}

export const kycHubRoutes = {
  DemogChanges: () => import('./rekyc/DemogChanges'),
  RekycStatusScreen: () => import('./rekyc/RekycStatusScreen'),
  // These pages are nested, because they use the data that `KycLandingPage` has loaded.
  KycNavigator: onboardingStep({
    screens: {
      // `useKycCards` navigates to this page and to `DeltaDetails` by name, so renaming a key
      // means changing those calls too.
      KycLandingPage: () => import('./hub/KycLandingPage'),
      DeltaDetails: () => import('./call/DeltaDetails'),
      DocumentNeeded: () => import('./call/DocumentNeeded'),
      CkycStatus: () => import('./hub/CkycStatus'),
    },
  }),
  AadharNumber: onboardingStep(() => import('./aadhaar/offline/AadharNumber')),
  AadharOtpComplete: onboardingStep(() => import('./aadhaar/ends/AadharEkycOtpComplete')),
  AadharServerDown: onboardingStep(() => import('./aadhaar/offline/AadharServerDown')),
  StartAadharKyc: onboardingStep(() => import('./aadhaar/offline/StartAadharKyc')),
  VerifyAadharOtp: onboardingStep(() => import('./aadhaar/offline/VerifyAadharOtp')),
  AadharNotLinked: onboardingStep(() => import('./aadhaar/ends/AadharNotLinked')),
  AadharEkycNumber: onboardingStep(() => import('./aadhaar/otp/AadharEkycNumber')),
  AadharKycPending: onboardingStep(() => import('./aadhaar/ends/AadharKycPending')),
  KycPending: onboardingStep(() => import('./aadhaar/ends/KycPending')),
  StartAadharEkyc: onboardingStep(() => import('./aadhaar/otp/StartAadharEkyc')),
  VerifyEkycOtp: onboardingStep(() => import('./aadhaar/otp/VerifyEkycOtp')),
  AadharEkycOtpComplete: onboardingStep(() => import('./aadhaar/ends/AadharEkycOtpComplete')),
  StartAadharWebEkyc: onboardingStep(() => import('./aadhaar/StartAadharWebEkyc')),
} satisfies FeatureRoutes;
