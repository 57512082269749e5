/** Basic colours of the app. All colours of the theme come from this palette. */
export const palette = {
  ink: '#0F1B33',
  body: '#3D4A63',
  muted: '#64708A',
  /** Grey for less important text on `line`, where `muted` isn't readable. */
  slate: '#566179',
  line: '#E3E8F1',
  ground: '#F3F5FA',
  white: '#FFFFFF',
  blue: '#1F4BFF',
  deepBlue: '#0A1C54',
  green: '#0A7A4B',
  red: '#C4273A',
  amber: '#9A5B00',
  /** Background colour for rewards. Only use `ink` for text on it. */
  gold: '#F4B740',
  // Background colours. Text in the colour of the same name is readable on them.
  blueTint: '#E8EDFF',
  greenTint: '#E3F6EC',
  redTint: '#FDECEE',
  amberTint: '#FFF3DC',
} as const;
