import { type AreaRoutes, forEverybody, noLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FirstScreen: undefined;
    StatusScreen: undefined;
    /** `fingerPrintEnabled`: biometrics can be tried again. */
    AppPinLogin: { fingerPrintEnabled?: boolean } | undefined;
    FingerPrintLogin: undefined;
    WelcomeScreens: undefined;
    /**
     * `mayReturnToPin`: a customer who has only forgotten the PIN may remember it. `isSimHidden`: the app may no longer
     * see the SIM card, which is why the customer is here.
     */
    MobileNumber: { mayReturnToPin?: boolean; isSimHidden?: boolean } | undefined;
    SimVcActivated: undefined;
    /** The backend's answer tells whether another attempt is allowed. */
    SimVerificationStatus:
      | { status?: string; screenData?: { attemptAllowed?: boolean; attemptInfo?: string } }
      | undefined;
    VerifySimWelcomeScreen: undefined;
    AppleIDHiddenErrorScreen: undefined;
    AppleIdUnhideSteps: undefined;
    EmailSignIn: { otpPhoneNumber: string } | undefined;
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

/** A customer who is signed in would find no way back from most of these: only the app itself leads there. */
export const launchRoutes = {
  ...forEverybody({
    StatusScreen: () => import('./router/StatusScreen'),
    MITCConsent: () => import('./setup/MITCConsent'),
  } satisfies AreaRoutes),
  FirstScreen: noLink(() => import('./start/FirstScreen')),
  AppPinLogin: noLink(() => import('./signIn/AppPinLogin')),
  FingerPrintLogin: noLink(() => import('./signIn/FingerPrintLogin')),
  WelcomeScreens: noLink(() => import('./welcome/WelcomeScreens')),
  MobileNumber: noLink(() => import('./binding/MobileNumber')),
  SimVcActivated: noLink(() => import('./binding/SimVcActivated')),
  SimVerificationStatus: noLink(() => import('./binding/SimVerificationStatus')),
  VerifySimWelcomeScreen: noLink(() => import('./binding/VerifySimWelcomeScreen')),
  AppleIDHiddenErrorScreen: noLink(() => import('./email/hiddenAddress/AppleIDHiddenErrorScreen')),
  AppleIdUnhideSteps: noLink(() => import('./email/hiddenAddress/AppleIdUnhideSteps')),
  EmailSignIn: noLink(() => import('./email/EmailSignIn')),
  OTPScreen: noLink(() => import('./setup/OTPScreen')),
  SetAppPin: noLink(() => import('./setup/SetAppPin')),
  DuplicateEmailorPan: noLink(() => import('./setup/DuplicateEmailorPan')),
  PanNumber: noLink(() => import('./setup/PanNumber')),
  MobileNumberAppLock: noLink(() => import('./setup/MobileNumberAppLock')),
  ForceUpdateScreen: noLink(() => import('./start/ForceUpdateScreen')),
} satisfies AreaRoutes;
