/*
 * Connects the limit sheet of the `useCardControls` store with `AmountSheet`. The store holds the
 * limit, the typed amount and the result of saving, and typing, saving and closing call its
 * functions. The texts are worked out from the amount on each render, so the note can change while
 * the customer types.
 */
import { parseAmount } from '../../../core/helpers/money';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { limits } from '../cardQueries';
import { type CardLimits, lowerLimitNote } from '../limits';
import { limitTexts } from '../questionTexts';
import { type EditableLimit, useCardControls } from '../useCardControls';
import { ControlBarIcon } from './ToggleControlBar';

function textsOf(limit: EditableLimit, amount: string, known?: CardLimits): { title: string; note: string } {
  // Without a channel, the sheet edits the per transaction limit, and `amount` and `known` play no
  // part.
  if (!limit.channel)
    return {
      title: 'Set Per Transaction Limit',
      note: 'Per transaction limit will apply to all types of transactions, you can update it anytime you want.',
    };
  const { title, note } = limitTexts(limit.domain, limit.channel.payment);
  // The note about a lower limit replaces the usual one, and an empty result falls back to it.
  return { title, note: lowerLimitNote(parseAmount(amount), known) || note };
}

/** Sheet in which the customer changes the per transaction limit or the limit of a payment channel. */
export function LimitModal() {
  const sheet = useCardControls((state) => state.limitSheet);
  const { closeLimit, changeSetLimitAmount, onLimitModalSavePress } = useCardControls.getState();
  // Visibility follows `sheet`, but the content follows `shown`, which keeps the last sheet after
  // the store sets it to null.
  const shown = useLastNonNull(sheet);
  const known = limits.useData(({ data }) => data);
  const texts = shown && textsOf(shown.limit, shown.amount, known);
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
