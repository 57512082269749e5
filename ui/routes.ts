import { type FeatureRoutes, noDeepLink } from '../core/navigation/Routes';
import ErrorScreen from './errorPages/ErrorScreen';
import NoNetwork from './errorPages/NoNetwork';

declare module '../core/navigation/Routes' {
  interface Routes {
    ErrorScreen: { errorCode?: string } | undefined;
    NoNetwork: undefined;
  }
}

/**
 * The code of both pages is loaded when the app starts, because these pages must open even if nothing else can be
 * loaded.
 */
export const uiRoutes = {
  ErrorScreen: noDeepLink(async () => ({ default: ErrorScreen })),
  NoNetwork: noDeepLink(async () => ({ default: NoNetwork })),
} satisfies FeatureRoutes;
