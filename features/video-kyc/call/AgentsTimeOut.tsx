import { timeLeft } from '../../../core/helpers/dates';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { useCountdown } from '../../../ui/useCountdown';
import { VynText } from '../../../ui/VynText';
import { BusySheet } from './BusySheet';

interface AgentsTimeOutProps {
  retryHandler: () => void;
  cancelHandler: () => void;
  scheduleLaterHandler: () => void;
}

/** Tells the applicant that all agents are busy. The applicant can retry after a countdown. */
export function AgentsTimeOut({ retryHandler, cancelHandler, scheduleLaterHandler }: AgentsTimeOutProps) {
  const { left } = useCountdown(VKYC_CONFIG.config.AGENT_TIMEOUT);
  return (
    <BusySheet
      pageName="AgentsTimeOut"
      line={
        left === 0 ? (
          <VynText>Please retry</VynText>
        ) : (
          <VynText>
            Please try after <VynText fontStyle="bold">{timeLeft(left)}</VynText> minutes
          </VynText>
        )
      }
      choice={{ text: 'Retry', action: 'Retry', isReady: left === 0, onPress: retryHandler }}
      schedule={{ text: 'Schedule for later', action: 'Schedule', onPress: scheduleLaterHandler }}
      // Unlike "Retry", this button also works during the countdown.
      cancel={{ text: 'Cancel', action: 'cancel', onPress: cancelHandler }}
    />
  );
}
