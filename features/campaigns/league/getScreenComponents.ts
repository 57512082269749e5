import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { componentTypesEnum } from './elements/componentTypesEnum';

type Element = Readonly<Record<string, unknown>>;

/** A page as the backend describes it. */
interface LeagueScreen {
  title?: string;
  backgroundColor?: string;
  components: readonly Element[];
}

/** All elements of a page in one row; a line parts its header from the rest. */
export function getScreenComponents(screen: unknown): LeagueScreen {
  const [header, body, footer] = ['header', 'body', 'footer'].map(
    (part) => objectsAt(`${part}.components`, screen) ?? [],
  );
  const { SEPARATOR } = componentTypesEnum;
  const needsLine = header.length > 0 && !header.some(({ type }) => type === SEPARATOR);
  return {
    title: stringAt('title', screen),
    backgroundColor: stringAt('backgroundColourHexCode', screen),
    components: [...header, ...(needsLine ? [{ type: SEPARATOR }] : []), ...body, ...footer],
  };
}
