/*
 * Ends the application on a fixed message with a link to the tax portal, whose address comes from
 * `settings`. The optional `calledFrom` parameter goes only into the page event and doesn't change
 * what the applicant sees.
 */
import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useParams } from '../../../core/navigation/useParams';
import { settings } from '../../../core/settings';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { OutsideLink } from './OutsideLink';

/** Asks the applicant to link Aadhaar and PAN on the government's website, because the law requires this link. */
export default function AadharPanNotLinked() {
  const camefrom = useParams('AadharPanNotLinked')?.calledFrom;
  // Logs when the page opens, and again if the origin changes. The conditional spread leaves
  // `camefrom` out of the event if the origin is unknown, instead of sending an undefined value.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'AadharPanNotLinked', ...(camefrom && { camefrom }) });
  }, [camefrom]);

  return (
    <ApplicationStoppedPage
      picture={<DecisionIllustration subject="form" mark="warning" />}
      title="Please link your Aadhaar Card to PAN"
      paragraphs={[
        'Your Aadhaar Card is not linked to your PAN. As per the RBI mandate, we will not be able to proceed with your application.',
      ]}
    >
      <OutsideLink text="Need more info? Visit" url={settings.taxPortalUrl} />
    </ApplicationStoppedPage>
  );
}
