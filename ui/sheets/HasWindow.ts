import { createContext } from 'react';

/** False while the window of a sheet is on its way: a field that takes the focus before gets no keyboard on Android. */
export const HasWindow = createContext(true);
