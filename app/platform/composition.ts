/** Phones do not tell of a word that is still being put together. */
export const isWordOpen = () => false;
