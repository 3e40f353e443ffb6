let field: EventTarget | null = null;

document.addEventListener('compositionstart', ({ target }) => (field = target), true);
document.addEventListener('compositionend', () => (field = null), true);

/**
 * A Chinese word is being put together from letters, which stand in the field meanwhile. Android's keyboards put every word
 * together, English ones too, so there nobody can wait for it.
 */
export const isWordOpen = () =>
  !navigator.userAgent.includes('Android') && field !== null && field === document.activeElement;
