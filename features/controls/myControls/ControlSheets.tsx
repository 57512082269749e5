import { LimitModal } from './LimitModal';
import { QuestionModal } from './QuestionModal';

/** The sheets of the controls' store. Every screen that uses the store holds them; the one in front shows them. */
export const ControlSheets = () => (
  <>
    <QuestionModal />
    <LimitModal />
  </>
);
