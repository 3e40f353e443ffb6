import { Platform } from 'react-native';

/** Called when a drag ends: a mouse that lets go of what it has dragged has still clicked it, as the browser sees it. */
export function dropClick() {
  if (Platform.OS !== 'web') return;
  const drop = (event: Event) => event.stopPropagation();
  window.addEventListener('click', drop, true);
  setTimeout(() => window.removeEventListener('click', drop, true));
}
