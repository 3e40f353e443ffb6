import { createContext } from 'react';

/**
 * Text grows with the text size of the phone. Texts within this context grow only a little, because their places do not
 * grow: bars, buttons, tabs, badges and drawings.
 */
export const MustFit = createContext(false);

/** How much they grow at most. */
export const FITTING = 1.4;
