import type { CSSProperties } from 'react';

/** Screen readers announce text only when it is added to an element that was there before. */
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
