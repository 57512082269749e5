import { useIsFocused } from '@react-navigation/native';
import { LimitModal } from './LimitModal';
import { QuestionModal } from './QuestionModal';

/** The sheets of the controls' store. Every screen that uses the store holds them; the one in front shows them. */
export function ControlSheets() {
  const isFocused = useIsFocused();
  return (
    <>
      <QuestionModal isOnTop={isFocused} />
      <LimitModal isOnTop={isFocused} />
    </>
  );
}
