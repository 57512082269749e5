import { THEME } from '../../../ui/theme/THEME';

const colours: Readonly<Record<string, { background: string; text: string }>> = {
  'Best Seller': { background: THEME.mustard_orange, text: THEME.text_black },
  'Hot Deal': { background: THEME.sub_verify, text: THEME.text_black },
};

/** Colours of tags that `colours` doesn't contain. The text is black, because white isn't readable on light blue. */
const others = { background: `${THEME.waitlist_blue}4D`, text: THEME.text_black };

/** Returns the colours for a gift card's tag, such as "Best Seller". */
export const tagColours = (tag: string | undefined) =>
  tag !== undefined && Object.hasOwn(colours, tag) ? colours[tag] : others;
