import { ConfirmSheet } from '../../../../ui/sheets/ConfirmSheet';

interface RescheduleAttemptDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  rescheduleCount: number | null;
  onConfirmPres: () => void;
}

function textFor(count: number | null): string {
  const choice = 'You’ll choose a new place and time for the agent’s visit.';
  if (!count) return choice;
  const times = count === 1 ? 'once' : `${count} times`;
  return `${choice} You have already rescheduled this visit ${times}. The bank allows only a few changes.`;
}

/**
 * Asks the applicant to confirm that the visit should be rescheduled, because the bank allows this only a few times.
 */
export const RescheduleAttemptDrawer = (props: RescheduleAttemptDrawerProps) => (
  <ConfirmSheet
    isVisible={props.isVisible}
    closeModal={props.closeModal}
    icon="schedule"
    title="Reschedule the agent’s visit?"
    text={textFor(props.rescheduleCount)}
    confirm="Reschedule"
    onConfirmPress={props.onConfirmPres}
    cancel="Don’t reschedule"
  />
);
