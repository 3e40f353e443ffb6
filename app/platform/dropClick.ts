import { Platform } from 'react-native';

/** Called when a drag ends, because the browser reports a click on the thing that the mouse has dragged. */
export function dropClick() {
  if (Platform.OS !== 'web') return;
  const drop = (event: Event) => event.stopPropagation();
  window.addEventListener('click', drop, true);
  setTimeout(() => window.removeEventListener('click', drop, true));
}
