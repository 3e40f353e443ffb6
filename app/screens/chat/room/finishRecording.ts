/*
 * Settles what becomes of a finished recording: sendVoice gets one that is long enough and has a
 * path, and the others end in a warning.
 */
import type { VoiceRecord } from '../../../components/Chat/RecordManager';
import { showAudioWarning } from '../../../components/Chat/showAudioWarning';
import { deleteVoice } from '../../../platform/voiceFile';
import { strings } from '../../../services/translations';
import type { Writing } from './useWriting';

const SHORTEST = 1;

/** Sends a voice message into the chat in which it was spoken. */
export function finishRecording({ sendVoice }: Writing, voice: VoiceRecord) {
  // A duration of exactly 1 still counts as too short, whether or not there is a path.
  if (voice.duration <= SHORTEST) {
    showAudioWarning(strings('chat.short_error'));
    deleteVoice(voice.path);
  } else if (voice.path) sendVoice(voice);
  else showAudioWarning(strings('chat.unexception'));
}
