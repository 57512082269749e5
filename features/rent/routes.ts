import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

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
  SelectLandlordAddress: noDeepLink(() => import('./setup/SelectLandlordAddress')),
  LandlordAddress: noDeepLink(() => import('./setup/LandlordAddress')),
  LandlordDetails: noDeepLink(() => import('./setup/LandlordDetails')),
  RentPanVerifying: noDeepLink(() => import('./pan/RentPanVerifying')),
  RentPanSuccessful: noDeepLink(() => import('./pan/RentPanSuccessful')),
  RentPanFailed: noDeepLink(() => import('./pan/RentPanFailed')),
  SendLandlordMoney: noDeepLink(() => import('./payee/SendMoney')),
  AccountUpi: noDeepLink(() => import('./payee/AccountUpi')),
  AccountVerification: noDeepLink(() => import('./payee/AccountVerification')),
  RentAmountConfirmation: noDeepLink(() => import('./payment/RentAmountConfirmation')),
  RentPaymentStatusScreen: noDeepLink(() => import('./history/RentPaymentStatusScreen')),
  RentHistory: () => import('./history/RentHistory'),
} satisfies FeatureRoutes;
