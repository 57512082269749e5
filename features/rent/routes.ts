import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';

/** `id` is the landlord id. If it is missing, the page opens the rent dashboard instead. */
type OfLandlord = { id: string } | undefined;

declare module '../../core/navigation/Routes' {
  interface Routes {
    RentDashboard: undefined;
    RentFeatureExplain: undefined;
    RentAddLandlord: undefined;
    SelectLandlordAddress: OfLandlord;
    LandlordAddress: OfLandlord;
    /**
     * The contact page passes only the selected phone number `phoneNo`, because `LandlordDetails` is still open below
     * and keeps its `id`.
     */
    LandlordDetails: { id?: string; phoneNo?: string } | undefined;
    RentPanVerifying: OfLandlord;
    RentPanSuccessful: OfLandlord;
    RentPanFailed: OfLandlord;
    SendLandlordMoney: OfLandlord;
    AccountUpi: OfLandlord;
    AccountVerification: OfLandlord;
    RentAmountConfirmation: OfLandlord;
    /** Without these parameters, the page opens the rent history instead. */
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
