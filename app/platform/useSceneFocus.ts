/** Phones lead their screen readers into a new scene themselves. */
export const useSceneFocus = () => ({});
