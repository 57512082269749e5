import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    LiteDirectOffer: OpenParams;
    LiteDirectReason: OpenParams;
    SecuredOffer: OpenParams;
    ModifyFD: OpenParams;
    AddNominee: OpenParams;
    ConfirmFD: OpenParams;
    LiteWelcome: OpenParams;
    SecureErrorPage: OpenParams;
    LiteOfferScreen: OpenParams;
    LiteOfferScreen2: OpenParams;
    FDAmountChange: OpenParams;
    SelectFDSliderScreen: OpenParams;
    FDSelection: OpenParams;
    FDSummary: OpenParams;
    LiteFdSummary: OpenParams;
    LiteAboutDetails: OpenParams;
    LiteNeedMoreInfo: OpenParams;
    QVLDetailsScreen: OpenParams;
  }
}

export const fdOfferRoutes = {
  LiteDirectOffer: noLink(notBuiltYet),
  LiteDirectReason: notBuiltYet,
  SecuredOffer: notBuiltYet,
  ModifyFD: notBuiltYet,
  AddNominee: notBuiltYet,
  ConfirmFD: notBuiltYet,
  LiteWelcome: notBuiltYet,
  SecureErrorPage: notBuiltYet,
  LiteOfferScreen: notBuiltYet,
  LiteOfferScreen2: notBuiltYet,
  FDAmountChange: notBuiltYet,
  SelectFDSliderScreen: notBuiltYet,
  FDSelection: notBuiltYet,
  FDSummary: notBuiltYet,
  LiteFdSummary: notBuiltYet,
  LiteAboutDetails: notBuiltYet,
  LiteNeedMoreInfo: notBuiltYet,
  QVLDetailsScreen: notBuiltYet,
} satisfies AreaRoutes;
