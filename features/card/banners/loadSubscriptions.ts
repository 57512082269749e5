import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { subscriptions } from '../../../shared/subscriptions/mandates/subscriptions';

export const logBannerPress = (status: string) =>
  EventLogger.actionEvent({ action: 'onSubscriptionBannerPress', pageName: 'MyQuorvel', status });

/**
 * Loads the subscriptions. Also logs a press on the banner with the status "retry", even if the customer hasn't pressed
 * the banner.
 */
export async function loadSubscriptions(): Promise<void> {
  logBannerPress('retry');
  try {
    await subscriptions.fetch();
  } catch (error) {
    if (!isSessionExpired(error)) sendErrorToFirebase(`Error in fetchData in SubscriptionBanner, ${error}`);
  }
}
