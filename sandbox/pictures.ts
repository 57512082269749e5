import { readFileSync } from 'node:fs';
import type { glyphs } from '../ui/icons/glyphs';
import { palette } from '../ui/theme/palette';
import { drawingAndColour, isGlyph, jackpotPicture, outline, stampPicture } from './prizePictures';

// Simulates the images that the real backend serves, such as banners and logos.

const { blue, deepBlue, green, amber, gold, white, ink, blueTint, greenTint, amberTint } = palette;
const grounds = {
  blue: [blue, deepBlue, white],
  green: [green, '#06482D', white],
  gold: [gold, '#F7D27E', ink],
  tint: [blueTint, white, deepBlue],
} as const;

/**
 * Campaign images by name. `picture` is the name of a drawing and a background colour. Images in portrait format don't
 * show the second line of text.
 */
const banners: Readonly<Record<string, readonly [picture: string, title: string, text?: string]>> = {
  fair: ['ferris-wheel-blue', 'Points fair', 'Points for every purchase'],
  emi: ['spiral-calendar-green', 'Pay in parts', 'Offers from stores'],
  stores: ['department-store-green', 'EMI at Top Stores', 'See which are near you'],
  friends: ['people-hugging-gold', 'Invite a friend', 'Points for each of you'],
  gifts: ['wrapped-gift-gold', 'For a friend', 'Gift cards, sent at once'],
  wheel: ['slot-machine-gold', 'Spin and win', 'Three prizes every day'],
  family: ['credit-card-tint', 'A card for them too', 'Add up to 3 people'],
  appliances: ['hammer-and-wrench-green', 'Repaired at home', 'From the fridge to the fan'],
  visits: ['house-with-garden-tint', 'Within two days', 'On a day that suits you'],
  trips: ['beach-with-umbrella-green', 'Long weekend?', '₹ 1,500 off by the sea'],
  terminal: ['euro-banknote-tint', 'EUR or INR?', 'Choose EUR'],
  league: ['sports-medal-blue', 'Medal League', 'Medals for every purchase'],
  steps: ['footprints-tint', 'Six steps', 'A new league for you'],
  prize: ['trophy-gold', 'Your prize', 'Tell us where to send it'],
  shield: ['shield-green', 'Insure and earn', 'Three things to do'],
  budget: ['bar-chart-tint', 'Your month', 'See where your money goes'],
  books: ['books-blue', '10% off books'],
  films: ['popcorn-gold', 'Two films for one'],
  lights: ['christmas-tree-green', 'Bonanza'],
  highlights: ['glowing-star-blue', 'Highlights'],
  chest: ['gem-stone-gold', 'Treasure'],
  morning: ['sunrise-tint', 'Good morning'],
  flowers: ['bouquet-green', 'Flower Stamps'],
  coffee: ['hot-beverage-tint', 'Five coffees'],
  weekend: ['camping-gold', 'Weekends'],
};

const FONT = 'node_modules/@expo-google-fonts/manrope/700Bold/Manrope_700Bold.ttf';
let fontFace = '';

/** Embeds the app's font in an SVG, because browsers don't use the web page's fonts inside images. */
function withFont(svg: string): string {
  if (!svg.includes('Manrope')) return svg;
  fontFace ||= `<style>@font-face{font-family:Manrope;font-weight:400 800;src:url(data:font/ttf;base64,${readFileSync(FONT, 'base64')})}</style>`;
  return svg.replace('>', `>${fontFace}`);
}

const DRAWINGS = 'node_modules/@iconify-json/fluent-emoji-flat/icons.json';
type Drawings = Readonly<Record<string, { body: string }>>;
let drawings: Drawings | undefined;

/**
 * Returns the content of a drawing's SVG, which is 32 units wide and high. Undefined if there is no such drawing. Reads
 * the file instead of importing it, because the sandbox build contains this module and would grow by 9 MB.
 */
function drawingNamed(name: string): string | undefined {
  drawings ??= JSON.parse(readFileSync(DRAWINGS, 'utf8')).icons as Drawings;
  return Object.hasOwn(drawings, name) ? drawings[name].body : undefined;
}

/**
 * Draws the image of a campaign or an offer. `name` is a key of `banners`, or a drawing with a background colour, such as
 * "books-blue". In the second case, the image has no text.
 */
function drawBanner(name: string, isPortrait: boolean): string | undefined {
  const [picture, title, text = ''] = Object.hasOwn(banners, name) ? banners[name] : [name];
  const parts = drawingAndColour(picture, grounds);
  const drawing = parts && drawingNamed(parts.drawing);
  if (!drawing) return undefined;
  const [from, to, colour] = parts.colour;

  /** Returns the image. The middle of the drawing is at `x` and `y`. */
  const draw = (width: number, height: number, x: number, y: number, size: number, texts = '') =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#g)"/><circle cx="${x}" cy="${y}" r="${size * 0.64}" fill="${colour}" opacity=".12"/>
<svg x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" viewBox="0 0 32 32">${drawing}</svg>${texts}</svg>`;
  const write = (x: number, y: number, size: number, words: string) =>
    `<text x="${x}" y="${y}" fill="${colour}" font-family="Manrope, Roboto, Helvetica, Arial, sans-serif" font-size="${size}" font-weight="800"${isPortrait ? ' text-anchor="middle"' : ''}>${words}</text>`;

  // The app crops images without text to many formats, so the drawing is small and in the middle.
  if (!title) return draw(680, 280, 340, 140, 120);
  // In portrait format, the title is at the top, because the app shows its own text over the lower part.
  if (isPortrait)
    return draw(300, 400, 150, 166, 140, write(150, 58, Math.min(32, 380 / title.length), title));
  const texts = write(44, 162, Math.min(48, 850 / title.length), title) + write(44, 212, 27, text);
  return draw(680, 340, 570, 170, 150, texts);
}

const backdrop = `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="600" viewBox="0 0 300 600">
<rect width="300" height="600" fill="${blueTint}"/><circle cx="250" cy="60" r="160" fill="${white}" opacity=".5"/><circle cx="20" cy="560" r="200" fill="${white}" opacity=".5"/></svg>`;

function drawThing(name: string): string | undefined {
  const drawing = drawingNamed(name);
  return (
    drawing &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">${drawing}</svg>`
  );
}

const iconColours = { blue, green, amber, gold } as const;

/** Draws a merchant's logo: a drawing or up to two letters on a coloured background. */
function drawLogo(name: string): string | undefined {
  const parts = drawingAndColour(name, iconColours);
  if (!parts) return undefined;
  const drawing = drawingNamed(parts.drawing);
  if (!drawing && !/^[A-Z]{1,2}$/.test(parts.drawing)) return undefined;
  const content = drawing
    ? `<svg x="16" y="16" width="64" height="64" viewBox="0 0 32 32">${drawing}</svg>`
    : `<text x="48" y="62" text-anchor="middle" fill="${white}" font-family="Roboto, Helvetica, Arial, sans-serif" font-size="40" font-weight="800">${parts.drawing}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96"><rect width="96" height="96" fill="${parts.colour}"/>${content}</svg>`;
}

function drawIcon(name: string): string | undefined {
  const icon = drawingAndColour(name, iconColours);
  if (!icon || !isGlyph(icon.drawing)) return undefined;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">${outline(icon.drawing, icon.colour)}</svg>`;
}

/** Functions that draw the images of a folder by the image's name. */
const folders: Readonly<Record<string, (name: string) => string | undefined>> = {
  banners: (name) => (name === 'jackpot' ? jackpotPicture() : drawBanner(name, false)),
  posters: (name) => drawBanner(name, true),
  grounds: () => backdrop,
  stamps: stampPicture,
  things: drawThing,
  logos: drawLogo,
  icons: drawIcon,
};

/**
 * Returns an image by its path, such as "banners/emi", "banners/books-blue", "things/teapot", "icons/redeem-green",
 * "logos/open-book-blue" or "logos/SB-blue". Undefined if there is no such image.
 */
export function pictureNamed(path: string): string | undefined {
  const [folder, name = ''] = path.replace(/\.svg$/, '').split('/');
  const picture = Object.hasOwn(folders, folder) ? folders[folder](name) : undefined;
  return picture && withFont(picture);
}

/** Symbol on the preview image of each help video. One help video has no preview image, to test this case. */
const videos: Readonly<Record<string, keyof typeof glyphs>> = {
  'pay-bill-01': 'receipt',
  'autopay-002': 'schedule',
  'controls-03': 'tune',
  'quorvel-abc': 'credit-card',
};

export function thumbnailOf(video: string): string | undefined {
  if (!Object.hasOwn(videos, video)) return undefined;
  const [from, to, colour] = grounds.blue;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="270" viewBox="0 0 480 270">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="480" height="270" fill="url(#g)"/><g transform="translate(330 130) scale(6)" opacity=".35">${outline(videos[video], colour)}</g></svg>`;
}

/** Draws a logo that only contains the partner's name. */
export const partnerMark = (name: string) =>
  withFont(`<svg xmlns="http://www.w3.org/2000/svg" width="180" height="48" viewBox="0 0 180 48">
<text x="90" y="33" text-anchor="middle" fill="${green}" font-family="Manrope, Roboto, Helvetica, Arial, sans-serif" font-size="28" font-weight="800">${name}</text></svg>`);

/** Light background colours for icons, by the colour of the icon. */
export const tints = { blue: blueTint, green: greenTint, amber: amberTint } as const;

/**
 * Returns the URL of an image. `host` is the host name that the phone uses for the backend, because phones can't reach
 * "localhost".
 */
export const pictureAddress = (host: string | null | undefined, path: string) =>
  `http://${host ?? 'localhost:8081'}/sandbox/pictures/${path}.svg`;
