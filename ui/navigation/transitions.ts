import type { RouteProp } from '@react-navigation/native';
import type {
  StackCardInterpolationProps,
  StackCardStyleInterpolator,
  StackNavigationOptions,
} from '@react-navigation/stack';
import { Easing } from 'react-native';
import { STACK_NAV_OPTIONS } from './STACK_NAV_OPTIONS';

export type ScreenOptions = (screen: {
  route: RouteProp<Record<string, { transition?: string } | undefined>>;
}) => StackNavigationOptions;

const shared = {
  ...STACK_NAV_OPTIONS.navigationConfig.screenOptions,
  ...STACK_NAV_OPTIONS.defaultScreenNavOptions,
};

const between = ({ current }: StackCardInterpolationProps, from: number, to: number) =>
  current.progress.interpolate({ inputRange: [0, 1], outputRange: [from, to], extrapolate: 'clamp' });

// Opening and closing animations of pages, by name. The page below doesn't move.
const entrances = new Map<string, StackCardStyleInterpolator>([
  [
    'default',
    (props) => ({
      cardStyle: { transform: [{ translateX: between(props, props.layouts.screen.width, 0) }] },
    }),
  ],
  [
    'slideBottom',
    (props) => ({
      cardStyle: {
        opacity: between(props, 0, 1),
        transform: [{ translateY: between(props, props.layouts.screen.height, 0) }],
      },
    }),
  ],
  [
    'collapseExpand',
    (props) => ({
      cardStyle: { opacity: between(props, 0, 1), transform: [{ scaleY: between(props, 0, 1) }] },
    }),
  ],
  ['fadeIn', (props) => ({ cardStyle: { opacity: between(props, 0, 1) } })],
]);

const timing = {
  animation: 'timing',
  config: { duration: 500, easing: Easing.out(Easing.poly(4)) },
} as const;

/**
 * Selects the opening animation of a screen by its route parameter `transition`. If the name is unknown, the screen
 * opens without an animation.
 */
export function TransitionConfiguration(): ScreenOptions {
  return ({ route }) => {
    const cardStyleInterpolator = entrances.get(route.params?.transition ?? 'default');
    if (!cardStyleInterpolator) return { ...shared, animation: 'none' };
    return { ...shared, cardStyleInterpolator, transitionSpec: { open: timing, close: timing } };
  };
}

/** Fades in the product pages of the store, with the platform's default timing. */
export function VynStoreProductTransition(): ScreenOptions {
  return () => ({ ...shared, cardStyleInterpolator: entrances.get('fadeIn') });
}
