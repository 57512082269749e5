import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation as usePlatformNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import type { AppNavigation } from './AppNavigation';
import { NavigationService } from './NavigationService';
import { navigateWith, pushWith, replaceWith } from './navigate';
import type { ParamsArgument, RouteName } from './Routes';

export interface ScreenNavigation extends AppNavigation {
  push<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void;
  /** Takes the screen on top off its stack, or `count` of them. */
  pop(count?: number): void;
  /** Takes all but the first one off this page's stack; another page can be opened at once. */
  popToTop(): void;
  /**
   * Takes this page off its stack, also from below others; the only page of an area's stack takes that along. For what
   * ends a page late.
   */
  leave(): void;
  /** The same for the whole stack of the area that this page belongs to. */
  leaveFeature(): void;
  /**
   * For what an answer leads to: at once, or when this page is seen again. Nobody is taken away from another page, and
   * a customer who comes back is led on. Only the newest waits.
   */
  whenFocused(lead: () => void): void;
  canGoBack(): boolean;
  isFocused(): boolean;
}

function leave(page: NavigationProp<ParamListBase>): void {
  const { key, routes } = page.getState();
  const around = page.getParent();
  if (around && routes.length === 1) leave(around);
  else if (page.canGoBack()) page.dispatch({ ...StackActions.pop(), target: key });
}

/** The navigation object of the nearest navigator; opens every route by its bare name. */
export function useNavigation(): ScreenNavigation {
  const own = usePlatformNavigation<NavigationProp<ParamListBase>>();
  return useMemo(() => {
    let stopWaiting = () => {};
    return {
      navigate: (name, ...params) => navigateWith(own, name, ...params),
      replace: (name, ...params) => replaceWith(own, name, ...params),
      push: (name, ...params) => pushWith(own, name, ...params),
      // The first screen has nothing to go back to; the platform would only complain.
      goBack: () => own.canGoBack() && own.goBack(),
      pop: (count = 1) => own.canGoBack() && own.dispatch(StackActions.pop(count)),
      popToTop: () => own.dispatch(StackActions.popToTop()),
      leave: () => leave(own),
      leaveFeature: () => leave(own.getParent() ?? own),
      whenFocused(lead) {
        stopWaiting();
        if (own.isFocused()) return lead();
        stopWaiting = own.addListener('focus', () => {
          stopWaiting();
          lead();
        });
      },
      canGoBack: () => own.canGoBack(),
      isFocused: () => own.isFocused(),
      get currentRouteName() {
        return new NavigationService().currentRouteName;
      },
    };
  }, [own]);
}
