/*
 * Declares the pages of the card application twice: as types, with the parameters that each page
 * takes, and as values, with the function that loads it. The types extend the shared `Routes`
 * interface, so navigation to these names can be checked by the compiler. The object at the end
 * connects the same names to their components and wraps each in `onboardingStep` or `appOnly`. A
 * new page needs an entry in both places.
 */
import { appOnly, type FeatureRoutes, onboardingStep } from '../../core/navigation/Routes';
import type { LocationProblem } from '../../shared/application/city/LocationNotice';
import type { DetailsParams } from '../../shared/application/details/PersonalDetails';
import type { KnownAddress } from './report/knownAddresses';

/**
 * Merges into the existing interface instead of creating a new one. The path must lead to the same
 * module as the import above. This block exists only for the compiler and registers nothing at
 * runtime.
 */
declare module '../../core/navigation/Routes' {
  interface Routes {
    NameAndNationality: DetailsParams | undefined;
    OccupationType: DetailsParams | undefined;
    DobAndGender: DetailsParams | undefined;
    /**
     * A plain `undefined` means that the page takes no parameters. In a union, as above, it means
     * that the page can also be opened without them.
     */
    DocumentScan: undefined;
    SelfiePreview: undefined;
    SelfieScreen: undefined;
    TakeASelfie: undefined;
    EmbossingName: undefined;
    ConfirmAddress: undefined;
    InputAddress: undefined;
    FinalizedAddress:
      | {
          /** Address in the format of the bank. */
          deliveryAddress: Readonly<Record<string, unknown>>;
          /**
           * Required together with the address, so a caller that passes an address must also
           * decide this.
           */
          backDisabled: boolean;
        }
      | undefined;
    ConfirmAddressNew: undefined;
    SelectCity: undefined;
    LocationNotServiceable: LocationProblem | undefined;
    AddressDetails: undefined;
    /** `data` is the address that the form contains when it opens. */
    AddNewAddress: { data: KnownAddress } | undefined;
    /**
     * Second name for the page behind `AddNewAddress`: both load the same component, so their
     * parameters must stay alike.
     */
    AddressNewAddress: { data: KnownAddress } | undefined;
    SelectAddress: undefined;
    /**
     * `pinCode` is passed separately because the page loads its lists from it and reads only
     * `line1` and `city` from `data`. Without parameters, the page starts with an empty pincode
     * and loads nothing until one is typed.
     */
    AddressAutofill: { transition: 'FadeIn'; data: KnownAddress; pinCode: string } | undefined;
    BasicDetails: undefined;
    VerifyBasicDetails: undefined;
    DirectConfirmDetails: undefined;
    /**
     * Without parameters the consent is unknown, which differs from `false`.
     */
    DirectLoader: { ckycSearchDownloadConsent: boolean } | undefined;
    PanDetails: undefined;
    /** `data` is the credit bureau's question, which contains the ids that must be sent back. */
    CibilAltMobile: { data: Record<string, unknown> } | undefined;
    /** `calledFrom` is "ALT_MOBILE" if the OTP was sent to a mobile number that the applicant has typed. */
    CibilOtp: { calledFrom?: string } | undefined;
    CibilKba: undefined;
    CibilKbaFailed: undefined;
    CibilMobExists: undefined;
    UpdateEmailAddress: { otpPhoneNumber: string } | undefined;
    /** `email` is the applicant's new email ID, to which the OTP was sent. */
    EmailOTPScreen: { otpPhoneNumber: string; email: string } | undefined;
    /**
     * Takes the same parameters as `EmailOTPScreen`.
     */
    ConfirmPanNumber: { otpPhoneNumber: string; email: string } | undefined;
  }
}

/**
 * `satisfies` checks the entries but keeps the exact route names in the type, which an annotation
 * would widen. Each `import()` sits in a function, so a page's module is loaded only when that
 * function is called. The paths must remain literal strings, because the bundler resolves them at
 * build time.
 */
export const applicationRoutes = {
  NameAndNationality: onboardingStep(() => import('./details/NameAndNationality')),
  OccupationType: onboardingStep(() => import('./details/OccupationType')),
  DobAndGender: onboardingStep(() => import('./details/DobAndGender')),
  DocumentScan: onboardingStep(() => import('./pictures/DocumentScan')),
  SelfiePreview: onboardingStep(() => import('./pictures/SelfiePreview')),
  SelfieScreen: onboardingStep(() => import('./pictures/SelfieScreen')),
  TakeASelfie: onboardingStep(() => import('./pictures/TakeASelfie')),
  EmbossingName: onboardingStep(() => import('./cardName/EmbossingName')),
  ConfirmAddress: onboardingStep(() => import('./delivery/ConfirmAddress')),
  InputAddress: onboardingStep(() => import('./delivery/InputAddress')),
  FinalizedAddress: onboardingStep(() => import('./creation/FinalizedAddress')),
  ConfirmAddressNew: onboardingStep(() => import('./delivery/ConfirmAddressNew')),
  SelectCity: onboardingStep(() => import('./city/SelectCity')),
  LocationNotServiceable: appOnly(() => import('./city/LocationNotServiceable')),
  AddressDetails: onboardingStep(() => import('./address/AddressDetails')),
  AddNewAddress: onboardingStep(() => import('./report/AddNewAddress')),
  AddressNewAddress: onboardingStep(() => import('./report/AddNewAddress')),
  SelectAddress: onboardingStep(() => import('./report/SelectAddress')),
  AddressAutofill: onboardingStep(() => import('./report/AddressAutofill')),
  BasicDetails: onboardingStep(() => import('./direct/BasicDetails')),
  VerifyBasicDetails: onboardingStep(() => import('./identity/VerifyBasicDetails')),
  DirectConfirmDetails: onboardingStep(() => import('./direct/DirectConfirmDetails')),
  DirectLoader: appOnly(() => import('./direct/DirectLoader')),
  PanDetails: onboardingStep(() => import('./direct/PanDetails')),
  CibilAltMobile: onboardingStep(() => import('./bureau/CibilAltMobile')),
  CibilOtp: onboardingStep(() => import('./bureau/CibilOtp')),
  CibilKba: onboardingStep(() => import('./bureau/CibilKba')),
  CibilKbaFailed: onboardingStep(() => import('./bureau/CibilKbaFailed')),
  CibilMobExists: onboardingStep(() => import('./bureau/CibilMobExists')),
  UpdateEmailAddress: onboardingStep(() => import('./email/UpdateEmailAddress')),
  EmailOTPScreen: onboardingStep(() => import('./email/EmailOTPScreen')),
  ConfirmPanNumber: onboardingStep(() => import('./email/ConfirmPanNumber')),
} satisfies FeatureRoutes;
