import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useCardControls } from '../useCardControls';
import { LimitModal } from './LimitModal';
import { QuestionModal } from './QuestionModal';

/** Sheets that `useCardControls` opens. Render this component on each page that uses the store. */
export function ControlSheets() {
  useFocusEffect(() => () => {
    // Closes the sheets when another page opens, for example after a push notification. Otherwise the sheets would also
    // be open on that page.
    const { closeQuestion, closeLimit } = useCardControls.getState();
    closeQuestion();
    closeLimit();
  });
  return (
    <>
      <QuestionModal />
      <LimitModal />
    </>
  );
}
