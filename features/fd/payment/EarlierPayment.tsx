import { ActionRow } from '../../../ui/boxes/ActionRow';

/** Offers to check an earlier payment that isn't confirmed yet, so that the customer doesn't pay twice. */
export const EarlierPayment = ({ onPress }: { onPress: () => void }) => (
  <ActionRow
    icon="schedule"
    tone="amber"
    title="Have you already paid?"
    text="Your last payment isn’t confirmed yet. Check its status."
    onPress={onPress}
  />
);
