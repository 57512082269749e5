import { alsoWithoutCard, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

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
     * see the SIM card, which is why the customer is here. `isLoggedOut`: the backend no longer accepts a login from
     * this phone, for example after a sign-up on another phone.
     */
    MobileNumber: { mayReturnToPin?: boolean; isSimHidden?: boolean; isLoggedOut?: boolean } | undefined;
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
  ...alsoWithoutCard({
    StatusScreen: () => import('./router/StatusScreen'),
    MITCConsent: () => import('./setup/MITCConsent'),
  } satisfies FeatureRoutes),
  FirstScreen: noDeepLink(() => import('./start/FirstScreen')),
  AppPinLogin: noDeepLink(() => import('./signIn/AppPinLogin')),
  FingerPrintLogin: noDeepLink(() => import('./signIn/FingerPrintLogin')),
  WelcomeScreens: noDeepLink(() => import('./welcome/WelcomeScreens')),
  MobileNumber: noDeepLink(() => import('./binding/MobileNumber')),
  SimVcActivated: noDeepLink(() => import('./binding/SimVcActivated')),
  SimVerificationStatus: noDeepLink(() => import('./binding/SimVerificationStatus')),
  VerifySimWelcomeScreen: noDeepLink(() => import('./binding/VerifySimWelcomeScreen')),
  AppleIDHiddenErrorScreen: noDeepLink(() => import('./email/hiddenAddress/AppleIDHiddenErrorScreen')),
  AppleIdUnhideSteps: noDeepLink(() => import('./email/hiddenAddress/AppleIdUnhideSteps')),
  EmailSignIn: noDeepLink(() => import('./email/EmailSignIn')),
  OTPScreen: noDeepLink(() => import('./setup/OTPScreen')),
  SetAppPin: noDeepLink(() => import('./setup/SetAppPin')),
  DuplicateEmailorPan: noDeepLink(() => import('./setup/DuplicateEmailorPan')),
  PanNumber: noDeepLink(() => import('./setup/PanNumber')),
  MobileNumberAppLock: noDeepLink(() => import('./setup/MobileNumberAppLock')),
  ForceUpdateScreen: noDeepLink(() => import('./start/ForceUpdateScreen')),
} satisfies FeatureRoutes;
