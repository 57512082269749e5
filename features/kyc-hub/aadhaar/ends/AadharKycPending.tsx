/*
 * Shows a waiting page with two ways on: a button that opens `StatusScreen` and a link that opens
 * the contact dialog. The page doesn't poll for the result itself, so nothing changes here until
 * the applicant presses something. Its only state is whether the dialog is open.
 */
import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { ApplicationStoppedPage } from '../../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../../shared/kyc-hub/KycIllustration';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { ContactUsModal } from '../../../../ui/errorPages/ContactUsModal';
import { logPage } from '../logPage';

/** Tells the applicant that the backend still waits for the result of the Aadhaar service. */
export default function AadharKycPending() {
  const navigation = useNavigation();
  const [isContactOpen, setIsContactOpen] = useState(false);
  // Logs on focus and not just on mount, so coming back to this page counts as another view.
  useFocusEffect(() => logPage('AadharKycPending'));
  return (
    <>
      <ApplicationStoppedPage
        picture={<KycIllustration subject="identity" mark="clock" />}
        title="We’re checking your Aadhaar"
        paragraphs={[
          'This check usually takes a few minutes. It can take up to one day.',
          'You can close the app while you wait.',
        ]}
        link={<UnderlineButton text="Contact us" onPress={() => setIsContactOpen(true)} />}
      >
        <VynButton
          text="Check status"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={() => navigation.navigate('StatusScreen')}
        />
      </ApplicationStoppedPage>
      <ContactUsModal
        isVisible={isContactOpen}
        onClose={() => setIsContactOpen(false)}
        subject={`KYC Pending-${GLOBAL_DATA.mobileNumber}`}
      />
    </>
  );
}
