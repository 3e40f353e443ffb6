import type { CSSProperties } from 'react';

/** Readers say what is added in a place that they know from before. */
export const Announcement = ({ text, id }: { text: string; id: string }) => (
  <div aria-live="polite" style={unseen}>
    {text && <span key={id}>{text}</span>}
  </div>
);

const unseen: CSSProperties = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
};
