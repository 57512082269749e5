import type { DeepLinkRule, LinkReader, RouteName, Routes } from './Routes';

/** Links hold texts; only those of the attribution service know other values. */
export const text: LinkReader<string> = (given) => (typeof given === 'string' ? given : undefined);

/** For what becomes a piece of an address: it can't lead to another one. */
export const id: LinkReader<string> = (given) =>
  typeof given === 'string' && /^[\w-]+$/.test(given) ? given : undefined;

export const flag: LinkReader<boolean> = (given) => given === true || given === 'true' || undefined;

let rules: Readonly<Record<string, DeepLinkRule>> = {};
let routesWithoutCard: readonly string[] = [];

/** The route table tells what a link may hand each route, and which ones aren't for card holders alone. */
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

/** Links and messages keep the words that they have always had. By route, what the app calls these. */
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
  // "PN" tells any page that a message has opened it. It is no trip's id.
  const nameOf = (word: string) => (said[word] !== 'PN' && names.get(word)) || word;
  return Object.fromEntries(Object.entries(said).map(([word, value]) => [nameOf(word), value]));
}

const ruleOf = (route: string): DeepLinkRule => (Object.hasOwn(rules, route) ? rules[route] : {});

/** Whether the page is only for whoever has no card yet. */
export const isStepToCard = (route: string): boolean => ruleOf(route) === 'toCard';

/** Whether somebody without a card has use for the page. */
export const isForApplicants = (route: string): boolean =>
  isStepToCard(route) || routesWithoutCard.includes(route);

/** Of all that a link says, what it may hand the route; undefined where no link may open that. */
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

/** The same for what the backend's own messages say: a push, a banner, a card of the inbox, a web page of ours. */
export function paramsByMessage(route: string, said: Params): Params | undefined {
  const rule = ruleOf(route);
  if (rule === 'appOnly') return undefined;
  // A navigator takes whole histories by "state", and the name and parameters of another of its screens.
  const { state, ...params } = inAppNames(route, said);
  if (typeof said.screen === 'string') {
    const inner = paramsByMessage(said.screen, { ...(said.params as object) });
    return inner && { ...params, params: inner };
  }
  const isOpen = ([name]: [string, unknown]) => typeof rule === 'string' || rule[name] !== 'appOnly';
  return Object.fromEntries(Object.entries(params).filter(isOpen));
}
