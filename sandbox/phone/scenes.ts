import { palette } from '../../ui/theme/palette';

const { blue, deepBlue, ink, white, blueTint, gold } = palette;

const size = { width: 900, height: 1200 };

const face = (x: number, scale: number) => `<g transform="translate(${x} 420) scale(${scale})">
<path d="M-210 620c0-150 90-230 210-230s210 80 210 230z" fill="${blue}"/><rect x="-50" y="250" width="100" height="180" fill="#B97A56"/>
<ellipse rx="170" ry="215" cy="90" fill="#C98B65"/><path d="M-180 70c-20-260 380-260 360 0-60-90-110-130-180-130s-120 40-180 130z" fill="${ink}"/>
<circle cx="-62" cy="85" r="14" fill="${ink}"/><circle cx="62" cy="85" r="14" fill="${ink}"/><path d="M-55 185q55 50 110 0" fill="none" stroke="${ink}" stroke-width="10" stroke-linecap="round"/></g>`;

const panCard = `<g transform="translate(216 370) scale(.6)"><rect width="780" height="490" rx="28" fill="${blueTint}" stroke="${blue}" stroke-width="6"/>
<rect x="40" y="120" width="170" height="210" fill="${white}"/><circle cx="125" cy="200" r="45" fill="#C98B65"/><path d="M55 330c0-60 30-85 70-85s70 25 70 85z" fill="${deepBlue}"/>
<g fill="${ink}" font-family="sans-serif"><text x="40" y="75" font-size="38" font-weight="700">Permanent Account Number</text>
<text x="250" y="190" font-size="34">Name</text><text x="250" y="300" font-size="56" font-weight="700">ABCPN1234K</text></g>
<circle cx="680" cy="390" r="50" fill="${gold}"/></g>`;

/** Welcome kit of a card with its QR code, as an SVG image. */
const kit = `<g transform="translate(90 300)"><rect width="720" height="600" rx="24" fill="${blue}"/><rect x="180" y="120" width="360" height="360" rx="20" fill="${white}"/>
<g transform="translate(225 165) scale(18)" fill="${ink}"><path d="M0 0h5v5h-5zM10 0h5v5h-5zM0 10h5v5h-5z"/><path d="M6 1h2v2h-2zM7 4h2v1h-2zM1 6h3v1h-3zM5 7h2v2h-2zM9 6h3v2h-3zM13 7h2v3h-2zM7 10h1v4h-1zM9 10h2v2h-2zM12 12h3v1h-3zM10 13h1v2h-1z"/></g></g>`;

/** Scenes that the simulated camera can show, with the background colour and the SVG content. */
const scenes = {
  panCard: ['#6E7C94', panCard],
  face: ['#D9E2EF', face(450, 1.25)],
  twoFaces: ['#D9E2EF', face(240, 0.85) + face(660, 0.85)],
  nobody: ['#D9E2EF', ''],
  kit: ['#6E7C94', kit],
  dark: ['#06080C', `<g opacity=".12">${face(450, 1.25)}</g>`],
} as const;

export type Scene = keyof typeof scenes;

export function drawScene(scene: Scene): { uri: string; width: number; height: number } {
  const [ground, drawing] = scenes[scene];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}"><rect width="100%" height="100%" fill="${ground}"/>${drawing}</svg>`;
  return { ...size, uri: `data:image/svg+xml,${encodeURIComponent(svg)}` };
}

const MARK = 'scene:';

/**
 * Adds the scene's name behind the JPEG data of a picture. Image viewers ignore this name, but the sandbox's simulated
 * services read it to know what the picture shows.
 */
export const markScene = (base64: string, scene: Scene): string => btoa(`${atob(base64)}${MARK}${scene}`);

/**
 * Returns the name that `markScene` has added to a simulated picture, such as "panCard". Returns undefined if the
 * picture is from a real camera.
 */
export function sceneIn(base64: string): Scene | undefined {
  const name = atob(base64).slice(-20).split(MARK)[1];
  return Object.keys(scenes).find((each): each is Scene => each === name);
}
