import { ActionRow } from '../../../ui/boxes/ActionRow';

/** Offers to check an earlier payment that isn't confirmed yet, so that the customer doesn't pay twice. */
export const EarlierPayment = ({ onPress }: { onPress: () => void }) => (
  <ActionRow
    icon="schedule"
    tone="amber"
    title="Have you already paid for your FD?"
    text="Your bank hasn’t confirmed your last payment yet. Tap to check its status."
    onPress={onPress}
  />
);
