/*
 * Tells the applicant that the service isn't available in their city and ends the flow there, with
 * a link to the website as the only control added to the shared page. On focus it reports the
 * visit to both analytics and attribution, then sends the onboarding status.
 */
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { settings } from '../../../core/settings';
import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { OutsideLink } from './OutsideLink';

/**
 * Shared by both services, so that the visit has the same name in each.
 */
const pageName = 'Page_LocationUnserviceable';

export default function LocationUnserviceable() {
  useFocusEffect(() => {
    analytics.event(pageName);
    attribution.event(pageName);
    analytics.event('Onboarding_Status', { page: 'LocationUnserviceable' });
  });
  return (
    <ApplicationStoppedPage
      picture={
        <Floating>
          <DecisionIllustration subject="place" mark="clock" />
        </Floating>
      }
      title="Sorry! We are currently unavailable in your location."
      paragraphs={[
        'Thank you for your interest in Quorvel. Our services are currently unavailable in your city. We are adding new cities every month and will notify you as soon as we’re ready for you.',
      ]}
    >
      <OutsideLink text="More details on" url={settings.webUrl} />
    </ApplicationStoppedPage>
  );
}
