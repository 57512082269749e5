import type { PaySectionItem } from '../../../core/config/remoteDefaults';
import { type DashboardAction, dashboardActions } from '../bridge/upiEnums';

export const payItem = (redirectValue: DashboardAction, title: string): PaySectionItem => ({
  title,
  shadowColorCode: '#e7f4ff',
  redirectType: 'UPI',
  redirectValue,
});

/** Shortcuts to pending collect requests and mandates. The home page shows them only while there are any. */
export const dashboardActionsList = {
  COLLECT_REQUEST: payItem(dashboardActions.COLLECT_REQUEST, 'Requests'),
  COLLECT_MANDATE: payItem(dashboardActions.COLLECT_MANDATE, 'Autopay requests'),
};
