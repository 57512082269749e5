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
/** Of each navigator. */
const firstScreens = new Map<string, string>();
let stacksWithHome: readonly string[] = [];

/**
 * The route table tells where each route lies: ['DashBoardHome', 'Store'] for the tab `Store`. Of the stacks with a
 * home no page stands alone: their first one lies below it.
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

/** For names that come from outside: a push, a link, a banner. */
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

/** A navigator hands what it is opened with on to its first screen, unless that names another one. */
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

/** Where `dispatch` is: a screen's own navigation object or the container. */
export interface Dispatcher {
  dispatch(action: NavigationAction): void;
  getState(): NavigationState | undefined;
}

/**
 * For pages that go on top of others. Where a stack that is in front has the route itself, the page goes there;
 * otherwise the feature that holds it opens anew.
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
 * Opens a route by its bare name, wherever it lies. One that is already open is returned to: what lies
 * above it goes, and new parameters are laid over the ones it has.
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
    // Only a stack that is named replaces the screen that asks; else it takes the one on top.
    dispatcher.dispatch({ ...action(target.name, target.params), target: isHere ? key : undefined });
  };

/** Puts the route in the place of the screen on top, or of the one whose own navigation object this is. */
export const replaceWith = onTop(StackActions.replace);

/** Opens the route on top of the stack, also when it is open already. */
export const pushWith = onTop(StackActions.push);
