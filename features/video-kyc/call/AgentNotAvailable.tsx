import { BusySheet } from './BusySheet';

interface AgentNotAvailableProps {
  retryAvailable: boolean;
  retryHandler: () => void;
  cancelHandler: () => void;
  scheduleLaterHandler: () => void;
}

/** Nobody could be found. After some tries only another time helps. */
export const AgentNotAvailable = (props: AgentNotAvailableProps) => (
  <BusySheet
    pageName="AgentNotAvailable"
    choice={
      props.retryAvailable
        ? { text: 'Retry', action: 'retry', onPress: props.retryHandler }
        : { text: 'Cancel', action: 'cancel', onPress: props.cancelHandler }
    }
    schedule={{
      text: 'Schedule for later',
      action: 'scheduleLater',
      onPress: props.scheduleLaterHandler,
    }}
  />
);
