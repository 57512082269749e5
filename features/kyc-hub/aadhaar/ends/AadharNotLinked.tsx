import { useState } from 'react';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { analytics } from '../../../../platform/analytics';
import { ApplicationStoppedPage } from '../../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../../shared/kyc-hub/KycIllustration';
import { getKycMethodAvailability } from '../../../../shared/kyc-hub/kycMethods';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { logPage } from '../logPage';

/**
 * Explains how to link a mobile number with the Aadhaar, because the OTP is sent to that number. If the bank offers
 * visits by an agent, the applicant can choose a visit instead.
 */
export default function AadharNotLinked() {
  const navigation = useNavigation();
  const [isPkycAvailable] = useState(getKycMethodAvailability);
  useFocusEffect(() => logPage('AadharNotLinked'));
  const openVisit = () => {
    analytics.event('Action_PKYC');
    navigation.navigate('StartPkyc');
  };
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="identity" mark="warning" />}
      title="Aadhaar card not linked with your mobile number?"
      paragraphs={[
        'Please visit your nearest Aadhaar centre to link your mobile number with your Aadhaar.',
        ...(isPkycAvailable ? ['You can also opt for physical KYC and schedule an appointment.'] : []),
      ]}
      // Lets applicants return to the Aadhaar verification if their mobile number is already linked to their Aadhaar.
      link={<UnderlineButton text="Continue with Aadhaar" onPress={navigation.goBack} />}
    >
      {isPkycAvailable && (
        <VynButton
          text="Opt for Physical KYC"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={openVisit}
        />
      )}
    </ApplicationStoppedPage>
  );
}
