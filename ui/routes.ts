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
 * The code of these two pages is loaded when the app starts, because they must open even if no other code can be
 * loaded.
 */
export const uiRoutes = {
  ErrorScreen: noDeepLink(async () => ({ default: ErrorScreen })),
  NoNetwork: noDeepLink(async () => ({ default: NoNetwork })),
} satisfies FeatureRoutes;
