import { useEffect, useRef, useState } from 'react';

const DEFAULT_TIME = 3000;

/** Whether the controls are shown. They hide by themselves a while after the last touch. */
export function useHideTimer(showOnStart: boolean, time = DEFAULT_TIME) {
  const [areShown, setShown] = useState(showOnStart);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  /** Keeps them until something sets the timer again. */
  const stay = () => clearTimeout(timer.current);
  useEffect(() => stay, []);

  const hideLater = () => {
    stay();
    timer.current = setTimeout(() => setShown(false), time);
  };
  const show = () => {
    setShown(true);
    hideLater();
  };
  const hide = () => {
    setShown(false);
    stay();
  };
  return { areShown, show, stay, hideLater, toggle: areShown ? hide : show };
}
