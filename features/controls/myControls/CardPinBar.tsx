/*
 * Shows the row for resetting a card's PIN, which ends in a button to the PIN page if the card
 * allows it and in a lock otherwise.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { CardDetails } from '../../../shared/card/details/CardDetails';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { LockGlyph, ToggleButton } from './rowEnds';

/** Texts that explain why the card's PIN can't be set, by the backend's reason code. */
const PINSET_REASONS_TEXTS: Readonly<Record<string, string | undefined>> = {
  VIRTUAL_CARD: 'A virtual card has no PIN',
};

export function CardPinBar({ card }: { card: CardDetails }) {
  const navigation = useNavigation();
  // A card without this record counts as not allowed. The sentence and the button are decided
  // separately: a reason that has no text of its own shows "Set PIN for physical card", even
  // beside the lock.
  const { allowed = false, reason = '' } = card.pinSet ?? {};
  return (
    <ToggleControlBar
      header="Reset Card PIN"
      icon={<ControlBarIcon id="Verified" />}
      centerComp={PINSET_REASONS_TEXTS[reason] ?? 'Set PIN for physical card'}
      leftComp={
        allowed ? (
          <ToggleButton
            text="Reset"
            onPress={() =>
              navigation.navigate('SetCardPin', { resetFlowCardPin: true, network: card.network })
            }
          />
        ) : (
          <LockGlyph />
        )
      }
    />
  );
}
