import { type AreaRoutes, noLink } from '../../core/navigation/Routes';

/** `id`: the landlord's. Without it the page gives way to the dashboard. */
type OfLandlord = { id: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    RentDashboard: undefined;
    RentFeatureExplain: undefined;
    RentAddLandlord: undefined;
    SelectLandlordAddress: OfLandlord;
    LandlordAddress: OfLandlord;
    /** `phoneNo`: chosen from the contacts; a customer who comes back with it is still at the same landlord. */
    LandlordDetails: { id?: string; phoneNo?: string } | undefined;
    RentPanVerifying: OfLandlord;
    RentPanSuccessful: OfLandlord;
    RentPanFailed: OfLandlord;
    SendLandlordMoney: OfLandlord;
    AccountUpi: OfLandlord;
    AccountVerification: OfLandlord;
    RentAmountConfirmation: OfLandlord;
    /** Without an order it gives way to the history. */
    RentPaymentStatusScreen:
      | { orderId: string; calledFrom: 'RentAmountConfirmation' | 'RentHistory' }
      | undefined;
    RentHistory: undefined;
  }
}

export const rentRoutes = {
  RentDashboard: () => import('./landlords/RentDashboard'),
  RentFeatureExplain: () => import('./landlords/RentFeatureExplain'),
  RentAddLandlord: () => import('./setup/RentAddLandlord'),
  SelectLandlordAddress: noLink(() => import('./setup/SelectLandlordAddress')),
  LandlordAddress: noLink(() => import('./setup/LandlordAddress')),
  LandlordDetails: noLink(() => import('./setup/LandlordDetails')),
  RentPanVerifying: noLink(() => import('./pan/RentPanVerifying')),
  RentPanSuccessful: noLink(() => import('./pan/RentPanSuccessful')),
  RentPanFailed: noLink(() => import('./pan/RentPanFailed')),
  SendLandlordMoney: noLink(() => import('./payee/SendMoney')),
  AccountUpi: noLink(() => import('./payee/AccountUpi')),
  AccountVerification: noLink(() => import('./payee/AccountVerification')),
  RentAmountConfirmation: noLink(() => import('./payment/RentAmountConfirmation')),
  RentPaymentStatusScreen: noLink(() => import('./history/RentPaymentStatusScreen')),
  RentHistory: () => import('./history/RentHistory'),
} satisfies AreaRoutes;
