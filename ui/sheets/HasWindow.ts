import { createContext } from 'react';

/**
 * False until a text field inside a sheet can get the focus. If the field gets the focus earlier, Android doesn't open
 * the keyboard. Always true outside of sheets.
 */
export const HasWindow = createContext(true);
