import { openScene } from '../../navigations/navigation';
import { shownScene } from '../../navigations/useScene';
import { requestAndroidStoragePermission } from '../../platform/androidPermissions';
import { writePicture } from '../../platform/pictureFile';
import { IsAndroid } from '../../platform/screen';
import { analytics } from '../../services/analytics';
import { SHARE_TYPE } from '../../services/constants/share';
import { OSS_TYPE } from '../../services/constants/uploads';
import { uploadSingleImage } from '../../services/uploads/uploadFiles';
import type { ChatCreator, SharedIntoChats } from '../../state/shares';
import { timeUUID } from '../../utils/uuid';
import { showError } from '../../utils/rootToast';
import type { SharedItem } from './sharedItem';

/** The field that names the item, and the action with which the picker of chats sends it. */
const targets: Record<SharedIntoChats, [shareKey: string, fn: ChatCreator]> = {
  tagPageList: ['kqvId', 'shareTagToChatSessions'],
  customAcademy: ['kqvId', 'shareAcademyToChatSessions'],
  medWordDetail: ['kqvId', 'shareMedWordToChatSessions'],
  conferenceDetail: ['kqvId', 'shareMeetupToChatSession'],
  groupDetail: ['kqvId', 'shareGroupToChatSession'],
  userProfile: ['MemberId', 'shareProfileToChatSession'],
  activity: ['FeedItemId', 'shareToChatSession'],
  opportunity: ['kqvId', 'shareOpportunityToChatSessions'],
  guide: ['kqvId', 'shareGuideToChatSession'],
  course: ['kqvId', 'shareCourseToChatSession'],
  summary: ['kqvId', 'shareSummaryToChatSession'],
  event: ['MessageId', 'shareImageToChatSessions'],
};

function pickChats(data: object, shareType: SharedIntoChats, open = openScene) {
  const [shareKey, fn] = targets[shareType];
  open('selectChat', { data, shareKey, fn, shareType });
}

/** A captured picture is stored first, and the chats are sent its name. */
async function sendPicture({ data = '' }: SharedItem, open: typeof openScene) {
  try {
    if (IsAndroid() && !(await requestAndroidStoragePermission())) return;
    const name = timeUUID();
    const path = writePicture(data, name);
    await uploadSingleImage({ path, mime: 'image/png' }, OSS_TYPE.Chat, name);
    const message = {
      type: SHARE_TYPE.Event,
      PictureFileName: `${name}.png`,
      MessageId: name,
      Extension: '.png',
      DateBucket: '',
    };
    pickChats(message, SHARE_TYPE.Event, open);
  } catch (error) {
    showError(error);
  }
}

/** Sends an item to friends in the application. */
export function sendToChats(data: SharedItem = {}, shareType: SharedIntoChats) {
  if (shareType === SHARE_TYPE.Activity) {
    analytics.onWrapperAttrEvent('tap_Share_ToHalvoraFriend', data.FeedItemId ?? data.UserId);
  }
  if (shareType === SHARE_TYPE.Event) void sendPicture(data, shownScene().open);
  else pickChats(data, shareType);
}
