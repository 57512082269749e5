import { BusySheet } from './BusySheet';

interface AgentNotAvailableProps {
  retryAvailable: boolean;
  retryHandler: () => void;
  cancelHandler: () => void;
  scheduleLaterHandler: () => void;
}

/** Nobody could be found. After some tries only another time helps. */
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
