import { alsoWithoutCard, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    FirstScreen: undefined;
    StatusScreen: undefined;
    /** `fingerPrintEnabled` is true if the customer may try biometrics again. */
    AppPinLogin: { fingerPrintEnabled?: boolean } | undefined;
    FingerPrintLogin: undefined;
    WelcomeScreens: undefined;
    /**
     * `mayReturnToPin` is true if the customer came from "Forgot your PIN?" and can go back to enter the PIN.
     * `isSimHidden` is true if the app has lost access to the SIM card. `isLoggedOut` is true if the backend no longer
     * accepts logins from this phone, for example after a sign-up on another phone.
     */
    MobileNumber: { mayReturnToPin?: boolean; isSimHidden?: boolean; isLoggedOut?: boolean } | undefined;
    SimVcActivated: undefined;
    /** `screenData` is the response of the backend. It contains whether another attempt is allowed. */
    SimVerificationStatus:
      | { status?: string; screenData?: { attemptAllowed?: boolean; attemptInfo?: string } }
      | undefined;
    VerifySimWelcomeScreen: undefined;
    AppleIDHiddenErrorScreen: undefined;
    AppleIdUnhideSteps: undefined;
    EmailSignIn: { otpPhoneNumber: string } | undefined;
    OTPScreen: { otpPhoneNumber: string };
    /** `resetFlow` is true if a card holder signs up again. */
    SetAppPin: { otpPhoneNumber: string; resetFlow: boolean };
    DuplicateEmailorPan: undefined;
    PanNumber: { otpPhoneNumber: string };
    MITCConsent: undefined;
    MobileNumberAppLock: undefined;
    ForceUpdateScreen: undefined;
  }
}

/** Most of these pages can't be opened by a deep link, because a signed-in customer couldn't go back from them. */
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
