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
  /** Closes the screen on top of the stack, or the `count` screens on top. */
  pop(count?: number): void;
  /** Closes all screens of this stack except the first. You can open another screen immediately afterwards. */
  popToTop(): void;
  /**
   * Closes this page, even if other pages are open above it. If the page is the only one in its stack, closes the
   * stack. Use `leave` instead of `goBack` after a request, because the customer may have opened another page
   * meanwhile.
   */
  leave(): void;
  /** Closes the whole stack that contains this page. */
  leaveFeature(): void;
  /**
   * Calls `lead` when this page is focused: immediately, or when the customer returns to the page. Use `whenFocused` to
   * navigate after a request, so that the customer isn't taken away from another page. If `whenFocused` is called again
   * before the customer returns, only the last `lead` is called.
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

/**
 * Returns the navigation object of the current screen. Its methods can open every route by its name, also in other
 * navigators.
 */
export function useNavigation(): ScreenNavigation {
  const own = usePlatformNavigation<NavigationProp<ParamListBase>>();
  return useMemo(() => {
    let stopWaiting = () => {};
    return {
      navigate: (name, ...params) => navigateWith(own, name, ...params),
      replace: (name, ...params) => replaceWith(own, name, ...params),
      push: (name, ...params) => pushWith(own, name, ...params),
      // Does nothing on the first screen, because React Navigation logs an error if there is no screen to go back to.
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
