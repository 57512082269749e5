/*
 * Shows a dead end in the KYC flow: there is no button to continue, only a help link that opens
 * the contact dialog. Opening the page reports it to two loggers.
 */
import { useEffect, useState } from 'react';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { ApplicationStoppedPage } from '../../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../../shared/kyc-hub/KycIllustration';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { ContactUsModal } from '../../../../ui/errorPages/ContactUsModal';

/**
 * Both loggers get the same name from here, so their records of this page can be matched.
 */
const page = 'KycPending';

/** Tells the applicant that none of the bank's KYC methods is available for them yet. */
export default function KycPending() {
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // The empty dependency list makes this run once per mount. Opening or closing the help dialog
  // renders the page again but reports nothing more.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: page });
    analytics.event('Onboarding_Status', { page });
  }, []);
  return (
    <>
      <ApplicationStoppedPage
        picture={<KycIllustration subject="form" mark="clock" />}
        title="KYC Pending"
        paragraphs={[
          'We’re adding new KYC methods to help you complete the process & activate your card.',
          'We’ll update you soon',
        ]}
        link={<UnderlineButton text="Need Help?" onPress={() => setIsHelpOpen(true)} />}
      />
      <ContactUsModal
        isVisible={isHelpOpen}
        onClose={() => setIsHelpOpen(false)}
        subject={`KYC Pending-${GLOBAL_DATA.mobileNumber}`}
      />
    </>
  );
}
