import { type AreaRoutes, appOnly, noLink } from '../../core/navigation/Routes';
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
    CibilOtp: { mobileNo?: unknown; email?: unknown; cameFrom?: string } | undefined;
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
  NameAndNationality: noLink(() => import('./details/NameAndNationality')),
  OccupationType: noLink(() => import('./details/OccupationType')),
  DobAndGender: noLink(() => import('./details/DobAndGender')),
  DocumentScan: noLink(() => import('./pictures/DocumentScan')),
  SelfiePreview: noLink(() => import('./pictures/SelfiePreview')),
  SelfieScreen: noLink(() => import('./pictures/SelfieScreen')),
  TakeASelfie: noLink(() => import('./pictures/TakeASelfie')),
  EmbossingName: noLink(() => import('./cardName/EmbossingName')),
  ConfirmAddress: noLink(() => import('./delivery/ConfirmAddress')),
  InputAddress: noLink(() => import('./delivery/InputAddress')),
  FinalizedAddress: noLink(() => import('./creation/FinalizedAddress')),
  ConfirmAddressNew: noLink(() => import('./delivery/ConfirmAddressNew')),
  SelectCity: noLink(() => import('./city/SelectCity')),
  LocationNotServiceable: noLink(() => import('./city/LocationNotServiceable')),
  AddressDetails: noLink(() => import('./address/AddressDetails')),
  AddNewAddress: noLink(() => import('./report/AddNewAddress')),
  AddressNewAddress: noLink(() => import('./report/AddNewAddress')),
  SelectAddress: noLink(() => import('./report/SelectAddress')),
  AddressAutofill: noLink(() => import('./report/AddressAutofill')),
  BasicDetails: noLink(() => import('./direct/BasicDetails')),
  VerifyBasicDetails: noLink(() => import('./identity/VerifyBasicDetails')),
  DirectConfirmDetails: noLink(() => import('./direct/DirectConfirmDetails')),
  DirectLoader: appOnly(() => import('./direct/DirectLoader')),
  PanDetails: noLink(() => import('./direct/PanDetails')),
  CibilAltMobile: noLink(() => import('./bureau/CibilAltMobile')),
  CibilOtp: noLink(() => import('./bureau/CibilOtp')),
  CibilKba: noLink(() => import('./bureau/CibilKba')),
  CibilKbaFailed: noLink(() => import('./bureau/CibilKbaFailed')),
  CibilMobExists: noLink(() => import('./bureau/CibilMobExists')),
  UpdateEmailAddress: noLink(() => import('./email/UpdateEmailAddress')),
  EmailOTPScreen: noLink(() => import('./email/EmailOTPScreen')),
  ConfirmPanNumber: noLink(() => import('./email/ConfirmPanNumber')),
} satisfies AreaRoutes;
