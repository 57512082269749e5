interface MandateLook {
  /** Absent where the subtitle says it all. */
  label?: string;
  subtitle: string;
  background?: string;
  color?: string;
}

const look = (label: string, subtitle: string, background: string, color: string): MandateLook => ({
  label,
  subtitle,
  background,
  color,
});

const inProgress = look('In Progress', 'Setup request is submitted', '#ffe4d8', '#f08f64');
const paused = look('Paused', 'Automatic bill payment paused', '#fbd530', '#000000');
const failed = look('Failed', 'Automatic bill payment failed', '#ffefef', '#f06464');

const looks: Readonly<Record<string, MandateLook>> = {
  active: look('Active', 'Automatic bill payment enabled', '#bdf0cd', '#18aa1b'),
  inactive: look('Inactive', 'Setup automatic bill payments', '#0c161b', '#ffffff'),
  incomplete: look('Incomplete', 'Complete setup to enable automatic payments', '#ffefef', '#f06464'),
  inprogress: inProgress,
  created: inProgress,
  charged: inProgress,
  paused,
  pause: paused,
  failed,
  failure: failed,
  expired: look('Expired', 'Automatic bill payment', '#FFCECE', '#F06464'),
  expiring: look('Expiring soon', 'Automatic bill payment', '#FFDBCB', '#F08F64'),
  fetching: { subtitle: 'Fetching details' },
  unread: { subtitle: 'We couldn’t check it. Press to try again.' },
};
const none: MandateLook = { subtitle: 'Setup automatic bill payments' };

/** How the state of a mandate is shown beside the way to it. */
export const mandateLook = (status: string): MandateLook =>
  Object.hasOwn(looks, status) ? looks[status] : none;
