/** How a customer's membership plan stands. */
export const PlanStatus = { ACTIVATED: 'ACTIVATED', UPCOMING: 'UPCOMING' } as const;

const tags: Readonly<Record<string, string>> = {
  INITIATED: 'Not active yet',
  ACTIVATED: 'Active',
  UPCOMING: 'Upcoming',
  EXPIRED: 'Expired',
  CANCELLED: 'Cancelled',
};

/** What a plan's tag reads; a status from outside the table shows as a word. */
export function getTagText(status: string | undefined): string {
  if (!status) return '';
  if (Object.hasOwn(tags, status)) return tags[status];
  return status.charAt(0).toUpperCase() + status.slice(1).toLowerCase().replaceAll('_', ' ');
}
