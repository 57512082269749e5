import type { RouteName } from '../core/navigation/Routes';
import {
  type ScreenOptions,
  TransitionConfiguration,
  VynStoreProductTransition,
} from '../ui/navigation/transitions';

const fadingRoutes: readonly string[] = ['VynStoreProduct', 'HomeService'] satisfies RouteName[];

/**
 * Returns the header, gesture and animation options of a page in the root stack. Most pages keep the platform's
 * animation.
 */
export const rootScreenOptions: ScreenOptions = (screen) => {
  const { name, params } = screen.route;
  if (fadingRoutes.includes(name)) return VynStoreProductTransition()(screen);
  if (params?.transition) return TransitionConfiguration()(screen);
  return { headerShown: false, gestureEnabled: false };
};
