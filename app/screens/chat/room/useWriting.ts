import { useDispatch, useStore } from 'react-redux';
import { UploadAction } from '../../../state/accounts/userEnums';
import { askAndPickPictures, type PictureAction } from '../../../components/PicturePicker/pickPictures';
import type { PickedPicture } from '../../../platform/imagePicker';
import { IMAGE_PICKER_OPTION, OSS_TYPE } from '../../../services/constants/uploads';
import { strings } from '../../../services/translations';
import { uploadFile } from '../../../services/uploads/uploadFiles';
import type { ChatAuthor, ChatMessage, SessionMessage } from '../../../state/chat/chatRecords';
import type { RootState } from '../../../state/rootReducer';
import type { PickedFile } from '../../../utils/pickedFile';
import { showRootToast } from '../../../utils/rootToast';
import { timeUUID } from '../../../utils/uuid';
import type { RoomProps } from './roomProps';

const COMPRESSED_FROM = 1_048_576;
const LARGEST = 10 * COMPRESSED_FROM;

/** A smaller form of a large picture, if there is one; the picture itself is then stored beside it. */
async function compressed({ path, size = 0 }: PickedFile) {
  if (size < COMPRESSED_FROM) return undefined;
  const { compressImage } = await import('../../../components/Chat/compressImage');
  const smaller = await compressImage.compressImage(path, size, COMPRESSED_FROM / 2, 210, true).catch(() => undefined);
  return smaller?.success ? smaller.newImage : undefined;
}

type Chat = Pick<RoomProps, 'actions' | 'currentSessionId' | 'care'> & { author: ChatAuthor };

/** Sends texts and pictures: each shows at once, and the answer finds it by its id. */
export function useWriting({ actions, currentSessionId: SessionId, care, author }: Chat) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();

  const preview = (content: Partial<ChatMessage>): SessionMessage => {
    const id = timeUUID();
    return { ...content, _id: id, SessionId, user: author, preView: true, preViewId: id };
  };
  const show = (message: SessionMessage, resend: boolean, showNew: typeof actions.preAddMessage) =>
    dispatch(resend ? actions.resendMessage(message) : showNew(message));

  function sendText(text: string, resend = false) {
    const falureMsg = preview({ text });
    show(falureMsg, resend, actions.preAddMessage);
    dispatch(actions.addMessage({ SessionId, Content: text, falureMsg, resend, preViewId: falureMsg._id }));
  }

  async function sendPicture(picture: PickedFile, resend = false) {
    const falureMsg = preview({ image: picture.path, imagePath: picture.path });
    show(falureMsg, resend, actions.preAddImage);
    const { userId } = getState().users;
    try {
      const smaller = await compressed(picture);
      const kind = care ? OSS_TYPE.CareChat : OSS_TYPE.Chat;
      const stored = await uploadFile(smaller ?? picture, kind, SessionId, smaller && picture);
      // Another member can have signed in meanwhile.
      if (getState().users.userId !== userId) return;
      const { id: sessionId, name: messageId, ext: extension } = stored;
      const file = { sessionId, messageId, extension, original: Boolean(smaller) };
      dispatch(actions.addUploadedImage({ ...file, falureMsg, resend, preViewId: falureMsg._id }));
    } catch {
      if (getState().users.userId === userId) dispatch(actions.failImage(falureMsg));
    }
  }

  const sendPicked = (picture: PickedPicture) =>
    (picture.size ?? 0) >= LARGEST ? showRootToast(strings('common.image_limit'), true) : void sendPicture(picture);

  const pick = (source: PictureAction) =>
    askAndPickPictures(source, { ...IMAGE_PICKER_OPTION, multiple: true, maxFiles: 1 }, ([picture]) =>
      sendPicked(picture),
    );

  return {
    sendText,
    onRequestImageUpload: () => pick(UploadAction.Album),
    takePhoto: () => pick(UploadAction.Take_Photo),
    reSendMessage({ text, imagePath }: ChatMessage) {
      if (typeof text === 'string' && text) sendText(text, true);
      else if (imagePath) void sendPicture({ path: imagePath }, true);
    },
  };
}

export type Writing = ReturnType<typeof useWriting>;
