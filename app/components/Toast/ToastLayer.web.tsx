import type { CSSProperties, ReactNode } from 'react';

// Only what the browser calls a popover is drawn above the modal windows.
const open = (layer: HTMLElement | null) => {
  if (layer?.showPopover) layer.showPopover();
};

export const ToastLayer = ({ children }: { text: string; children: ReactNode }) => (
  <div ref={open} popover="manual" style={wholeWindow}>
    {children}
  </div>
);

const wholeWindow: CSSProperties = {
  position: 'fixed',
  inset: 0,
  display: 'flex',
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 'none',
  background: 'none',
  overflow: 'hidden',
  pointerEvents: 'none',
};
