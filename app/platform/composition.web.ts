let field: EventTarget | null = null;

document.addEventListener('compositionstart', ({ target }) => (field = target), true);
document.addEventListener('compositionend', () => (field = null), true);

/** A Chinese word is being put together from letters, which stand in the field meanwhile. */
export const isWordOpen = () => field !== null && field === document.activeElement;
