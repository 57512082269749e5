/*
 * Reports a page view to two logging services under the name with the prefix `Page_`, and sends
 * the plain name as the onboarding status.
 */
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { analytics } from '../../../platform/analytics';

export function logVisitPage(page: string): void {
  analytics.event(`Page_${page}`);
  postHogCapture.screen({ pageName: `Page_${page}` });
  analytics.event('Onboarding_Status', { page });
}
