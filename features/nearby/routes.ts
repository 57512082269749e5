import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { Shop } from '../../shared/nearby/Shop';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** The chosen category lies in the store that the pages share. */
    AroundYou: undefined;
    /** The same page, by the name that the remote configuration has for it. */
    NewAroundYou: undefined;
    /** Its way to the list is the way back. */
    MapviewStore: { isAboveList?: boolean } | undefined;
    /** From the list a shop as it stands there, from the map one of a brand's. */
    AroundYouOfferDetails: { shop?: Shop; storeUuid?: string; storeUuids?: readonly string[] } | undefined;
    /** The offer was activated a moment ago, on the page below. */
    OfferTimer: { isNew?: boolean } | undefined;
    SelectLocation: undefined;
    EmiStoreList: undefined;
    LikedEmiStore: undefined;
    AroundYouActivityHistory: undefined;
  }
}

const aroundYou = () => import('./list/AroundYou');

export const nearbyRoutes = {
  AroundYou: aroundYou,
  NewAroundYou: aroundYou,
  MapviewStore: () => import('./map/MapviewStore'),
  AroundYouOfferDetails: noDeepLink(() => import('./offer/AroundYouOfferDetails')),
  OfferTimer: () => import('./timer/OfferTimer'),
  SelectLocation: () => import('./place/SelectLocation'),
  EmiStoreList: () => import('./stores/EmiStoreList'),
  LikedEmiStore: () => import('./stores/LikedEmiStore'),
  AroundYouActivityHistory: () => import('./history/AroundYouActivityHistory'),
} satisfies FeatureRoutes;
