/** Basic colours of the app, from which all other colours of the theme are taken. */
export const palette = {
  ink: '#0F1B33',
  body: '#3D4A63',
  muted: '#64708A',
  /** Grey for less important text on a background in the colour `line`, where `muted` isn't readable. */
  slate: '#566179',
  line: '#E3E8F1',
  ground: '#F3F5FA',
  white: '#FFFFFF',
  blue: '#1F4BFF',
  deepBlue: '#0A1C54',
  green: '#0A7A4B',
  red: '#C4273A',
  amber: '#9A5B00',
  /** Background colour for rewards. Text on this colour must have the colour `ink`. */
  gold: '#F4B740',
  // Light background colours. For text on `blueTint`, use the colour `blue`. For text on `greenTint`, use `green`, and
  // so on.
  blueTint: '#E8EDFF',
  greenTint: '#E3F6EC',
  redTint: '#FDECEE',
  amberTint: '#FFF3DC',
} as const;
