import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    AroundYou: OpenParams;
    NewAroundYou: OpenParams;
    MapviewStore: OpenParams;
    AroundYouOfferDetails: OpenParams;
    OfferTimer: OpenParams;
    SelectLocation: OpenParams;
    EmiStoreList: OpenParams;
    LikedEmiStore: OpenParams;
    AroundYouActivityHistory: OpenParams;
  }
}

export const nearbyRoutes = {
  AroundYou: notBuiltYet,
  NewAroundYou: notBuiltYet,
  MapviewStore: notBuiltYet,
  AroundYouOfferDetails: notBuiltYet,
  OfferTimer: notBuiltYet,
  SelectLocation: notBuiltYet,
  EmiStoreList: notBuiltYet,
  LikedEmiStore: notBuiltYet,
  AroundYouActivityHistory: notBuiltYet,
} satisfies AreaRoutes;
