import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    DemogChanges: OpenParams;
    RekycStatusScreen: OpenParams;
    KycNavigator: undefined;
    KycLandingPage: undefined;
    DeltaDetails: undefined;
    DocumentNeeded: undefined;
    CkycStatus: undefined;
    PkycAddLocation: OpenParams;
    PkycPermanetAddressDocument: OpenParams;
    AadharNumber: OpenParams;
    AadharOtpComplete: OpenParams;
    AadharServerDown: OpenParams;
    StartAadharKyc: OpenParams;
    VerifyAadharOtp: OpenParams;
    AadharNotLinked: OpenParams;
    AadharEkycNumber: OpenParams;
    AadharKycPending: OpenParams;
    KycPending: OpenParams;
    StartAadharEkyc: OpenParams;
    VerifyEkycOtp: OpenParams;
    AadharEkycOtpComplete: OpenParams;
    StartAadharWebEkyc: OpenParams;
  }
}

export const kycHubRoutes = {
  DemogChanges: notBuiltYet,
  RekycStatusScreen: notBuiltYet,
  // Its pages go on with what the hub has loaded.
  KycNavigator: noLink({
    screens: {
      KycLandingPage: () => import('./hub/KycLandingPage'),
      DeltaDetails: () => import('./call/DeltaDetails'),
      DocumentNeeded: () => import('./call/DocumentNeeded'),
      CkycStatus: () => import('./hub/CkycStatus'),
    },
  }),
  PkycAddLocation: noLink(notBuiltYet),
  PkycPermanetAddressDocument: notBuiltYet,
  AadharNumber: notBuiltYet,
  AadharOtpComplete: notBuiltYet,
  AadharServerDown: notBuiltYet,
  StartAadharKyc: notBuiltYet,
  VerifyAadharOtp: notBuiltYet,
  AadharNotLinked: notBuiltYet,
  AadharEkycNumber: notBuiltYet,
  AadharKycPending: notBuiltYet,
  KycPending: notBuiltYet,
  StartAadharEkyc: notBuiltYet,
  VerifyEkycOtp: notBuiltYet,
  AadharEkycOtpComplete: notBuiltYet,
  StartAadharWebEkyc: notBuiltYet,
} satisfies AreaRoutes;
