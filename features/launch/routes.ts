import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FirstScreen: undefined;
    StatusScreen: undefined;
    /** `fingerPrintEnabled`: biometrics can be tried again. */
    AppPinLogin: { fingerPrintEnabled?: boolean } | undefined;
    FingerPrintLogin: undefined;
    WelcomeScreens: undefined;
    MobileNumber: undefined;
    SimVcActivated: undefined;
    /** The backend's answer tells whether another attempt is allowed. */
    SimVerificationStatus:
      | { status?: string; screenData?: { attemptAllowed?: boolean; attemptInfo?: string } }
      | undefined;
    VerifySimWelcomeScreen: undefined;
    AppleIDHiddenErrorScreen: undefined;
    AppleIdUnhideSteps: undefined;
    EmailSignIn: { otpPhoneNumber: string } | undefined;
    UpdateEmailAddress: OpenParams;
    OTPScreen: { otpPhoneNumber: string };
    /** `resetFlow`: a card holder who signs up again. */
    SetAppPin: { otpPhoneNumber: string; resetFlow: boolean };
    DuplicateEmailorPan: undefined;
    PanNumber: { otpPhoneNumber: string };
    MITCConsent: undefined;
    MobileNumberAppLock: undefined;
    ForceUpdateScreen: undefined;
  }
}

export const launchRoutes = {
  FirstScreen: () => import('./start/FirstScreen'),
  StatusScreen: () => import('./router/StatusScreen'),
  AppPinLogin: () => import('./signIn/AppPinLogin'),
  FingerPrintLogin: () => import('./signIn/FingerPrintLogin'),
  WelcomeScreens: () => import('./welcome/WelcomeScreens'),
  MobileNumber: () => import('./binding/MobileNumber'),
  SimVcActivated: () => import('./binding/SimVcActivated'),
  SimVerificationStatus: () => import('./binding/SimVerificationStatus'),
  VerifySimWelcomeScreen: () => import('./binding/VerifySimWelcomeScreen'),
  AppleIDHiddenErrorScreen: () => import('./email/hiddenAddress/AppleIDHiddenErrorScreen'),
  AppleIdUnhideSteps: () => import('./email/hiddenAddress/AppleIdUnhideSteps'),
  EmailSignIn: () => import('./email/EmailSignIn'),
  UpdateEmailAddress: notBuiltYet,
  OTPScreen: () => import('./setup/OTPScreen'),
  SetAppPin: () => import('./setup/SetAppPin'),
  DuplicateEmailorPan: () => import('./setup/DuplicateEmailorPan'),
  PanNumber: () => import('./setup/PanNumber'),
  MITCConsent: () => import('./setup/MITCConsent'),
  MobileNumberAppLock: () => import('./setup/MobileNumberAppLock'),
  ForceUpdateScreen: () => import('./start/ForceUpdateScreen'),
} satisfies AreaRoutes;
