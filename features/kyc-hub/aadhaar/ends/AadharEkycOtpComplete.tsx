import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useGoOnAfter } from '../../../../core/navigation/useGoOnAfter';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { EndPage } from '../../../../shared/decision/EndPage';
import { KycPicture } from '../../../../shared/kyc-hub/KycPicture';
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
  title: 'Aadhar KYC Complete!',
  paragraphs: ['Congratulations, your aadhar KYC is completed! Your Aadhar Card has been verified.'],
};

/** The Aadhaar is verified; the router goes on by itself. */
export default function AadharEkycOtpComplete() {
  const navigation = useNavigation();
  const [isVkyc] = useState(() => getKycMethodAvailability('VIDEO_KYC') === true);

  useFocusEffect(() => logPage('AadharEkycOtpComplete'));
  useGoOnAfter(3000, () => navigation.navigate('StatusScreen'));

  return (
    <EndPage picture={<KycPicture subject="identity" mark="check" />} {...(isVkyc ? withCall : complete)} />
  );
}
