/*
 * Gives the label and the colour for an EMI's status. Every status except "ACTIVE" gets the closed
 * colour.
 */
import { THEME } from '../../ui/theme/THEME';

export const EMI_STATUS_LABELS: Readonly<Record<string, string>> = {
  ACTIVE: 'Ongoing',
  FORECLOSED: 'Foreclosed',
  COMPLETED: 'Completed',
};

export const isOngoing = (status: string): boolean => status === 'ACTIVE';

export const statusColour = (status: string): string =>
  isOngoing(status) ? THEME.emi_ongoing : THEME.emi_closed;
