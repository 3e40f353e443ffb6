import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

interface Props {
  /** What has just happened on the screen. */
  text: string;
  /** Tells one event from the next, which may have the same text. */
  id: string;
}

/** Is said by a screen reader, wherever that is reading, and seen by nobody. */
export function Announcement({ text, id }: Props): ReactNode {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text, id]);
  return null;
}
