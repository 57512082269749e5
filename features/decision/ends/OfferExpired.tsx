import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { DecisionPicture } from '../../../shared/decision/DecisionPicture';
import { EndPage } from '../../../shared/decision/EndPage';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';

/** The applicant has waited too long. */
export default function OfferExpired() {
  useFocusEffect(() => analytics.event('Page_OfferExpired'));
  return (
    <EndPage
      picture={<DecisionPicture subject="card" mark="clock" />}
      title="Offer Expired"
      paragraphs={remoteConfigValues.reservedScreen.expiredText}
    >
      <ContinueUPI isButton />
    </EndPage>
  );
}
