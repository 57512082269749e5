export const PlanStatus = { ACTIVATED: 'ACTIVATED', UPCOMING: 'UPCOMING' } as const;

const tags: Readonly<Record<string, string>> = {
  INITIATED: 'Not active yet',
  ACTIVATED: 'Active',
  UPCOMING: 'Upcoming',
  EXPIRED: 'Expired',
  CANCELLED: 'Cancelled',
};

/** Returns the text of a plan's tag. An unknown status is shown as a word: "ON_HOLD" → "On hold". */
export function getTagText(status: string | undefined): string {
  if (!status) return '';
  if (Object.hasOwn(tags, status)) return tags[status];
  return status.charAt(0).toUpperCase() + status.slice(1).toLowerCase().replaceAll('_', ' ');
}
