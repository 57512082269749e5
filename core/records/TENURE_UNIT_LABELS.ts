/**
 * Maps a tenure unit code to its label; unlisted codes give undefined.
 */
export const TENURE_UNIT_LABELS: Readonly<Record<string, string>> = {
  M: 'm',
  D: 'Day(s)',
  Y: 'Year(s)',
};
