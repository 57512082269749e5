import type { PaySectionItem } from '../../../core/config/remoteDefaults';
import { type DashboardAction, dashboardActions } from '../bridge/upiEnums';

export const payItem = (redirectValue: DashboardAction, title: string): PaySectionItem => ({
  title,
  shadowColorCode: '#e7f4ff',
  redirectType: 'UPI',
  redirectValue,
});

/** The shortcuts to what others ask for, while they ask. */
export const dashboardActionsList = {
  COLLECT_REQUEST: payItem(dashboardActions.COLLECT_REQUEST, 'Requests'),
  COLLECT_MANDATE: payItem(dashboardActions.COLLECT_MANDATE, 'Autopay requests'),
};
