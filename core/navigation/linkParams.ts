import type { DeepLinkRule, LinkReader, RouteName, Routes } from './Routes';

/** Accepts string parameters. Links of the attribution service can also contain other types. */
export const text: LinkReader<string> = (given) => (typeof given === 'string' ? given : undefined);

/**
 * Accepts ids of letters, digits, "_" and "-". Use this reader for values that become part of a URL, so that a link
 * can't change the URL's path.
 */
export const id: LinkReader<string> = (given) =>
  typeof given === 'string' && /^[\w-]+$/.test(given) ? given : undefined;

export const flag: LinkReader<boolean> = (given) => given === true || given === 'true' || undefined;

let rules: Readonly<Record<string, DeepLinkRule>> = {};
let routesWithoutCard: readonly string[] = [];

/** Stores the deep link rules of all routes, and the routes that customers without a card can use. */
export function setLinkRules(
  table: Readonly<Record<string, DeepLinkRule>>,
  alsoWithoutCard: readonly string[] = [],
): void {
  rules = table;
  routesWithoutCard = alsoWithoutCard;
}

type Params = Readonly<Record<string, unknown>>;

type AppNames = {
  readonly [Name in RouteName]?: Readonly<Record<string, keyof NonNullable<Routes[Name]> & string>>;
};

/**
 * Renames parameters of deep links and push notifications, by route. For example, links to `FamilyInvite` contain
 * `previousScreenName`, which the page reads as `calledFrom`.
 */
const appNames: AppNames = {
  AadharPanNotLinked: { camefrom: 'calledFrom' },
  CibilOtp: { cameFrom: 'calledFrom' },
  FamilyInvite: { previousScreenName: 'calledFrom' },
  OpenClosedTicket: { ticketsCalledFrom: 'calledFrom' },
  PaymentScreen: { cameFrom: 'calledFrom' },
  SelectRelationShip: { previousScreenName: 'calledFrom' },
  TripDetails: { calledFrom: 'tripId' },
  VoucherOrderDetails: { BBPS_CATEGORY: 'kind', ORDER_DETAILS_CATEGORY: 'kind', comingFrom: 'returnScreen' },
};

function inAppNames(route: string, said: Params): Params {
  const names = new Map(
    Object.hasOwn(appNames, route) ? Object.entries(appNames[route as RouteName] ?? {}) : [],
  );
  // In links to `TripDetails`, `calledFrom` is either the trip id, or "PN" if a push notification has opened the page.
  // Only the trip id is renamed to `tripId`.
  const nameOf = (word: string) => (said[word] !== 'PN' && names.get(word)) || word;
  return Object.fromEntries(Object.entries(said).map(([word, value]) => [nameOf(word), value]));
}

const ruleOf = (route: string): DeepLinkRule => (Object.hasOwn(rules, route) ? rules[route] : {});

/** Returns true if only customers without a card may open the page. */
export const isStepToCard = (route: string): boolean => ruleOf(route) === 'toCard';

/** Returns true if customers without a card can use the page. */
export const isForApplicants = (route: string): boolean =>
  isStepToCard(route) || routesWithoutCard.includes(route);

/**
 * Returns the parameters that a deep link may pass to the route. Returns undefined if no deep link may open the route.
 */
export function paramsByLink(route: string, said: Params): Params | undefined {
  const rule = ruleOf(route);
  if (typeof rule === 'string') return undefined;
  const given = inAppNames(route, said);
  const read = Object.entries(rule).map(([name, reader]) => [
    name,
    typeof reader === 'function' && Object.hasOwn(given, name) ? reader(given[name]) : undefined,
  ]);
  return Object.fromEntries(read.filter(([, value]) => value !== undefined));
}

/**
 * Returns the parameters that a message of the backend may pass to the route, or undefined if no message may open the
 * route. Messages are push notifications, banners, inbox messages and pages of our website.
 */
export function paramsByMessage(route: string, said: Params): Params | undefined {
  const rule = ruleOf(route);
  if (rule === 'appOnly') return undefined;
  // Removes the parameter `state`, because a navigator would restore a whole navigation history from it.
  const { state, ...params } = inAppNames(route, said);
  // If the message opens a screen inside a navigator, the rules of that screen apply.
  if (typeof said.screen === 'string') {
    const inner = paramsByMessage(said.screen, { ...(said.params as object) });
    return inner && { ...params, params: inner };
  }
  const isOpen = ([name]: [string, unknown]) => typeof rule === 'string' || rule[name] !== 'appOnly';
  return Object.fromEntries(Object.entries(params).filter(isOpen));
}
