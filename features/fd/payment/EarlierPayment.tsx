import { ActionRow } from '../../../ui/boxes/ActionRow';

/** For who may have paid already and would pay again here. */
export const EarlierPayment = ({ onPress }: { onPress: () => void }) => (
  <ActionRow
    icon="schedule"
    tone="amber"
    title="Have you already paid?"
    text="Your last payment isn’t confirmed yet. Check its status."
    onPress={onPress}
  />
);
