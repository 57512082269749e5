/*
 * Shows a success page that needs no input and moves on to `StatusScreen` by itself. The
 * availability of video KYC selects one of two sets of texts, which are spread into
 * `ApplicationStoppedPage` as its `title` and `paragraphs`.
 */
import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { ApplicationStoppedPage } from '../../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../../shared/kyc-hub/KycIllustration';
import { getKycMethodAvailability } from '../../../../shared/kyc-hub/kycMethods';
import { logPage } from '../logPage';

const withCall = {
  title: 'Aadhaar Authentication\nis completed',
  paragraphs: [
    'You are just a few steps away from activating your Quorvel.',
    'Please do not close or leave this screen to proceed for your video KYC',
  ],
};
const complete = {
  title: 'Aadhaar KYC Complete!',
  paragraphs: ['Congratulations, your Aadhaar KYC is completed! Your Aadhaar Card has been verified.'],
};

/** Tells the applicant that the Aadhaar verification was successful, and opens the next step after 3 seconds. */
export default function AadharEkycOtpComplete() {
  const navigation = useNavigation();
  // Read once, on the first render, so the text can't change while the applicant is reading it.
  // Only exactly `true` selects `withCall`; any other result shows `complete`.
  const [isVkyc] = useState(() => getKycMethodAvailability('VIDEO_KYC') === true);

  useFocusEffect(() => logPage('AadharEkycOtpComplete'));
  // Tied to focus, so the page doesn't navigate while another page covers it.
  useFocusedTimeout(3000, () => navigation.navigate('StatusScreen'));

  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="identity" mark="check" />}
      {...(isVkyc ? withCall : complete)}
    />
  );
}
