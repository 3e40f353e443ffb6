import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import { playSound } from '../../platform/playSound';
import { consoleLogger } from '../../services/consoleLogger';
import { strings } from '../../services/translations';
import { patientChatActions } from '../../state/patientMessages/actions';
import type { RootState } from '../../state/rootReducer';
import { useNewest } from '../../utils/useNewest';
import { showAudioWarning } from './showAudioWarning';

const { setCurrentPlayingAudioId } = patientChatActions;

/**
 * Plays a voice message while it is asked to, until another scene covers its chat. Only one message plays at a time,
 * and none while the doctor records. Each row reads both from the store itself, so that silent rows are not drawn
 * again. `getAddress` is called when the message begins to play.
 */
export function useVoicePlayer(id: string, getAddress: () => Promise<string | undefined>) {
  const { dispatch, getState, subscribe } = useStore<RootState>();
  const [isPlaying, setPlaying] = useState(false);
  const address = useNewest(getAddress);
  const scene = useContext(NavigationContext);

  useEffect(() => {
    if (!isPlaying) return;
    const read = () => getState().patientMessages;
    const stop = () => setPlaying(false);
    const fail = () => {
      showAudioWarning(strings('chat.play_audio_fail'));
      stop();
    };
    let end: (() => void) | undefined;
    let isOver = false;
    let isHeard = false;
    const onProgress = () => {
      if (!isHeard) dispatch(setCurrentPlayingAudioId(id));
      isHeard = true;
    };
    void address.current().then((url) => {
      if (isOver) return;
      if (url) end = playSound(url, { onProgress, onEnd: stop, onError: fail });
      else fail();
    });

    let heard = read().currentPlayingAudioId;
    const leave = subscribe(() => {
      const { currentPlayingAudioId, isRecording } = read();
      const isOther = currentPlayingAudioId !== heard && currentPlayingAudioId !== id;
      heard = currentPlayingAudioId;
      if (isRecording || (heard && isOther)) stop();
    });
    const unfollow = scene?.addListener('blur', stop);
    const listener = AppState.addEventListener('change', () => {
      consoleLogger.log('AudioMessage handleAppStateChange');
      stop();
    });
    return () => {
      isOver = true;
      end?.();
      leave();
      unfollow?.();
      listener.remove();
      if (read().currentPlayingAudioId === id) dispatch(setCurrentPlayingAudioId(''));
    };
  }, [isPlaying, id, address, scene, dispatch, getState, subscribe]);

  return [isPlaying, () => setPlaying(!isPlaying)] as const;
}
