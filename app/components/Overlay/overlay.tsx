import { Fragment, type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** One element above all screens. It sees none of the application's providers. */
export interface OverlayEntry {
  update(element: ReactNode): void;
  remove(): void;
}

interface Options {
  /** A short message, which stays until it has been read. */
  isMessage?: boolean;
  /** Called when the overlay goes with the member who saw it. */
  onLeft?: () => void;
}

let shown: (Options & { id: number; element: ReactNode })[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

const show = (next: typeof shown) => {
  shown = next;
  listeners.forEach((listener) => listener());
};

/** Draws an element above every screen until it is removed; a later one is drawn above an earlier one. */
export function showOverlay(element: ReactNode, options?: Options): OverlayEntry {
  const id = ++lastId;
  show([...shown, { ...options, id, element }]);
  return {
    update: (next) => show(shown.map((entry) => (entry.id === id ? { ...entry, element: next } : entry))),
    remove: () => show(shown.filter((entry) => entry.id !== id)),
  };
}

/** Takes away all that is open for a member who is signed out. */
export function leaveOverlays() {
  const left = shown.filter(({ isMessage }) => !isMessage);
  if (left.length) show(shown.filter(({ isMessage }) => isMessage));
  left.forEach(({ onLeft }) => onLeft?.());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Stands once at the root, around everything else. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const entries = useSyncExternalStore(
    subscribe,
    () => shown,
    () => shown,
  );
  return (
    <View style={styles.fill}>
      {children}
      {entries.map(({ id, element }) => (
        <Fragment key={id}>{element}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
