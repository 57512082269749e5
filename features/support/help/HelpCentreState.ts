import { createGlobalState } from '../../../core/records/createGlobalState';

/** The backend can search the help questions only in English. */
export const ENGLISH = 'English';

export const HelpCentreState = createGlobalState(() => ({
  language: ENGLISH,
}));
