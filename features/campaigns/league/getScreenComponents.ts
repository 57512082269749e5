import { recordsAt, textAt } from '../../../core/helpers/lookups';
import { componentTypesEnum } from './elements/componentTypesEnum';

type Element = Readonly<Record<string, unknown>>;

/** A page as the company describes it. */
interface LeagueScreen {
  title?: string;
  backgroundColor?: string;
  components: readonly Element[];
}

/** All elements of a page in one row; a line parts its header from the rest. */
export function getScreenComponents(screen: unknown): LeagueScreen {
  const [header, body, footer] = ['header', 'body', 'footer'].map(
    (part) => recordsAt(`${part}.components`, screen) ?? [],
  );
  const { SEPARATOR } = componentTypesEnum;
  const needsLine = header.length > 0 && !header.some(({ type }) => type === SEPARATOR);
  return {
    title: textAt('title', screen),
    backgroundColor: textAt('backgroundColourHexCode', screen),
    components: [...header, ...(needsLine ? [{ type: SEPARATOR }] : []), ...body, ...footer],
  };
}
