import { type AreaRoutes, notBuiltYet, type OpenParams } from '../../core/navigation/Routes';

declare module '../../core/navigation/Routes' {
  interface Routes {
    AccountAggregator: OpenParams;
    TrackBalance: OpenParams;
  }
}

export const accountAggregatorRoutes = {
  AccountAggregator: notBuiltYet,
  TrackBalance: notBuiltYet,
} satisfies AreaRoutes;
