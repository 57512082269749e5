import { type AreaRoutes, appOnly, stepToCard } from '../../core/navigation/Routes';
import type { LocationProblem } from '../../shared/application/city/LocationNotice';
import type { DetailsParams } from '../../shared/application/details/PersonalDetails';
import type { KnownAddress } from './report/knownAddresses';

declare module '../../core/navigation/Routes' {
  interface Routes {
    NameAndNationality: DetailsParams | undefined;
    OccupationType: DetailsParams | undefined;
    DobAndGender: DetailsParams | undefined;
    DocumentScan: undefined;
    SelfiePreview: undefined;
    SelfieScreen: undefined;
    TakeASelfie: undefined;
    EmbossingName: undefined;
    ConfirmAddress: undefined;
    InputAddress: undefined;
    FinalizedAddress:
      | {
          /** As the bank has it. */
          deliveryAddress: Readonly<Record<string, unknown>>;
          /** The back key does nothing. */
          backDisabled: boolean;
        }
      | undefined;
    ConfirmAddressNew: undefined;
    SelectCity: undefined;
    LocationNotServiceable: LocationProblem | undefined;
    AddressDetails: undefined;
    /** `data`: what the form begins with. */
    AddNewAddress: { data: KnownAddress } | undefined;
    AddressNewAddress: { data: KnownAddress } | undefined;
    SelectAddress: undefined;
    AddressAutofill: { transition: 'FadeIn'; data: KnownAddress; pinCode: string } | undefined;
    BasicDetails: undefined;
    VerifyBasicDetails: undefined;
    DirectConfirmDetails: undefined;
    /** Sends the application as it opens. */
    DirectLoader: { ckycSearchDownloadConsent: boolean } | undefined;
    PanDetails: undefined;
    /** The question of the credit bureau. */
    CibilAltMobile: { data: Record<string, unknown> } | undefined;
    /** "ALT_MOBILE": the code went to another number than the applicant's own. */
    CibilOtp: { calledFrom?: string } | undefined;
    CibilKba: undefined;
    CibilKbaFailed: undefined;
    CibilMobExists: undefined;
    UpdateEmailAddress: { otpPhoneNumber: string } | undefined;
    /** `email`: the new address. */
    EmailOTPScreen: { otpPhoneNumber: string; email: string } | undefined;
    ConfirmPanNumber: { otpPhoneNumber: string; email: string } | undefined;
  }
}

export const applicationRoutes = {
  NameAndNationality: stepToCard(() => import('./details/NameAndNationality')),
  OccupationType: stepToCard(() => import('./details/OccupationType')),
  DobAndGender: stepToCard(() => import('./details/DobAndGender')),
  DocumentScan: stepToCard(() => import('./pictures/DocumentScan')),
  SelfiePreview: stepToCard(() => import('./pictures/SelfiePreview')),
  SelfieScreen: stepToCard(() => import('./pictures/SelfieScreen')),
  TakeASelfie: stepToCard(() => import('./pictures/TakeASelfie')),
  EmbossingName: stepToCard(() => import('./cardName/EmbossingName')),
  ConfirmAddress: stepToCard(() => import('./delivery/ConfirmAddress')),
  InputAddress: stepToCard(() => import('./delivery/InputAddress')),
  FinalizedAddress: stepToCard(() => import('./creation/FinalizedAddress')),
  ConfirmAddressNew: stepToCard(() => import('./delivery/ConfirmAddressNew')),
  SelectCity: stepToCard(() => import('./city/SelectCity')),
  LocationNotServiceable: appOnly(() => import('./city/LocationNotServiceable')),
  AddressDetails: stepToCard(() => import('./address/AddressDetails')),
  AddNewAddress: stepToCard(() => import('./report/AddNewAddress')),
  AddressNewAddress: stepToCard(() => import('./report/AddNewAddress')),
  SelectAddress: stepToCard(() => import('./report/SelectAddress')),
  AddressAutofill: stepToCard(() => import('./report/AddressAutofill')),
  BasicDetails: stepToCard(() => import('./direct/BasicDetails')),
  VerifyBasicDetails: stepToCard(() => import('./identity/VerifyBasicDetails')),
  DirectConfirmDetails: stepToCard(() => import('./direct/DirectConfirmDetails')),
  DirectLoader: appOnly(() => import('./direct/DirectLoader')),
  PanDetails: stepToCard(() => import('./direct/PanDetails')),
  CibilAltMobile: stepToCard(() => import('./bureau/CibilAltMobile')),
  CibilOtp: stepToCard(() => import('./bureau/CibilOtp')),
  CibilKba: stepToCard(() => import('./bureau/CibilKba')),
  CibilKbaFailed: stepToCard(() => import('./bureau/CibilKbaFailed')),
  CibilMobExists: stepToCard(() => import('./bureau/CibilMobExists')),
  UpdateEmailAddress: stepToCard(() => import('./email/UpdateEmailAddress')),
  EmailOTPScreen: stepToCard(() => import('./email/EmailOTPScreen')),
  ConfirmPanNumber: stepToCard(() => import('./email/ConfirmPanNumber')),
} satisfies AreaRoutes;
