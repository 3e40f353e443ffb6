const LIGHT = '255, 255, 255';
const DARK = '45, 45, 45';

/** The signs on a header that fades in while its page scrolls: white on the picture, then in the colour of text. */
export const getTintColor = (opacity: number, isDark: boolean) =>
  opacity > 0.5 ? `rgba(${isDark ? LIGHT : DARK}, ${opacity})` : `rgba(${LIGHT}, ${1 - opacity})`;

export const getBackgroundColor = (opacity: number, isDark: boolean) => `rgba(${isDark ? DARK : LIGHT}, ${opacity})`;
