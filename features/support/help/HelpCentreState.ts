import { createRecord } from '../../../core/records/createRecord';

/** The language in which the help's questions can also be searched by the company. */
export const ENGLISH = 'English';

export const HelpCentreState = createRecord(() => ({
  /** What the customer wants to read the help in. */
  language: ENGLISH,
}));
