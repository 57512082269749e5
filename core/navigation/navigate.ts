import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { crashReports } from '../../platform/crashReports';
import type { ParamsArgument, RouteName } from './Routes';

type Paths = Readonly<Record<string, readonly string[]>>;
let paths: Paths = {};
const firstScreens = new Map<string, string>();
let stacksWithHome: readonly string[] = [];

/**
 * Stores the path of each route, for example ['DashBoardHome', 'Store'] for the tab `Store`. `withHome` contains the
 * names of the stacks with the option `hasHome` (see `FeatureStack`).
 */
export function setRoutePaths(table: Paths, withHome: readonly string[] = []): void {
  paths = table;
  stacksWithHome = withHome;
  firstScreens.clear();
  for (const path of Object.values(table)) {
    const [name, navigator] = [...path].reverse();
    if (navigator && !firstScreens.has(navigator)) firstScreens.set(navigator, name);
  }
}

/** Returns true if a route of this name exists. Use this check for names from push notifications, links and banners. */
export function isRouteName(name: unknown): name is RouteName {
  return typeof name === 'string' && Object.hasOwn(paths, name);
}

interface Target {
  name: string;
  params?: object;
}

const inside = (navigator: string, screen: string, params?: object) => ({
  screen,
  params,
  pop: true,
  merge: true,
  ...(stacksWithHome.includes(navigator) && { initial: false }),
});

/** Passes a navigator's parameters on to its first screen, unless the parameters name another screen. */
function handedOn(name: string, params: object | undefined): object | undefined {
  const first = firstScreens.get(name);
  return !first || !params || 'screen' in params ? params : inside(name, first, handedOn(first, params));
}

function targetOf(name: string, params?: object): Target | undefined {
  const path = Object.hasOwn(paths, name) ? paths[name] : undefined;
  if (!path) {
    crashReports.record(`There is no route named ${name}`);
    return undefined;
  }
  const [screen, ...above] = [...path].reverse();
  return above.reduce<Target>(
    (inner, navigator) => ({ name: navigator, params: inside(navigator, inner.name, inner.params) }),
    { name: screen, params: handedOn(name, params) },
  );
}

/** Object that dispatches navigation actions: a screen's navigation object or the navigation container. */
export interface Dispatcher {
  dispatch(action: NavigationAction): void;
  getState(): NavigationState | undefined;
}

/**
 * Finds the navigator in which a new page opens. If an open stack contains the route, the page opens in that stack.
 * Otherwise, a new stack opens.
 */
function placeOf(name: string, params: object | undefined, dispatcher: Dispatcher): Target | undefined {
  const target = targetOf(name, params);
  let state: NavigationState | PartialState<NavigationState> | undefined = dispatcher.getState();
  while (target && state) {
    if (state.type === 'stack' && state.routeNames?.includes(name))
      return { name, params: handedOn(name, params) };
    state = state.routes[state.index ?? 0]?.state;
  }
  return target;
}

/**
 * Opens a route by its name, in any navigator. If the route is already open, closes the pages above it and merges the
 * new parameters into the existing ones.
 */
export function navigateWith<Name extends RouteName>(
  dispatcher: Dispatcher,
  name: Name,
  ...[params]: ParamsArgument<Name>
): void {
  const target = targetOf(name, params);
  if (target)
    dispatcher.dispatch(CommonActions.navigate(target.name, target.params, { pop: true, merge: true }));
}

const onTop =
  (action: typeof StackActions.replace | typeof StackActions.push) =>
  <Name extends RouteName>(dispatcher: Dispatcher, name: Name, ...[params]: ParamsArgument<Name>): void => {
    const target = placeOf(name, params, dispatcher);
    if (!target) return;
    const { type, key, routeNames = [] } = dispatcher.getState() ?? {};
    const isHere = type === 'stack' && routeNames.includes(target.name);
    // An action with a `target` replaces the screen that has dispatched the action. An action without a `target`
    // replaces the screen on top.
    dispatcher.dispatch({ ...action(target.name, target.params), target: isHere ? key : undefined });
  };

/**
 * Replaces a screen with another route. If a screen's navigation object is passed, replaces that screen, even if others
 * are open above it. If the navigation container is passed, replaces the screen on top.
 */
export const replaceWith = onTop(StackActions.replace);

/** Opens the route on top of the stack, even if the route is already open. */
export const pushWith = onTop(StackActions.push);
