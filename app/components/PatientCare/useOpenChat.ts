import { useState } from 'react';
import { useStore } from 'react-redux';
import type { OpenChat } from '../../state/patientCare/sceneParams';
import type { RootState } from '../../state/rootReducer';

/**
 * The chat above which this screen was opened, if any. It stays that one, whichever chats a notification opens
 * meanwhile.
 */
export function useOpenChat(): OpenChat | undefined {
  const { getState } = useStore<RootState>();
  const [chat] = useState(() => {
    const { currentSessionId, participants } = getState().patientMessages;
    return currentSessionId ? { SessionId: currentSessionId, participants } : undefined;
  });
  return chat;
}
