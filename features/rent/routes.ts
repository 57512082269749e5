import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    RentDashboard: OpenParams;
    RentFeatureExplain: OpenParams;
    LandlordDetails: OpenParams;
    RentAddLandlord: OpenParams;
    RentPanFailed: OpenParams;
    RentPanSuccessful: OpenParams;
    RentPanVerifying: OpenParams;
    LandlordAddress: OpenParams;
    SelectLandlordAddress: OpenParams;
    RentAmountConfirmation: OpenParams;
    RentPaymentStatusScreen: OpenParams;
    RentHistory: OpenParams;
    AccountUpi: OpenParams;
    AccountVerification: OpenParams;
    SendLandlordMoney: OpenParams;
  }
}

export const rentRoutes = {
  RentDashboard: notBuiltYet,
  RentFeatureExplain: notBuiltYet,
  LandlordDetails: notBuiltYet,
  RentAddLandlord: notBuiltYet,
  RentPanFailed: notBuiltYet,
  RentPanSuccessful: notBuiltYet,
  RentPanVerifying: notBuiltYet,
  LandlordAddress: noLink(notBuiltYet),
  SelectLandlordAddress: noLink(notBuiltYet),
  RentAmountConfirmation: noLink(notBuiltYet),
  RentPaymentStatusScreen: noLink(notBuiltYet),
  RentHistory: notBuiltYet,
  AccountUpi: notBuiltYet,
  AccountVerification: notBuiltYet,
  SendLandlordMoney: noLink(notBuiltYet),
} satisfies AreaRoutes;
