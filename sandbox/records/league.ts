import type { ComponentType } from '../../features/campaigns/league/elements/componentTypesEnum';

/** A contest among card holders, as it stands for one of them. */
export interface League {
  id: string;
  name: string;
  /** Pictures of the sandbox: the tall one, and the banner that leads to it. */
  poster: string;
  banner: string;
  status: 'ACTIVE' | 'FROZEN' | 'SETTLED';
  /** The backend has taken this customer out of it. */
  isBarred: boolean;
  /** What the customer has won in it, once it is settled. */
  benefit?: 'ASSIGNED' | 'CREDITED';
  /** Medals by action, in the order of `leagueActions`. */
  medals: readonly number[];
  /** The others, the best first. */
  rivals: readonly { name: string; score: number }[];
}

export const league = (details: Partial<League> = {}): League => ({
  id: 'lg-1',
  name: 'Spring League',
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

/** One that has just begun. */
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

/** Everybody in it, the best first. */
export function standingsOf(of: League, customer: { customerNo: string; name: string }) {
  const rivals = of.rivals.map((rival, index) => ({ customerNo: `c-rival-${index}`, ...rival }));
  return [...rivals, { ...customer, score: scoreOf(of) }].sort((a, b) => b.score - a.score);
}

/** An element of a campaign's page. */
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
