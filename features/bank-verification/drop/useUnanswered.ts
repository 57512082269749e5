import { createSessionStore } from '../../../core/stores/createSessionStore';
import { emptyEntry } from '../../../shared/bank-verification/entry/accountEntry';

/**
 * Form data that was sent when the bank's response was lost. If the router returns to the form, the data is filled in,
 * so that the applicant can try again with one press.
 */
export const useUnanswered = createSessionStore(() => ({ entry: emptyEntry, vpa: '' }));

/** Clears the data after the form has read it. */
export const forgetUnanswered = () => useUnanswered.setState(useUnanswered.getInitialState(), true);
