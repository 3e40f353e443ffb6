const LIGHT = '255, 255, 255';
const DARK = '45, 45, 45';

type Colour = `rgba(${string})`;

/** The signs on a header that fades in while its page scrolls: white on the picture, then in the colour of text. */
export const getTintColor = (opacity: number, isDark: boolean): Colour =>
  opacity > 0.5 ? `rgba(${isDark ? LIGHT : DARK}, ${opacity})` : `rgba(${LIGHT}, ${1 - opacity})`;

export const getBackgroundColor = (opacity: number, isDark: boolean): Colour =>
  `rgba(${isDark ? DARK : LIGHT}, ${opacity})`;
