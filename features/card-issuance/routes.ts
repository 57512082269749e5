import { appOnly, type FeatureRoutes, noDeepLink } from '../../core/navigation/Routes';
import type { TokenPush } from '../../shared/card-issuance/tokens/TokenApiViewModel';
import type { TokenRecord, TokenStatus } from '../../shared/card-issuance/tokens/TokenRecord';

declare module '../../core/navigation/Routes' {
  interface Routes {
    TokenNavigator: undefined;
    /** `removed` is the id of the card token that the customer has just deleted. */
    tokenDashboard: { calledFrom?: 'tokenUpdate'; removed?: string } | undefined;
    tokenDetails: { token: TokenRecord; tokenStatus: TokenStatus } | undefined;
    tokenPush: undefined;
    /** Page that saves the card at the selected merchants as soon as the page opens. */
    tokenUpdate: (TokenPush & { consentId: string }) | undefined;
    /** `riskType` is the bank's risk rating of the customer, for example "HIGH". */
    QuorvelReady: { riskType?: string } | undefined;
    ActivateQuorvel: undefined;
    ActivateQuorvelInfo: undefined;
    QuorvelActivated: undefined;
    CardDeliveryFaq: undefined;
    NewTrackCard: undefined;
    TrackCard: undefined;
    CardDeliveryStatus: undefined;
  }
}

export const cardIssuanceRoutes = {
  TokenNavigator: {
    screens: {
      tokenDashboard: () => import('./tokens/dashboard/TokenDashboard'),
      tokenDetails: noDeepLink(() => import('./tokens/dashboard/Tokendetails')),
      tokenPush: () => import('./tokens/push/TokenPush'),
      tokenUpdate: appOnly(() => import('./tokens/push/TokenUpdate')),
    },
  },
  QuorvelReady: noDeepLink(() => import('./ready/QuorvelReady')),
  ActivateQuorvel: () => import('./plastic/ActivateQuorvel'),
  ActivateQuorvelInfo: () => import('./plastic/ActivateQuorvelInfo'),
  QuorvelActivated: noDeepLink(() => import('./plastic/QuorvelActivated')),
  CardDeliveryFaq: () => import('./delivery/CardDeliveryFaq'),
  NewTrackCard: () => import('./delivery/NewTrackCard'),
  TrackCard: () => import('./delivery/TrackCard'),
  CardDeliveryStatus: () => import('./delivery/status/CardDeliveryStatus'),
} satisfies FeatureRoutes;
