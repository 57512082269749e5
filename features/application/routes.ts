import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    NameAndNationality: OpenParams;
    OccupationType: OpenParams;
    DobAndGender: OpenParams;
    DocumentScan: OpenParams;
    SelfiePreview: OpenParams;
    SelfieScreen: OpenParams;
    TakeASelfie: OpenParams;
    EmbossingName: OpenParams;
    ConfirmAddress: OpenParams;
    InputAddress: OpenParams;
    FinalizedAddress: OpenParams;
    ConfirmAddressNew: OpenParams;
    SelectCity: OpenParams;
    LocationNotServiceable: OpenParams;
    AddressDetails: OpenParams;
    AddNewAddress: OpenParams;
    AddressNewAddress: OpenParams;
    SelectAddress: OpenParams;
    AddressAutofill: OpenParams;
    BasicDetails: OpenParams;
    VerifyBasicDetails: OpenParams;
    DirectConfirmDetails: OpenParams;
    DirectLoader: OpenParams;
    PanDetails: OpenParams;
    CibilAltMobile: OpenParams;
    CibilOtp: OpenParams;
    CibilKba: OpenParams;
    CibilKbaFailed: OpenParams;
    CibilMobExists: OpenParams;
    ConfirmPanNumber: OpenParams;
    EmailOTPScreen: OpenParams;
  }
}

export const applicationRoutes = {
  NameAndNationality: notBuiltYet,
  OccupationType: notBuiltYet,
  DobAndGender: notBuiltYet,
  DocumentScan: notBuiltYet,
  SelfiePreview: notBuiltYet,
  SelfieScreen: notBuiltYet,
  TakeASelfie: notBuiltYet,
  EmbossingName: notBuiltYet,
  ConfirmAddress: notBuiltYet,
  InputAddress: notBuiltYet,
  FinalizedAddress: notBuiltYet,
  ConfirmAddressNew: notBuiltYet,
  SelectCity: notBuiltYet,
  LocationNotServiceable: notBuiltYet,
  AddressDetails: notBuiltYet,
  AddNewAddress: notBuiltYet,
  AddressNewAddress: notBuiltYet,
  SelectAddress: notBuiltYet,
  AddressAutofill: notBuiltYet,
  BasicDetails: notBuiltYet,
  VerifyBasicDetails: notBuiltYet,
  DirectConfirmDetails: notBuiltYet,
  DirectLoader: notBuiltYet,
  PanDetails: notBuiltYet,
  CibilAltMobile: notBuiltYet,
  CibilOtp: notBuiltYet,
  CibilKba: notBuiltYet,
  CibilKbaFailed: notBuiltYet,
  CibilMobExists: notBuiltYet,
  ConfirmPanNumber: notBuiltYet,
  EmailOTPScreen: notBuiltYet,
} satisfies AreaRoutes;
