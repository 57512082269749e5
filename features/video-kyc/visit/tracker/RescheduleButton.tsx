/*
 * Asks the applicant in a drawer to confirm before a reschedule begins. Confirming sends nothing
 * to the backend here. It sets a flag in GLOBAL_DATA and opens the address page, and closing the
 * drawer leaves both the flag and the booked visit as they are.
 */
import { useState } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { tinted, VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import type { ApptSummary } from '../VkycAppointmentState';
import { RescheduleAttemptDrawer } from './RescheduleAttemptDrawer';

/**
 * Button to reschedule the agent's visit. The applicant first chooses the address again. The button is disabled if the
 * bank allows no more changes.
 */
export function RescheduleButton({
  canReschedule,
  rescheduleCount,
}: Pick<ApptSummary, 'canReschedule' | 'rescheduleCount'>) {
  const navigation = useNavigation();
  const [isAsking, setIsAsking] = useState(false);
  const confirm = () => {
    setIsAsking(false);
    // Set before navigating, so that the next page already finds the flag when it renders. The
    // flag isn't a route param, so it stays set after this page is gone.
    GLOBAL_DATA.reschedulePkycAttempt[0] = true;
    analytics.event('Action_PkycRescheduleConfirm');
    navigation.navigate('PkycLocationConfirm', { pkycBack: false });
  };
  return (
    <>
      <VynButton
        text="Reschedule"
        {...(canReschedule ? tinted : { type: VynButtonTypes.INACTIVE })}
        onPress={() => setIsAsking(true)}
      />
      <RescheduleAttemptDrawer
        isVisible={isAsking}
        closeModal={() => setIsAsking(false)}
        rescheduleCount={rescheduleCount}
        onConfirmPres={confirm}
      />
    </>
  );
}
