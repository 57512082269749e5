import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FirstScreen: OpenParams;
    StatusScreen: OpenParams;
    AppPinLogin: OpenParams;
    FingerPrintLogin: OpenParams;
    WelcomeScreens: OpenParams;
    MobileNumber: OpenParams;
    SimVcActivated: OpenParams;
    SimVerificationStatus: OpenParams;
    VerifySimWelcomeScreen: OpenParams;
    AppleIDHiddenErrorScreen: OpenParams;
    AppleIdUnhideSteps: OpenParams;
    EmailSignIn: OpenParams;
    UpdateEmailAddress: OpenParams;
    OTPScreen: OpenParams;
    SetAppPin: OpenParams;
    DuplicateEmailorPan: OpenParams;
    PanNumber: OpenParams;
    MITCConsent: OpenParams;
    MobileNumberAppLock: OpenParams;
    ForceUpdateScreen: OpenParams;
  }
}

export const launchRoutes = {
  FirstScreen: notBuiltYet,
  StatusScreen: notBuiltYet,
  AppPinLogin: notBuiltYet,
  FingerPrintLogin: notBuiltYet,
  WelcomeScreens: notBuiltYet,
  MobileNumber: notBuiltYet,
  SimVcActivated: notBuiltYet,
  SimVerificationStatus: notBuiltYet,
  VerifySimWelcomeScreen: notBuiltYet,
  AppleIDHiddenErrorScreen: notBuiltYet,
  AppleIdUnhideSteps: notBuiltYet,
  EmailSignIn: notBuiltYet,
  UpdateEmailAddress: notBuiltYet,
  OTPScreen: notBuiltYet,
  SetAppPin: notBuiltYet,
  DuplicateEmailorPan: notBuiltYet,
  PanNumber: notBuiltYet,
  MITCConsent: notBuiltYet,
  MobileNumberAppLock: notBuiltYet,
  ForceUpdateScreen: notBuiltYet,
} satisfies AreaRoutes;
