import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { glyphs } from '../ui/icons/glyphs';
import { palette } from '../ui/theme/palette';

const { blue, green, red, gold, muted, white, ink, deepBlue } = palette;
const grounds = { blue, green, red, gold, grey: muted } as const;

/**
 * Splits the name of an image into a drawing and a colour from `colours`: "open-book-blue" → `{ drawing: 'open-book',
 * colour: colours.blue }`. Undefined if the name doesn't end in one of these colours.
 */
export function drawingAndColour<Colour>(name: string, colours: Readonly<Record<string, Colour>>) {
  const dash = name.lastIndexOf('-');
  const colour = name.slice(dash + 1);
  return Object.hasOwn(colours, colour)
    ? { drawing: name.slice(0, dash), colour: colours[colour] }
    : undefined;
}

export const isGlyph = (name: string): name is keyof typeof glyphs => Object.hasOwn(glyphs, name);

/** Returns the SVG element of an icon from the app, 24 units wide and high. */
export const outline = (name: keyof typeof glyphs, colour: string, width = 1.7) =>
  `<path d="${glyphs[name]}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** SVG path of a stamp's edge: twenty small arcs around a circle. */
const edge = Array.from({ length: 20 }, (_, tooth) => {
  const at = (turn: number) => {
    const angle = (turn / 20) * 2 * Math.PI;
    return `${(100 + 84 * Math.cos(angle)).toFixed(1)} ${(100 + 84 * Math.sin(angle)).toFixed(1)}`;
  };
  return `${tooth === 0 ? `M${at(0)}` : ''}A14 14 0 0 1 ${at(tooth + 1)}`;
}).join('');

/** Returns the image of a stamp. `name` contains the symbol and the colour, such as "star-gold". */
export function stampPicture(name: string): string | undefined {
  const stamp = drawingAndColour(name, grounds);
  if (!stamp || !isGlyph(stamp.drawing)) return undefined;
  const colour = stamp.colour === gold ? ink : white;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
<path d="${edge}Z" fill="${stamp.colour}"/>
<circle cx="100" cy="100" r="68" fill="none" stroke="${colour}" stroke-width="3" stroke-dasharray="3 7" stroke-linecap="round" opacity=".7"/>
<g transform="translate(58 58) scale(3.5)">${outline(stamp.drawing, colour)}</g></svg>`;
}

/** Returns the banner on which customers tap to open the slot machine. */
export function jackpotPicture(): string {
  const reels = (['star', 'redeem', 'star'] as const)
    .map(
      (glyph, reel) =>
        `<g transform="translate(${106 + reel * 144} 236)"><rect width="132" height="156" rx="18" fill="${white}"/><g transform="translate(24 36) scale(3.5)">${outline(glyph, reel === 1 ? blue : ink, 2)}</g></g>`,
    )
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="632" height="586" viewBox="0 0 632 586">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${blue}"/><stop offset="1" stop-color="${deepBlue}"/></linearGradient></defs>
<rect width="632" height="586" fill="url(#g)"/><circle cx="316" cy="300" r="270" fill="${white}" opacity=".06"/>
<g font-family="Manrope, Roboto, Helvetica, Arial, sans-serif" text-anchor="middle" fill="${white}">
<text x="316" y="116" font-size="68" font-weight="800">Jackpot</text><text x="316" y="166" font-size="30">Three pictures, one prize</text>
<text x="316" y="520" font-size="32" font-weight="700">Play now</text></g>
<rect x="78" y="208" width="476" height="212" rx="34" fill="${gold}"/>${reels}</svg>`;
}

/** Returns an image of the slot machine from the app's own files. */
export function slotPicture(file: string): Buffer | undefined {
  if (!/^\w+\.png$/.test(file)) return undefined;
  try {
    return readFileSync(join('Assets/Jackpot/SpinToWin', file));
  } catch {
    return undefined;
  }
}
