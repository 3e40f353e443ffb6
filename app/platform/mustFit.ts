import { createContext } from 'react';

/**
 * What is read grows with the text size of the phone. The texts within this do so only a little, since their places do not
 * grow: those of bars, buttons, tabs, badges and drawings.
 */
export const MustFit = createContext(false);

/** How much they grow at most. */
export const FITTING = 1.4;
