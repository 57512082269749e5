import type { PaySectionItem } from '../../../core/config/remoteDefaults';
import { type DashboardAction, dashboardActions } from '../bridge/upiEnums';

export const payItem = (redirectValue: DashboardAction, title: string): PaySectionItem => ({
  title,
  shadowColorCode: '#e7f4ff',
  redirectType: 'UPI',
  redirectValue,
});

/** Shortcuts that the home page adds if collect requests or mandates wait for the customer's approval. */
export const dashboardActionsList = {
  COLLECT_REQUEST: payItem(dashboardActions.COLLECT_REQUEST, 'Requests'),
  COLLECT_MANDATE: payItem(dashboardActions.COLLECT_MANDATE, 'Autopay requests'),
};
