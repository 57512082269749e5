import { THEME } from '../../../ui/theme/THEME';

const colours: Readonly<Record<string, { background: string; text: string }>> = {
  'Best Seller': { background: THEME.mustard_orange, text: THEME.text_black },
  'Hot Deal': { background: THEME.sub_verify, text: THEME.text_black },
};

/** On a third of the blue, white could not be read. */
const others = { background: `${THEME.waitlist_blue}4D`, text: THEME.text_black };

/** How a gift card's tag is painted, by its exact text. */
export const tagColours = (tag: string | undefined) =>
  tag !== undefined && Object.hasOwn(colours, tag) ? colours[tag] : others;
