/*
 * Shows a dead-end page for a failed customer record, with contact support as its one button. The
 * applicant leaves it by another route: when the app returns to the foreground, the status is
 * requested again, and a status without a target screen leads to the start page. The button only
 * sets local state, which opens the contact dialog.
 */
import { useEffect, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { ContactUsModal } from '../../../ui/errorPages/ContactUsModal';

/** Tells the applicant that the bank couldn't create a customer record, and offers to contact support. */
export default function CifFailedScreen() {
  const navigation = useNavigation();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // The empty dependency list logs the page once per mount, so a return from the background adds
  // no second page event.
  useEffect(() => EventLogger.pageEvent({ pageName: 'CifCreationFailed' }), []);
  // Checks the status again, because the bank may have created the customer record while the app was in the background.
  useOnForeground(async () => {
    // A failed request becomes undefined, so the applicant stays on this page and sees no error.
    const call = await KycAPI.getVkycStatus().catch(() => undefined);
    // The focus is checked after the await, because the applicant may have moved to another page
    // during the request.
    if (call && !call.navToScreen && navigation.isFocused()) navigation.navigate('StartVideoKyc');
  });
  const { bankCode, mobileNumber } = GLOBAL_DATA;
  return (
    <>
      <ApplicationStoppedPage
        picture={<KycIllustration subject="form" mark="warning" />}
        title="Oh no!"
        paragraphs={[
          'Looks like we’ve encountered an error.\nPlease allow us 24 hours to fix this and try again, or contact us',
        ]}
      >
        <VynButton
          text="Contact Us"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={() => setIsHelpOpen(true)}
        />
      </ApplicationStoppedPage>
      <ContactUsModal
        isVisible={isHelpOpen}
        onClose={() => setIsHelpOpen(false)}
        subject={`CIF Creation Failure-${bankCode ?? ''}-${mobileNumber ?? ''}`}
      />
    </>
  );
}
