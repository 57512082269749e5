import { createSessionStore } from '../../../core/stores/createSessionStore';
import { emptyEntry } from '../../../shared/bank-verification/entry/accountEntry';

/**
 * What was sent when the bank's answer got lost. If the router leads back to a form, that begins with it: one press
 * tries again.
 */
export const useUnanswered = createSessionStore(() => ({ entry: emptyEntry, vpa: '' }));

/** The form has it now. */
export const forgetUnanswered = () => useUnanswered.setState(useUnanswered.getInitialState(), true);
