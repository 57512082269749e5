import { createContext } from 'react';

/**
 * Accessibility label of the layer around a component. Screen readers announce the label when the layer opens, so an
 * identical text inside the layer isn't announced again.
 */
export const LayerName = createContext<string | undefined>(undefined);
