/** Labels for the unit of a tenure, such as "m" for months. */
export const TENURE_UNIT_LABELS: Readonly<Record<string, string>> = {
  M: 'm',
  D: 'Day(s)',
  Y: 'Year(s)',
};
