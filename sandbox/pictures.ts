import { readFileSync } from 'node:fs';
import { glyphs } from '../ui/icons/glyphs';
import { palette } from '../ui/theme/palette';
import { jackpotPicture, stampPicture } from './prizePictures';

// Simulates the images that the real backend serves, such as banners and logos.

const { blue, deepBlue, green, amber, gold, white, ink, blueTint, greenTint, amberTint } = palette;
const grounds = {
  blue: [blue, deepBlue, white],
  green: [green, '#06482D', white],
  gold: [gold, '#F7D27E', ink],
  tint: [blueTint, white, deepBlue],
} as const;

interface Banner {
  title: string;
  text: string;
  ground: keyof typeof grounds;
  glyph: keyof typeof glyphs;
}

const banners: Readonly<Record<string, Banner>> = {
  monsoon: { title: 'Monsoon fair', text: 'Twice the points until Sunday', ground: 'blue', glyph: 'redeem' },
  emi: { title: 'Pay in parts', text: 'Offers from stores', ground: 'green', glyph: 'insert-chart' },
  stores: { title: 'EMI at Top Stores', text: 'See which are near you', ground: 'green', glyph: 'store' },
  friends: { title: 'Invite a friend', text: 'Points for each of you', ground: 'gold', glyph: 'person' },
  gifts: { title: 'For a friend', text: 'Gift cards, sent at once', ground: 'gold', glyph: 'redeem' },
  wheel: { title: 'Spin and win', text: 'Three prizes every day', ground: 'gold', glyph: 'star' },
  family: { title: 'A card for them too', text: 'Add up to 3 people', ground: 'tint', glyph: 'credit-card' },
  appliances: {
    title: 'Repaired at home',
    text: 'From the fridge to the fan',
    ground: 'green',
    glyph: 'home',
  },
  visits: { title: 'Within two days', text: 'On a day that suits you', ground: 'tint', glyph: 'schedule' },
  trips: { title: 'Long weekend?', text: '10% off on hotels', ground: 'green', glyph: 'location-on' },
  terminal: { title: 'EUR or INR?', text: 'Choose EUR', ground: 'tint', glyph: 'language' },
  league: { title: 'Spring League', text: 'Medals for every purchase', ground: 'blue', glyph: 'star' },
  steps: { title: 'Six steps', text: 'A new league for you', ground: 'tint', glyph: 'check-circle' },
  prize: { title: 'Your prize', text: 'Tell us where to send it', ground: 'gold', glyph: 'redeem' },
  shield: { title: 'Insure and earn', text: 'Three things to do', ground: 'green', glyph: 'security' },
  budget: { title: 'Your month', text: 'See where your money goes', ground: 'tint', glyph: 'insert-chart' },
};

interface Poster extends Omit<Banner, 'text'> {
  /** True if the title must be at the top of the image, because the app shows its own text over the lower part. */
  isTitleAbove?: boolean;
}

/** Campaign images in portrait format. */
const posters: Readonly<Record<string, Poster>> = {
  books: { title: 'New books', ground: 'blue', glyph: 'receipt' },
  garden: { title: 'In EMIs', ground: 'green', glyph: 'insert-chart' },
  trips: { title: 'By the sea', ground: 'gold', glyph: 'location-on' },
  league: { title: 'Spring League', ground: 'blue', glyph: 'star' },
  steps: { title: 'Six steps', ground: 'tint', glyph: 'check-circle' },
  lights: { title: 'Bonanza', ground: 'green', glyph: 'redeem' },
  highlights: { title: 'Highlights', ground: 'blue', glyph: 'redeem' },
  chest: { title: 'Treasure', ground: 'gold', glyph: 'lock', isTitleAbove: true },
  morning: { title: 'Good morning', ground: 'tint', glyph: 'lock', isTitleAbove: true },
  spring: { title: 'Spring stamps', ground: 'green', glyph: 'redeem' },
  coffee: { title: 'Five coffees', ground: 'tint', glyph: 'check-circle' },
  weekend: { title: 'Weekends', ground: 'gold', glyph: 'location-on', isTitleAbove: true },
  wheel: { title: 'Spin and win', ground: 'gold', glyph: 'star' },
  shield: { title: 'Insure', ground: 'green', glyph: 'security' },
  cover: { title: '', ground: 'green', glyph: 'security' },
};

const FONT = 'node_modules/@expo-google-fonts/manrope/700Bold/Manrope_700Bold.ttf';
let fontFace = '';

/** Embeds the app's font in an SVG, because browsers don't use the web page's fonts inside images. */
function withFont(svg: string): string {
  if (!svg.includes('Manrope')) return svg;
  fontFace ||= `<style>@font-face{font-family:Manrope;font-weight:400 800;src:url(data:font/ttf;base64,${readFileSync(FONT, 'base64')})}</style>`;
  return svg.replace('>', `>${fontFace}`);
}

const drawing = (glyph: keyof typeof glyphs, colour: string) =>
  `<path d="${glyphs[glyph]}" fill="none" stroke="${colour}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`;

function drawBanner({ title, text, ground, glyph }: Banner): string {
  const [from, to, colour] = grounds[ground];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="680" height="340" viewBox="0 0 680 340">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="680" height="340" fill="url(#g)"/>
<circle cx="570" cy="210" r="150" fill="${colour}" opacity=".08"/><circle cx="570" cy="210" r="100" fill="${colour}" opacity=".1"/>
<g transform="translate(510 150) scale(5)">${drawing(glyph, colour)}</g>
<g fill="${colour}" font-family="Manrope, Roboto, Helvetica, Arial, sans-serif">
<text x="44" y="150" font-size="48" font-weight="800">${title}</text><text x="44" y="204" font-size="27">${text}</text></g></svg>`;
}

function drawPoster({ title, ground, glyph, isTitleAbove }: Poster): string {
  const [from, to, colour] = grounds[ground];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="400" viewBox="0 0 300 400">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="300" height="400" fill="url(#g)"/><circle cx="150" cy="160" r="90" fill="${colour}" opacity=".12"/>
<g transform="translate(102 112) scale(4)">${drawing(glyph, colour)}</g>
<text x="150" y="${isTitleAbove ? 58 : 330}" text-anchor="middle" fill="${colour}" font-family="Manrope, Roboto, Helvetica, Arial, sans-serif" font-size="34" font-weight="800">${title}</text></svg>`;
}

const backdrop = `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="600" viewBox="0 0 300 600">
<rect width="300" height="600" fill="${blueTint}"/><circle cx="250" cy="60" r="160" fill="${white}" opacity=".5"/><circle cx="20" cy="560" r="200" fill="${white}" opacity=".5"/></svg>`;

const iconColours = { blue, green, amber, gold } as const;

const drawLogo = (initials: string, ground: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96"><rect width="96" height="96" fill="${ground}"/><text x="48" y="62" text-anchor="middle" fill="${white}" font-family="Manrope, Roboto, Helvetica, Arial, sans-serif" font-size="40" font-weight="800">${initials}</text></svg>`;

function drawNamed(path: string): string | undefined {
  const [folder, name = ''] = path.replace(/\.svg$/, '').split('/');
  if (folder === 'banners' && Object.hasOwn(banners, name)) return drawBanner(banners[name]);
  if (folder === 'grounds') return backdrop;
  if (folder === 'posters' && Object.hasOwn(posters, name)) return drawPoster(posters[name]);
  if (folder === 'stamps') return stampPicture(name);
  if (path === 'banners/jackpot') return jackpotPicture();
  const [, glyph, colour] = name.match(/^(.+)-(blue|green|amber|gold)$/) ?? [];
  if (folder === 'logos' && /^[A-Z]{1,2}$/.test(glyph))
    return drawLogo(glyph, iconColours[colour as keyof typeof iconColours]);
  if (folder !== 'icons' || !Object.hasOwn(glyphs, glyph)) return undefined;
  const icon = drawing(glyph as keyof typeof glyphs, iconColours[colour as keyof typeof iconColours]);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">${icon}</svg>`;
}

/**
 * Returns an image by its path, such as "banners/emi", "icons/redeem-green" or "logos/SB-blue". Undefined if there is
 * no such image.
 */
export function pictureNamed(path: string): string | undefined {
  const picture = drawNamed(path);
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
<rect width="480" height="270" fill="url(#g)"/><g transform="translate(330 130) scale(6)" opacity=".35">${drawing(videos[video], colour)}</g></svg>`;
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
