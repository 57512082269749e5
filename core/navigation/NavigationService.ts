import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { AppNavigation } from './AppNavigation';
import { type Dispatcher, navigateWith, pushWith, replaceWith } from './navigate';
import type { ParamsArgument, RouteName } from './Routes';

/** Methods of the navigation container that `NavigationService` uses. */
interface TopLevelNavigator {
  dispatch(action: NavigationAction): void;
  getRootState(): NavigationState | undefined;
}

interface StateNode {
  key?: string;
  name?: string;
  state?: NavigationState | PartialState<NavigationState>;
}

/**
 * Navigation for code outside of React components. This class is a singleton: `new NavigationService()` always returns
 * the same object. Its methods do nothing until the navigation container is set.
 */
export class NavigationService implements AppNavigation {
  private static instance?: NavigationService;
  private navigator: Dispatcher | null = null;

  constructor() {
    if (NavigationService.instance) return NavigationService.instance;
    NavigationService.instance = this;
  }

  canNavigate(): boolean {
    return this.navigator !== null;
  }

  setTopLevelNavigator(navigator: TopLevelNavigator | null | undefined): void {
    this.navigator = navigator
      ? {
          dispatch: (action) => navigator.dispatch(action),
          getState: () => navigator.getRootState(),
        }
      : null;
  }

  navigate<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void {
    if (this.navigator) navigateWith(this.navigator, name, ...params);
  }

  replace<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void {
    if (this.navigator) replaceWith(this.navigator, name, ...params);
  }

  push<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void {
    if (this.navigator) pushWith(this.navigator, name, ...params);
  }

  goBack(): void {
    if (this.navigator?.getState()) this.navigator.dispatch(CommonActions.goBack());
  }

  /**
   * Name of the open route. If a nested navigator shows its first screen, the name is that of the navigator, for
   * example "DashBoardHome" for the home tab. Undefined if only the first page of the root stack is open.
   */
  get currentRouteName(): string | undefined {
    return this.currentRoute?.name;
  }

  /** Unique key of the current page. Two pages of one route have different keys. */
  get currentRouteKey(): string | undefined {
    return this.currentRoute?.key;
  }

  private get currentRoute(): StateNode | undefined {
    try {
      let node: StateNode = { state: this.navigator?.getState() };
      while (node.state?.index) node = node.state.routes[node.state.index];
      return node;
    } catch {
      return undefined;
    }
  }
}
