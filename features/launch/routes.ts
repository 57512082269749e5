import { alsoWithoutCard, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FirstScreen: undefined;
    StatusScreen: undefined;
    /** `fingerPrintEnabled` is true if the page should also offer a login with biometrics. */
    AppPinLogin: { fingerPrintEnabled?: boolean } | undefined;
    FingerPrintLogin: undefined;
    WelcomeScreens: undefined;
    /**
     * `mayReturnToPin` is true if the customer came from "Forgot your PIN?" and can go back. `isSimHidden` is true if
     * the app can no longer read the SIM card. `isLoggedOut` is true if the backend no longer accepts logins from this
     * phone, for example after a sign-up on another phone.
     */
    MobileNumber: { mayReturnToPin?: boolean; isSimHidden?: boolean; isLoggedOut?: boolean } | undefined;
    SimVcActivated: undefined;
    /** `screenData` is the response of the SIM verification. It says whether the customer can try again. */
    SimVerificationStatus:
      | { status?: string; screenData?: { attemptAllowed?: boolean; attemptInfo?: string } }
      | undefined;
    VerifySimWelcomeScreen: undefined;
    AppleIDHiddenErrorScreen: undefined;
    AppleIdUnhideSteps: undefined;
    EmailSignIn: { otpPhoneNumber: string } | undefined;
    OTPScreen: { otpPhoneNumber: string };
    /** `resetFlow` is true if an existing card holder sets a new PIN. */
    SetAppPin: { otpPhoneNumber: string; resetFlow: boolean };
    DuplicateEmailorPan: undefined;
    PanNumber: { otpPhoneNumber: string };
    MITCConsent: undefined;
    MobileNumberAppLock: undefined;
    ForceUpdateScreen: undefined;
  }
}

/**
 * Deep links can't open most of these pages, because a customer who is already logged in couldn't go back from them.
 */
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
