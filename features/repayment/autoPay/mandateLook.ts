/*
 * Maps a mandate status to the texts and colours that present it. Statuses with the same meaning
 * share one look, such as `created` and `charged`, and a status without an entry gets a neutral
 * subtitle without a label.
 */
import { palette } from '../../../ui/theme/palette';

interface MandateLook {
  /** Short label for the mandate status. Undefined if the subtitle is enough. */
  label?: string;
  subtitle: string;
  background?: string;
  color?: string;
}

/**
 * Requires all four values, so a look with a label can't lack its colours. Looks without a label
 * are written as plain objects instead.
 */
const look = (label: string, subtitle: string, background: string, color: string): MandateLook => ({
  label,
  subtitle,
  background,
  color,
});

const inProgress = look('In Progress', 'Setup request is submitted', palette.amberTint, palette.amber);
const paused = look('Paused', 'Automatic bill payment paused', '#fbd530', '#000000');
const failed = look('Failed', 'Automatic bill payment failed', palette.redTint, palette.red);

/**
 * The keys are in lower case and the lookup is exact, so "ACTIVE" would get the look for unknown
 * statuses.
 */
const looks: Readonly<Record<string, MandateLook>> = {
  '': { subtitle: 'Set up automatic bill payments' },
  active: look('Active', 'Automatic bill payment enabled', palette.greenTint, palette.green),
  inactive: look('Inactive', 'Set up automatic bill payments', '#0c161b', '#ffffff'),
  incomplete: look('Incomplete', 'Complete setup to enable automatic payments', palette.redTint, palette.red),
  inprogress: inProgress,
  created: inProgress,
  charged: inProgress,
  paused,
  pause: paused,
  failed,
  failure: failed,
  expired: look('Expired', 'Automatic bill payment', palette.redTint, palette.red),
  expiring: look('Expiring soon', 'Automatic bill payment', palette.amberTint, palette.amber),
  fetching: { subtitle: 'Fetching details' },
  unread: { subtitle: 'We couldn’t check Auto-Pay. Tap to try again.' },
};
/** Texts for a mandate status that this version of the app doesn't know. */
const unknown: MandateLook = { subtitle: 'Automatic bill payment' };

/**
 * Checks for an own key, because a plain lookup of a status such as "constructor" would return a
 * function inherited from `Object.prototype` instead of a look.
 */
export const mandateLook = (status: string): MandateLook =>
  Object.hasOwn(looks, status) ? looks[status] : unknown;
