import { palette } from '../ui/theme/palette';
import { countries } from './records/countries';

// Simulates the images of flags and places that the real backend serves.

const { white, ink, blue, deepBlue, green, gold, amber, red, blueTint, amberTint } = palette;

/**
 * Colours of the stripes of some flags, from top to bottom. If the text begins with "|", the stripes go from left to
 * right. A last colour that begins with "o" is a disc in the middle, and one that begins with "c" is an upper left corner
 * with stars.
 */
const flags: Readonly<Record<string, string>> = {
  IN: '#FF9933 #FFFFFF #138808',
  TH: '#A51931 #F4F5F8 #2D2A4A #2D2A4A #F4F5F8 #A51931',
  JP: '#FFFFFF o#BC002D',
  BD: '#006A4E o#F42A41',
  FR: '| #0055A4 #FFFFFF #EF4135',
  IT: '| #009246 #FFFFFF #CE2B37',
  IE: '| #169B62 #FFFFFF #FF883E',
  DE: '#000000 #DD0000 #FFCE00',
  NL: '#AE1C28 #FFFFFF #21468B',
  ID: '#FF0000 #FFFFFF',
  SG: '#EF3340 #FFFFFF',
  VN: '#DA251D o#FFFF00',
  CH: '#DA291C o#FFFFFF',
  AT: '#ED2939 #FFFFFF #ED2939',
  US: `${'#B22234 #FFFFFF '.repeat(6)}#B22234 c#3C3B6E`,
};
const colours = [red, white, green, blue, gold, deepBlue, amber, ink];

function anyFlag(code: string): string {
  const [first, second] = [code.charCodeAt(0), code.charCodeAt(1)];
  const picked = [first, second, first + second].map((number) => colours[number % colours.length]);
  return `${second % 2 ? '| ' : ''}${picked.join(' ')}`;
}

/** Returns the flag for a country code in lower case, such as "in". Undefined if there is no such country. */
export function flagOf(code: string): string | undefined {
  const country = countries.find((each) => each.code.toLowerCase() === code);
  if (!country) return undefined;
  const parts = (flags[country.code] ?? anyFlag(country.code)).split(' ');
  const isUpright = parts[0] === '|';
  const colourOf = (shape: string) => parts.find((part) => part.startsWith(shape))?.slice(1);
  const [disc, corner] = [colourOf('o'), colourOf('c')];
  const stripes = parts.filter((part) => part.startsWith('#'));
  const size = (isUpright ? 640 : 480) / stripes.length;
  const drawn = stripes.map((fill, place) =>
    isUpright
      ? `<rect x="${place * size}" width="${size}" height="480" fill="${fill}"/>`
      : `<rect y="${place * size}" width="640" height="${size}" fill="${fill}"/>`,
  );
  const sun = disc ? `<circle cx="320" cy="240" r="130" fill="${disc}"/>` : '';
  const stars = corner
    ? `<rect width="256" height="258" fill="${corner}"/><path d="M28 35H240M28 82H240M28 129H240M28 176H240M28 223H240" stroke="#FFFFFF" stroke-width="20" stroke-linecap="round" stroke-dasharray="0 40"/>`
    : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 480">${drawn.join('')}${sun}${stars}</svg>`;
}

const skies = [
  [gold, '#F28C5B', deepBlue],
  [blueTint, '#8FB4FF', green],
  [amberTint, '#F7B267', '#7A3E9D'],
  ['#BFE3FF', '#5B8DEF', '#0B5D7A'],
] as const;

/** Returns the image of a country. `id` is the country's id. Undefined for Bhutan, to test a missing image. */
export function placeOf(id: number): string | undefined {
  const country = countries.find((each) => each.id === id);
  if (!country || country.code === 'BT') return undefined;
  const [high, low, land] = skies[id % skies.length];
  const peak = 180 + (id % 7) * 25;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="560" viewBox="0 0 640 560">
<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient></defs>
<rect width="640" height="560" fill="url(#s)"/><circle cx="${120 + (id % 5) * 90}" cy="150" r="52" fill="${white}" opacity=".85"/>
<path d="M0 420 L150 ${peak} L290 400 L430 ${peak - 40} L640 430V560H0Z" fill="${land}" opacity=".55"/>
<path d="M0 470 C140 400 260 500 400 450 S600 420 640 460V560H0Z" fill="${land}"/></svg>`;
}
