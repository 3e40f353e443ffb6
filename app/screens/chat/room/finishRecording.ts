import type { VoiceRecord } from '../../../components/Chat/RecordManager';
import { showAudioWarning } from '../../../components/Chat/showAudioWarning';
import { deleteVoice } from '../../../platform/voiceFile';
import { OSS_TYPE } from '../../../services/constants/uploads';
import { strings } from '../../../services/translations';
import { uploadPrivateFile } from '../../../services/uploads/uploadFiles';
import { patientChatActions } from '../../../state/patientMessages/actions';
import type { AppStore } from '../../../state/store';
import { showError } from '../../../utils/rootToast';

const SHORTEST = 1;

/** Sends a voice message into the chat in which it was spoken. */
export async function finishRecording({ dispatch, getState }: AppStore, SessionId: string, voice: VoiceRecord) {
  const { path, duration } = voice;
  if (duration <= SHORTEST) {
    showAudioWarning(strings('chat.short_error'));
    deleteVoice(path);
    return;
  }
  if (!path) return showAudioWarning(strings('chat.unexception'));
  const { userId } = getState().users;
  try {
    const { id, name, ext } = await uploadPrivateFile(voice, OSS_TYPE.Voice, SessionId);
    // Another member can have signed in meanwhile.
    if (getState().users.userId !== userId) return;
    dispatch(patientChatActions.addAudioMessage({ sessionId: id, audioName: `${name}.${ext}`, duration }));
    deleteVoice(path);
  } catch (error) {
    showError(error);
  }
}
