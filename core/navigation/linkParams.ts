import type { LinkReader, LinkRule } from './Routes';

/** Links hold texts; only those of the attribution service know other values. */
export const text: LinkReader<string> = (given) => (typeof given === 'string' ? given : undefined);

/** For what becomes a piece of an address: it can't lead to another one. */
export const id: LinkReader<string> = (given) =>
  typeof given === 'string' && /^[\w-]+$/.test(given) ? given : undefined;

export const flag: LinkReader<boolean> = (given) => given === true || given === 'true' || undefined;

export const number: LinkReader<number> = (given) =>
  typeof given === 'string' && /^\d+(\.\d+)?$/.test(given) ? Number(given) : undefined;

let rules: Readonly<Record<string, LinkRule>> = {};

/** The route table tells what a link may hand each route. */
export function setLinkRules(table: Readonly<Record<string, LinkRule>>): void {
  rules = table;
}

/** Of all that a link says, what it may hand the route; undefined where no link may open that. */
export function paramsByLink(
  route: string,
  said: Readonly<Record<string, unknown>>,
): Record<string, unknown> | undefined {
  const rule = Object.hasOwn(rules, route) ? rules[route] : {};
  if (rule === 'never') return undefined;
  const read = Object.entries(rule).map(([name, reader]) => [
    name,
    Object.hasOwn(said, name) ? reader?.(said[name]) : undefined,
  ]);
  return Object.fromEntries(read.filter(([, value]) => value !== undefined));
}
