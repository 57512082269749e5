import { type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { Shop } from '../../shared/nearby/Shop';

declare module '../../core/navigation/Routes' {
  interface Routes {
    /** List of nearby brands. Has no parameters, because the selected category is in `useOfferAroundYouStore`. */
    AroundYou: undefined;
    /** Second route name of the page `AroundYou`. The remote config uses this name. */
    NewAroundYou: undefined;
    /**
     * `isAboveList` is true if the customer has opened the map from the list of nearby brands. The button "List" then
     * goes back to that list.
     */
    MapviewStore: { isAboveList?: boolean } | undefined;
    /**
     * Page with the offers of a store. The list of brands passes `shop`. The map passes `storeUuid`, and `storeUuids`
     * with the ids of all stores of the brand.
     */
    AroundYouOfferDetails: { shop?: Shop; storeUuid?: string; storeUuids?: readonly string[] } | undefined;
    /** `isNew` is true if the customer has just activated the offer on the previous page. */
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
