import { createGlobalState } from '../../../core/records/createGlobalState';

/** The language in which the help's questions can also be searched by the backend. */
export const ENGLISH = 'English';

export const HelpCentreState = createGlobalState(() => ({
  /** What the customer wants to read the help in. */
  language: ENGLISH,
}));
