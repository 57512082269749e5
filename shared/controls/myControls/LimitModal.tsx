import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLast } from '../../../ui/sheets/useLast';
import { limitTexts } from '../questionTexts';
import { type EditableLimit, useCardControls } from '../useCardControls';
import { ControlBarIcon } from './ToggleControlBar';

/** What the sheet says about the limit that it sets. */
function textsOf(limit: EditableLimit): { title: string; note: string } {
  if (!limit.channel)
    return {
      title: 'Set Per Transaction Limit',
      note: 'Per transaction limit will apply to all types of transactions, you can update it anytime you want.',
    };
  return limitTexts(limit.domain, limit.channel.payment);
}

/** Changes a limit: of every payment, or of one channel. */
export function LimitModal() {
  const sheet = useCardControls((state) => state.limitSheet);
  const { closeLimit, changeSetLimitAmount, onLimitModalSavePress } = useCardControls.getState();
  const shown = useLast(sheet);
  const texts = shown && textsOf(shown.limit);
  return (
    <AmountSheet
      isModalVisible={sheet !== null}
      closeModal={closeLimit}
      icon={shown?.limit.channel && <ControlBarIcon id={shown.limit.channel.id} />}
      modalHeader={texts?.title}
      modalSubHeader={texts?.note}
      modalAmount={shown?.amount}
      changeAmount={changeSetLimitAmount}
      onSavePress={onLimitModalSavePress}
      error={shown?.error}
      canRetry={shown?.canRetry}
      isLoading={shown?.isLoading}
    />
  );
}
