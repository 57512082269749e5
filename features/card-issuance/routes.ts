import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    TokenNavigator: OpenParams;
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
  TokenNavigator: notBuiltYet,
  QuorvelReady: notBuiltYet,
  ActivateQuorvel: notBuiltYet,
  ActivateQuorvelInfo: notBuiltYet,
  QuorvelActivated: notBuiltYet,
  CardDeliveryFaq: notBuiltYet,
  NewTrackCard: notBuiltYet,
  TrackCard: notBuiltYet,
  CardDeliveryStatus: notBuiltYet,
} satisfies AreaRoutes;
