import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    DemogChanges: OpenParams;
    RekycStatusScreen: OpenParams;
    KycLandingPage: OpenParams;
    KycNavigator: OpenParams;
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
  KycLandingPage: notBuiltYet,
  KycNavigator: notBuiltYet,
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
