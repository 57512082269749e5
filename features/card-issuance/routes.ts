import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    TokenNavigator: OpenParams;
    tokenDashboard: OpenParams;
    tokenDetails: OpenParams;
    tokenPush: OpenParams;
    tokenUpdate: OpenParams;
    /** `riskType`: how the bank classes the customer. */
    QuorvelReady: { riskType?: string } | undefined;
    ActivateQuorvel: undefined;
    ActivateQuorvelInfo: undefined;
    QuorvelActivated: undefined;
    CardDeliveryFaq: OpenParams;
    NewTrackCard: OpenParams;
    TrackCard: OpenParams;
    CardDeliveryStatus: OpenParams;
  }
}

export const cardIssuanceRoutes = {
  TokenNavigator: {
    screens: {
      tokenDashboard: notBuiltYet,
      tokenDetails: notBuiltYet,
      tokenPush: notBuiltYet,
      tokenUpdate: noLink(notBuiltYet),
    },
  },
  QuorvelReady: noLink(() => import('./ready/QuorvelReady')),
  ActivateQuorvel: () => import('./plastic/ActivateQuorvel'),
  ActivateQuorvelInfo: () => import('./plastic/ActivateQuorvelInfo'),
  QuorvelActivated: noLink(() => import('./plastic/QuorvelActivated')),
  CardDeliveryFaq: notBuiltYet,
  NewTrackCard: notBuiltYet,
  TrackCard: notBuiltYet,
  CardDeliveryStatus: notBuiltYet,
} satisfies AreaRoutes;
