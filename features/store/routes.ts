import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Store: OpenParams;
    PhysicalGoodsDashboard: OpenParams;
    PhysicalGoodDetails: OpenParams;
    AddressForm: OpenParams;
    VynStoreStories: OpenParams;
    OrderHistory: OpenParams;
    Vouchers: OpenParams;
  }
}

export const storeRoutes = {
  Store: notBuiltYet,
  PhysicalGoodsDashboard: notBuiltYet,
  PhysicalGoodDetails: notBuiltYet,
  AddressForm: noLink(notBuiltYet),
  VynStoreStories: notBuiltYet,
  OrderHistory: notBuiltYet,
  Vouchers: notBuiltYet,
} satisfies AreaRoutes;
