import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { analytics } from '../../../platform/analytics';
import { LockPage } from './LockPage';

/** Tells an applicant that the app is locked, because the bank has refused to create their card. */
export default function PosidexAppLock() {
  useFocusEffect(() => void analytics.event('Page_PosidexAppLock'));
  return (
    <LockPage
      title="Access Locked"
      paragraphs={['Your app has been temporarily locked due to risk considerations.']}
    />
  );
}
