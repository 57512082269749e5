import { createGlobalState } from '../../../core/records/createGlobalState';

/** Only language in which the backend can search the help questions. */
export const ENGLISH = 'English';

export const HelpCentreState = createGlobalState(() => ({
  /** Language of the help texts. */
  language: ENGLISH,
}));
