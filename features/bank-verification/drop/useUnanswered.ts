import { createSessionStore } from '../../../core/stores/createSessionStore';
import { emptyEntry } from '../../../shared/bank-verification/entry/accountEntry';

/**
 * Form data of a verification whose response was lost. If the applicant returns to the form, the data is filled in, so
 * that they can try again with one press.
 */
export const useUnanswered = createSessionStore(() => ({ entry: emptyEntry, vpa: '' }));

/** Clears the stored form data. The form calls this function after it has read the data. */
export const forgetUnanswered = () => useUnanswered.setState(useUnanswered.getInitialState(), true);
