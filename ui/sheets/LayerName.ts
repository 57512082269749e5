import { createContext } from 'react';

/** What a layer is called. Its window says that, so a text in it that reads the same needn't be said. */
export const LayerName = createContext<string | undefined>(undefined);
