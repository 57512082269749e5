import { BusySheet } from './BusySheet';

interface AgentNotAvailableProps {
  retryAvailable: boolean;
  retryHandler: () => void;
  cancelHandler: () => void;
  scheduleLaterHandler: () => void;
}

/**
 * Tells the applicant that no agent was found. After some attempts, "Retry" disappears, and the applicant can only
 * schedule the video call for later.
 */
export function AgentNotAvailable(props: AgentNotAvailableProps) {
  const cancel = { text: 'Cancel', action: 'cancel', onPress: props.cancelHandler };
  const retry = props.retryAvailable && { text: 'Retry', action: 'retry', onPress: props.retryHandler };
  return (
    <BusySheet
      pageName="AgentNotAvailable"
      choice={retry || cancel}
      schedule={{
        text: 'Schedule for later',
        action: 'scheduleLater',
        onPress: props.scheduleLaterHandler,
      }}
      cancel={retry ? cancel : undefined}
    />
  );
}
