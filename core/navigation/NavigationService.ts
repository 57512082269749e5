import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { AppNavigation } from './AppNavigation';
import { type Dispatcher, navigateWith, pushWith, replaceWith } from './navigate';
import type { ParamsArgument, RouteName } from './Routes';

/** What the service needs of the navigation container. */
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
 * The app's one navigation container for code that is not a screen. Every construction answers the same
 * object. Without a container its moves do nothing.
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
   * The walk doesn't descend into a first child: the home tab answers "DashBoardHome", another tab its own
   * name, a root stack with nothing but its first route no name.
   */
  get currentRouteName(): string | undefined {
    return this.currentRoute?.name;
  }

  /** Tells the page in front from all others, also from those of the same route. */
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
