import { type FeatureRoutes, noDeepLink } from '../core/navigation/Routes';
import ErrorScreen from './errorPages/ErrorScreen';
import NoNetwork from './errorPages/NoNetwork';

declare module '../core/navigation/Routes' {
  interface Routes {
    ErrorScreen: { errorCode?: string } | undefined;
    NoNetwork: undefined;
  }
}

/** Both must open when nothing can be loaded any more, so their code comes with the start. */
export const uiRoutes = {
  ErrorScreen: noDeepLink(async () => ({ default: ErrorScreen })),
  NoNetwork: noDeepLink(async () => ({ default: NoNetwork })),
} satisfies FeatureRoutes;
