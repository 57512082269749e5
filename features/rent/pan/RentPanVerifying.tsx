/*
 * Lets the customer ask for the current state of a PAN check that is still running. Each press
 * fetches the state, maps it to a page with nextStepOf, and either replaces this page or shows a
 * toast. The page doesn't poll, so it stays as it is until the button is pressed.
 */
import { useEffect } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { ForLandlord, type LandlordPageProps } from '../landlords/ForLandlord';
import { landlords } from '../landlords/landlords';
import { nextStepOf } from '../landlords/nextStep';
import { logRentPage } from '../logRent';
import { StepButton } from '../StepButton';
import { getPanState } from './landlordPan';
import { PanPage } from './PanPage';

/** Says that the landlord's PAN is still being verified. The customer can check the status. */
export default function RentPanVerifying() {
  return <ForLandlord page={Verifying} />;
}

function Verifying({ id }: LandlordPageProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  useEffect(() => logRentPage('PanVerifying'), []);

  const refresh = () =>
    run(async () => {
      try {
        const step = nextStepOf(await getPanState(id));
        // Both a missing step and this page's own step count as no change. For example, a response
        // without a state becomes "PAN_VERIFYING" in getPanState.
        if (step && step !== 'RentPanVerifying') {
          // Invalidates the cached landlords, because the next page needs the landlord's new status to explain what the
          // customer must correct.
          landlords.invalidate();
          // Hands the navigation back to run as a function instead of navigating inside the task.
          return () => navigation.replace(step, { id });
        }
        toast.show('There is no change in PAN verification status. Please try after some time', 'long');
      } catch (error) {
        // An expired session isn't reported as an error. Other failures are reported, and the
        // customer stays on this page and can press the button again.
        if (!isSessionExpired(error)) sendErrorToFirebase(`Error in isPanVerified in PanVerifying ${error}`);
      }
    });

  return (
    <PanPage
      picture={<StatusMark isGood={null} />}
      title="Verifying PAN Card"
      paragraphs={['We are verifying PAN Card details. Please wait!']}
      footer={<StepButton text="Refresh Status" isBusy={isBusy} onPress={refresh} />}
    />
  );
}
