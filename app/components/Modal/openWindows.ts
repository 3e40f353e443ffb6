let count = 0;

/** Android draws its modal windows above all that the application draws itself. */
export const openWindows = {
  /** Yields what is to be called when the window closes. */
  add() {
    count++;
    return () => void count--;
  },
  any: () => count > 0,
};
