import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    Store: OpenParams;
    PhysicalGoodsDashboard: OpenParams;
    PhysicalGoodDetails: OpenParams;
    AddressForm: OpenParams;
  }
}

export const storeRoutes = {
  Store: notBuiltYet,
  PhysicalGoodsDashboard: notBuiltYet,
  PhysicalGoodDetails: notBuiltYet,
  AddressForm: notBuiltYet,
} satisfies AreaRoutes;
