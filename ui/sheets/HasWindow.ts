import { createContext } from 'react';

/**
 * False until the window of a sheet has opened. On Android, the keyboard doesn't open for a text field that gets the
 * focus earlier.
 */
export const HasWindow = createContext(true);
