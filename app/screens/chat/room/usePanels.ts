import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TextInputHandle } from '../../../components/TextInput/TextInput';

/** What can stand below the field in place of the keyboard. */
export type Panel = 'extra' | 'audio' | 'phrase';

/** Keyboard and panels take turns below the field. */
export function usePanels() {
  const input = useRef<TextInputHandle>(null);
  const [panel, setPanel] = useState<Panel>();
  /** The keyboard is open for a dialog of a panel, not for the field. */
  const hasDialog = useRef(false);

  const makeRoom = useEffectEvent(() => {
    if (!hasDialog.current) setPanel(undefined);
  });
  const [isKeyboardShown, setKeyboardShown] = useState(false);
  useEffect(() => {
    const listeners = [
      // A phone can bring the keyboard back for a field that has kept the focus.
      Keyboard.addListener('keyboardDidShow', () => makeRoom()),
      // Only iPhones tell in advance, and only they need room below the field while there is no keyboard.
      Keyboard.addListener('keyboardWillShow', () => setKeyboardShown(true)),
      Keyboard.addListener('keyboardWillHide', () => setKeyboardShown(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return {
    input,
    panel,
    isKeyboardShown,
    close: () => setPanel(undefined),
    closeAll() {
      setPanel(undefined);
      Keyboard.dismiss();
    },
    /** The button that opens a panel also brings the keyboard back. */
    toggle(wanted: Panel) {
      if (panel === wanted) {
        setPanel(undefined);
        input.current?.focus();
        return;
      }
      setPanel(wanted);
      input.current?.blur();
      Keyboard.dismiss();
    },
    asyncModal: (isOpen: boolean) => {
      hasDialog.current = isOpen;
    },
  };
}
export type Panels = ReturnType<typeof usePanels>;
