/*
 * Shows that a reserved card offer has expired and leads on to UPI. The paragraphs are read from
 * the remote configuration at each render, so the text can change without a change here; with an
 * empty list, the title still shows.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';

export default function OfferExpired() {
  useFocusEffect(() => analytics.event('Page_OfferExpired'));
  return (
    <ApplicationStoppedPage
      picture={<DecisionIllustration subject="card" mark="clock" />}
      title="Offer Expired"
      paragraphs={remoteConfigValues.reservedScreen.expiredText}
    >
      <ContinueUPI isButton />
    </ApplicationStoppedPage>
  );
}
