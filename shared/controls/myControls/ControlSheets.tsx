import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useCardControls } from '../useCardControls';
import { LimitModal } from './LimitModal';
import { QuestionModal } from './QuestionModal';

/** Contains the sheets of `useCardControls`. Render this component on each screen that uses the store. */
export function ControlSheets() {
  useFocusEffect(() => () => {
    // Closes the sheets when the page loses focus, for example after a push notification, because the next page would
    // show them again.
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
