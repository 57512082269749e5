import { createGlobalState } from '../../../core/records/createGlobalState';

/** Default language of the help pages, and the only language in which the backend can search them. */
export const ENGLISH = 'English';

export const HelpCentreState = createGlobalState(() => ({
  language: ENGLISH,
}));
