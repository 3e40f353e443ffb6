import { cloneElement, type ReactElement, type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeContext, useShownMode } from '../../context/ThemeManager';
import { createListeners } from '../../utils/listeners';

/** One element above all screens. Of the application's providers it sees the colour mode alone. */
export interface OverlayEntry {
  update(element: ReactElement): void;
  remove(): void;
}

interface Options {
  /** A short message, which stays until it has been read. */
  isMessage?: boolean;
  /** News from the application itself. All other overlays ask something about the scene below them. */
  isPopUp?: boolean;
  /** Called when the overlay goes without an answer. */
  onLeft?: () => void;
}

let shown: (Options & { id: number; element: ReactElement })[] = [];
let lastId = 0;
const changes = createListeners();

const show = (next: typeof shown) => {
  shown = next;
  changes.tell();
};

/** Draws an element above every screen until it is removed; a later one is drawn above an earlier one. */
export function showOverlay(element: ReactElement, options?: Options): OverlayEntry {
  const id = ++lastId;
  show([...shown, { ...options, id, element }]);
  return {
    update: (next) => show(shown.map((entry) => (entry.id === id ? { ...entry, element: next } : entry))),
    remove: () => show(shown.filter((entry) => entry.id !== id)),
  };
}

function leave(isLeft: (overlay: Options) => boolean) {
  const left = shown.filter(isLeft);
  if (left.length) show(shown.filter((overlay) => !isLeft(overlay)));
  left.forEach(({ onLeft }) => onLeft?.());
}
/** Takes away all that is open for a member who is signed out. */
export const leaveOverlays = () => leave(({ isMessage }) => !isMessage);
const isQuestion = ({ isMessage, isPopUp }: Options) => !isMessage && !isPopUp;
/** Takes away what is asked about a scene that another one is about to cover. */
export const leaveQuestions = () => leave(isQuestion);
/** Whether something is being asked about the scene in sight. */
export const isAsked = () => shown.some(isQuestion);

/** Stands once at the root, around everything else. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const entries = useSyncExternalStore(
    changes.follow,
    () => shown,
    () => shown,
  );
  const mode = useShownMode();
  return (
    <View style={styles.fill}>
      {children}
      {/* The copies are drawn again with the host, and so in the colours of a new mode. */}
      <ThemeContext value={mode}>{entries.map(({ id, element }) => cloneElement(element, { key: id }))}</ThemeContext>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
