import { ActionRow } from '../../../ui/boxes/ActionRow';

/** Shows a row that checks the status of an earlier FD payment, so that the customer doesn't pay twice. */
export const EarlierPayment = ({ onPress }: { onPress: () => void }) => (
  <ActionRow
    icon="schedule"
    tone="amber"
    title="Have you already paid for your FD?"
    text="Your bank hasn’t confirmed your last payment yet. Tap to check its status."
    onPress={onPress}
  />
);
