/** The few colours that the whole app is drawn in; the theme's many roles share them. */
export const palette = {
  ink: '#0F1B33',
  body: '#3D4A63',
  muted: '#64708A',
  /** Quiet text that stays readable on `line`, where `muted` doesn't. */
  slate: '#566179',
  line: '#E3E8F1',
  ground: '#F3F5FA',
  white: '#FFFFFF',
  blue: '#1F4BFF',
  deepBlue: '#0A1C54',
  green: '#0A7A4B',
  red: '#C4273A',
  amber: '#9A5B00',
  /** Rewards; only ever behind ink. */
  gold: '#F4B740',
  // Surfaces on which the colour of the same name is readable as text.
  blueTint: '#E8EDFF',
  greenTint: '#E3F6EC',
  redTint: '#FDECEE',
  amberTint: '#FFF3DC',
} as const;
