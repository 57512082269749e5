import { type AreaRoutes, noLink } from '../../core/navigation/Routes';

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
  KycNavigator: noLink({
    screens: {
      KycLandingPage: () => import('./hub/KycLandingPage'),
      DeltaDetails: () => import('./call/DeltaDetails'),
      DocumentNeeded: () => import('./call/DocumentNeeded'),
      CkycStatus: () => import('./hub/CkycStatus'),
    },
  }),
  AadharNumber: noLink(() => import('./aadhaar/offline/AadharNumber')),
  AadharOtpComplete: noLink(() => import('./aadhaar/ends/AadharEkycOtpComplete')),
  AadharServerDown: noLink(() => import('./aadhaar/offline/AadharServerDown')),
  StartAadharKyc: noLink(() => import('./aadhaar/offline/StartAadharKyc')),
  VerifyAadharOtp: noLink(() => import('./aadhaar/offline/VerifyAadharOtp')),
  AadharNotLinked: noLink(() => import('./aadhaar/ends/AadharNotLinked')),
  AadharEkycNumber: noLink(() => import('./aadhaar/otp/AadharEkycNumber')),
  AadharKycPending: noLink(() => import('./aadhaar/ends/AadharKycPending')),
  KycPending: noLink(() => import('./aadhaar/ends/KycPending')),
  StartAadharEkyc: noLink(() => import('./aadhaar/otp/StartAadharEkyc')),
  VerifyEkycOtp: noLink(() => import('./aadhaar/otp/VerifyEkycOtp')),
  AadharEkycOtpComplete: noLink(() => import('./aadhaar/ends/AadharEkycOtpComplete')),
  StartAadharWebEkyc: noLink(() => import('./aadhaar/StartAadharWebEkyc')),
} satisfies AreaRoutes;
