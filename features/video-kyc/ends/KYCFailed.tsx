import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { EndPage } from '../../../shared/decision/EndPage';
import { KycPicture } from '../../../shared/kyc-hub/KycPicture';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';

/** The bank has rejected the applicant; the app can still be used for UPI. */
export default function KYCFailed() {
  useFocusEffect(() => analytics.event('Page_KYCFailed'));
  return (
    <EndPage
      picture={<KycPicture subject="identity" mark="warning" />}
      title="KYC Failed"
      paragraphs={[
        'As per our current internal policies, we are unable to proceed with your application.',
        'However, we are working on some other great products for you. So keep a lookout for updates in your Quorvel App.',
      ]}
    >
      <ContinueUPI isButton />
    </EndPage>
  );
}
