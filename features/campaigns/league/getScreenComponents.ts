/*
 * Flattens the three parts of a backend page into the order header, body, footer, and picks out
 * title and colour. Missing parts count as empty.
 */
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { componentTypesEnum } from './elements/componentTypesEnum';

type Element = Readonly<Record<string, unknown>>;

interface LeagueScreen {
  title?: string;
  backgroundColor?: string;
  components: readonly Element[];
}

/** Returns all elements of a league page as one list, with a separator between header and body. */
export function getScreenComponents(screen: unknown): LeagueScreen {
  const [header, body, footer] = ['header', 'body', 'footer'].map(
    (part) => objectsAt(`${part}.components`, screen) ?? [],
  );
  const { SEPARATOR } = componentTypesEnum;
  // A separator anywhere in the header prevents a second one. Two header elements without a
  // separator and three body elements give six components.
  const needsLine = header.length > 0 && !header.some(({ type }) => type === SEPARATOR);
  return {
    title: stringAt('title', screen),
    backgroundColor: stringAt('backgroundColourHexCode', screen),
    components: [...header, ...(needsLine ? [{ type: SEPARATOR }] : []), ...body, ...footer],
  };
}
