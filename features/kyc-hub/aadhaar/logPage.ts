import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';

export function logPage(page: string, fields: object = {}): void {
  analytics.event(`Page_${page}`, { ...fields });
  analytics.event('Onboarding_Status', { page, ...fields });
}

/**
 * Returns the customer number for analytics. Never send the card holder token instead, because it gives access to the
 * customer's data.
 */
export const customerNumber = () => ({ customerNumber: `${GLOBAL_DATA.customerNo[0] ?? ''}` });
