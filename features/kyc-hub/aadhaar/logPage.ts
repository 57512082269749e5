import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';

export function logPage(page: string, fields: object = {}): void {
  analytics.event(`Page_${page}`, { ...fields });
  analytics.event('Onboarding_Status', { page, ...fields });
}

/** Who it is, for the analytics: the token of the card holder would open more than it tells. */
export const customerNumber = () => ({ customerNumber: `${GLOBAL_DATA.customerNo[0] ?? ''}` });
