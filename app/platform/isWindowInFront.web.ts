/** A browser takes the focus from a field when the member goes to another window, and gives it back afterwards. */
export const isWindowInFront = () => document.hasFocus();
