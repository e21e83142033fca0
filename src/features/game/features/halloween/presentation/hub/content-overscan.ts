import { createContext } from 'react';

/** How far the hub's content reaches beyond its box on the right, in design pixels. */
export const ContentOverscan = createContext(0);
