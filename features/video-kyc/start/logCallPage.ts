/*
 * Reports one page view to both analytics, as Onboarding_Status, and EventLogger.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { analytics } from '../../../platform/analytics';

export function logCallPage(pageName: string): void {
  analytics.event('Onboarding_Status', { page: pageName });
  EventLogger.pageEvent({ pageName });
}
