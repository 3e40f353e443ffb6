import { useStore } from 'react-redux';
import { UploadAction } from '../../../state/accounts/userEnums';
import { askAndPickPictures, type PictureAction } from '../../../components/PicturePicker/pickPictures';
import type { PickedPicture } from '../../../platform/imagePicker';
import { fileSize } from '../../../platform/fileSize';
import { otherWindows } from '../../../platform/otherWindows';
import { deleteVoice } from '../../../platform/voiceFile';
import { IMAGE_PICKER_OPTION, OSS_TYPE } from '../../../services/constants/uploads';
import { strings } from '../../../services/translations';
import { uploadFile } from '../../../services/uploads/uploadFiles';
import type { ChatAuthor, ChatMessageRecord, SessionMessage, StoredFile } from '../../../state/chat/chatRecords';
import { MessageType } from '../../../state/messages/messageTypes';
import { patientChatActions } from '../../../state/patientMessages/actions';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { untilSignOut } from '../../../state/signOut';
import type { PickedFile } from '../../../utils/pickedFile';
import { showRootToast } from '../../../utils/rootToast';
import { timeUUID } from '../../../utils/uuid';
import type { RoomProps } from './roomProps';

const COMPRESSED_FROM = 1_048_576;
const LARGEST = 10 * COMPRESSED_FROM;

/** A smaller copy of a large picture, if one could be made. The original is then stored beside it. */
async function compressed({ path, ...file }: PickedFile) {
  // Of a picture that is sent again only the path is kept.
  const size = file.size ?? (await fileSize(path).catch(() => 0));
  if (size < COMPRESSED_FROM) return undefined;
  const { compressImage } = await import('./compressImage');
  const smaller = await compressImage.compressImage(path, size, COMPRESSED_FROM / 2, 210, true).catch(() => undefined);
  return smaller?.success ? smaller.newImage : undefined;
}

type Chat = Pick<RoomProps, 'actions' | 'currentSessionId' | 'care'> & { author: ChatAuthor };

/**
 * Sends what is written, chosen or spoken in a room. Each message shows at once, and the server's response is matched
 * to it by its id. A message that could not be sent stays with its file, and can be sent again from there.
 */
export function useWriting({ actions, currentSessionId: SessionId, care, author }: Chat) {
  const { dispatch, getState } = useStore<RootState>();

  const preview = (content: Partial<ChatMessageRecord>): SessionMessage => {
    const id = timeUUID();
    return { ...content, _id: id, SessionId, user: author, preView: true, preViewId: id };
  };

  const deliverText = (falureMsg: SessionMessage, Content: string, resend = false) =>
    ask(dispatch, actions.addMessage({ SessionId, Content, falureMsg, resend, preViewId: falureMsg._id }));

  async function store({ _id, voice }: ChatMessageRecord, file: PickedFile): Promise<StoredFile> {
    const smaller = voice ? undefined : await untilSignOut(compressed(file));
    const kind = voice ? OSS_TYPE.Voice : care ? OSS_TYPE.CareChat : OSS_TYPE.Chat;
    const { name, ext } = await uploadFile(smaller ?? file, kind, SessionId, smaller && file, _id);
    return { messageId: name, extension: ext, original: Boolean(smaller) };
  }

  async function deliverFile(message: SessionMessage, file: PickedFile, resend = false) {
    const { voice, duration = 0, _id: preViewId } = message;
    try {
      const stored = message.stored ?? (await store(message, file));
      const sending = { sessionId: SessionId, falureMsg: { ...message, stored }, resend, preViewId };
      if (!voice) return void (await ask(dispatch, actions.addUploadedImage({ ...sending, ...stored })));
      const audioName = `${stored.messageId}.${stored.extension}`;
      const sent = await ask(dispatch, patientChatActions.addAudioMessage({ ...sending, audioName, duration }));
      if (sent === 'done') deleteVoice(voice);
    } catch {
      const { unsent } = getState()[care ? 'patientMessages' : 'messages'];
      const isGivenUp = unsent.every(({ _id }) => _id !== preViewId);
      if (isGivenUp) return;
      /**
       * The file may be gone: a phone can have deleted it to free space, and a browser keeps no files once the page
       * closes.
       */
      const isThere = await fileSize(file.path).catch(() => 0);
      dispatch(actions.failImage(message, isThere ? undefined : strings('chat.file_gone')));
    }
  }

  function sendFile(file: PickedFile, content: Partial<ChatMessageRecord>) {
    const message = preview(content);
    dispatch(actions.preAddImage(message));
    otherWindows.noteSending(message._id, deliverFile(message, file));
  }

  const sendPicked = (picture: PickedPicture) =>
    (picture.size ?? 0) >= LARGEST
      ? showRootToast(strings('common.image_limit'), true)
      : sendFile(picture, { image: picture.path, imagePath: picture.path });

  const pick = (source: PictureAction) =>
    askAndPickPictures(source, { ...IMAGE_PICKER_OPTION, multiple: true, maxFiles: 1 }, ([picture]) =>
      sendPicked(picture),
    );

  return {
    sendText(text: string) {
      const message = preview({ text });
      dispatch(actions.preAddMessage(message));
      otherWindows.noteSending(message._id, deliverText(message, text));
    },
    sendVoice: (voice: PickedFile & { duration: number }) =>
      sendFile(voice, { MessageType: MessageType.Audio, voice: voice.path, duration: voice.duration }),
    onRequestImageUpload: () => pick(UploadAction.Album),
    takePhoto: () => pick(UploadAction.Take_Photo),
    async reSendMessage(failed: ChatMessageRecord) {
      const { _id, text, voice, imagePath } = failed;
      // Another browser window may still be sending this message, which looks like an old failed one here.
      if (await otherWindows.isSending(_id)) return showRootToast(strings('common.stillSending'));
      const message = { ...failed, SessionId, failure: undefined, createdAt: undefined };
      dispatch(actions.resendMessage(message));
      const file = { path: voice ?? imagePath ?? '', mime: voice && 'audio/wav' };
      const isText = typeof text === 'string' && text;
      otherWindows.noteSending(_id, isText ? deliverText(message, text, true) : deliverFile(message, file, true));
    },
  };
}

export type Writing = ReturnType<typeof useWriting>;
