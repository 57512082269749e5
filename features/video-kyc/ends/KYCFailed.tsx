import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';

/** Tells the applicant that the bank has rejected the KYC, and offers to use the app for UPI only. */
export default function KYCFailed() {
  useFocusEffect(() => analytics.event('Page_KYCFailed'));
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="identity" mark="warning" />}
      title="KYC Failed"
      paragraphs={[
        'As per our current internal policies, we are unable to proceed with your application.',
        'However, we are working on some other great products for you. So keep a lookout for updates in your Quorvel App.',
      ]}
    >
      <ContinueUPI isButton />
    </ApplicationStoppedPage>
  );
}
