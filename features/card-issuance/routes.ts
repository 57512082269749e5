import { type AreaRoutes, noLink, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    TokenNavigator: OpenParams;
    tokenDashboard: OpenParams;
    tokenDetails: OpenParams;
    tokenPush: OpenParams;
    tokenUpdate: OpenParams;
    QuorvelReady: OpenParams;
    ActivateQuorvel: OpenParams;
    ActivateQuorvelInfo: OpenParams;
    QuorvelActivated: OpenParams;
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
  QuorvelReady: notBuiltYet,
  ActivateQuorvel: notBuiltYet,
  ActivateQuorvelInfo: notBuiltYet,
  QuorvelActivated: noLink(notBuiltYet),
  CardDeliveryFaq: notBuiltYet,
  NewTrackCard: notBuiltYet,
  TrackCard: notBuiltYet,
  CardDeliveryStatus: notBuiltYet,
} satisfies AreaRoutes;
