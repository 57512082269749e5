import { createContext } from 'react';

/**
 * Accessibility label of the sheet or dialog around a component. Screen readers announce the label when the sheet
 * opens, so the same text inside the sheet isn't announced again.
 */
export const LayerName = createContext<string | undefined>(undefined);
