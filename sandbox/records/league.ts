import type { ComponentType } from '../../features/campaigns/league/elements/componentTypesEnum';

/** Contest between card holders. Contains the medals and the prize of one customer. */
export interface League {
  id: string;
  name: string;
  /** Name of the image on the league's page. `banner` is the name of the image that opens this page. */
  poster: string;
  banner: string;
  status: 'ACTIVE' | 'FROZEN' | 'SETTLED';
  /** True if the backend has excluded the customer from the league. */
  isBarred: boolean;
  /** Status of the customer's prize at the end of the league. Undefined if the customer has won nothing. */
  benefit?: 'ASSIGNED' | 'CREDITED';
  /** Number of medals that the customer has earned with each action, in the order of `leagueActions`. */
  medals: readonly number[];
  /** Other participants of the league, best score first. */
  rivals: readonly { name: string; score: number }[];
}

export const league = (details: Partial<League> = {}): League => ({
  id: 'lg-1',
  name: 'Medal League',
  poster: 'league',
  banner: 'league',
  status: 'ACTIVE',
  isBarred: false,
  medals: [750, 300, 200],
  rivals: [
    { name: 'Meenakshi Sundaram', score: 2140 },
    { name: 'Joseph Kurian', score: 1985 },
    { name: 'Harpreet Gill', score: 1400 },
    { name: 'Zainab Ansari', score: 900 },
    { name: 'Tsering Dorje', score: 450 },
  ],
  ...details,
});

/** Returns a league that has just started. The customer has no medals yet, and there are no other participants. */
export const newLeague = (details: Partial<League> = {}): League =>
  league({
    id: 'lg-2',
    name: 'Six steps',
    poster: 'steps',
    banner: 'steps',
    medals: [0, 0, 0],
    rivals: [],
    ...details,
  });

export const leagueActions = [
  { title: 'Pay your bill on time', subtitle: 'Once a month' },
  { title: 'Buy at three stores', subtitle: 'Every week' },
  { title: 'Invite a friend', subtitle: 'As often as you like' },
] as const;

const scoreOf = ({ medals }: League) => medals.reduce((sum, each) => sum + each, 0);

/** Returns all participants of a league including the customer, best score first. */
export function standingsOf(of: League, customer: { customerNo: string; name: string }) {
  const rivals = of.rivals.map((rival, index) => ({ customerNo: `c-rival-${index}`, ...rival }));
  return [...rivals, { ...customer, score: scoreOf(of) }].sort((a, b) => b.score - a.score);
}

export const element = (type: ComponentType, details: object = {}) => ({ type, ...details });

interface Page {
  title?: string;
  colour?: string;
  header?: object[];
  body?: object[];
  footer?: object[];
}

export const campaignPage = ({ title, colour = '#F3F5FA', header = [], body = [], footer = [] }: Page) => ({
  title,
  backgroundColourHexCode: colour,
  header: { components: header },
  body: { components: body },
  footer: { components: footer },
});
