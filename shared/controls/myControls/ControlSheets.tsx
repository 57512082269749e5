import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useCardControls } from '../useCardControls';
import { LimitModal } from './LimitModal';
import { QuestionModal } from './QuestionModal';

/** The sheets of the controls' store. Every screen that uses the store holds them; the one in front shows them. */
export function ControlSheets() {
  useFocusEffect(() => () => {
    // A push may lead away from an open question. The next page with these sheets must not go on asking.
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
