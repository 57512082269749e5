import { type AreaRoutes, stepToCard } from '../../core/navigation/Routes';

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
  // Its pages go on with what the hub has loaded.
  KycNavigator: stepToCard({
    screens: {
      KycLandingPage: () => import('./hub/KycLandingPage'),
      DeltaDetails: () => import('./call/DeltaDetails'),
      DocumentNeeded: () => import('./call/DocumentNeeded'),
      CkycStatus: () => import('./hub/CkycStatus'),
    },
  }),
  AadharNumber: stepToCard(() => import('./aadhaar/offline/AadharNumber')),
  AadharOtpComplete: stepToCard(() => import('./aadhaar/ends/AadharEkycOtpComplete')),
  AadharServerDown: stepToCard(() => import('./aadhaar/offline/AadharServerDown')),
  StartAadharKyc: stepToCard(() => import('./aadhaar/offline/StartAadharKyc')),
  VerifyAadharOtp: stepToCard(() => import('./aadhaar/offline/VerifyAadharOtp')),
  AadharNotLinked: stepToCard(() => import('./aadhaar/ends/AadharNotLinked')),
  AadharEkycNumber: stepToCard(() => import('./aadhaar/otp/AadharEkycNumber')),
  AadharKycPending: stepToCard(() => import('./aadhaar/ends/AadharKycPending')),
  KycPending: stepToCard(() => import('./aadhaar/ends/KycPending')),
  StartAadharEkyc: stepToCard(() => import('./aadhaar/otp/StartAadharEkyc')),
  VerifyEkycOtp: stepToCard(() => import('./aadhaar/otp/VerifyEkycOtp')),
  AadharEkycOtpComplete: stepToCard(() => import('./aadhaar/ends/AadharEkycOtpComplete')),
  StartAadharWebEkyc: stepToCard(() => import('./aadhaar/StartAadharWebEkyc')),
} satisfies AreaRoutes;
