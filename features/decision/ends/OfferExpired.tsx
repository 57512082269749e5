import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { ContinueUPI } from '../../upi/openDashboard/ContinueUPI';
import { DecisionPicture } from '../DecisionPicture';
import { EndPage } from './EndPage';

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
