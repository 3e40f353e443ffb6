import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { SHARE_IMG_ACTION, SHARE_IMG_TYPE } from '../../services/constants/shareCards';
import { FeedEntityType } from '../../state/feeds/feedEnums';
import { getObjProperty } from '../../services/translations/byLanguage';
import type { ValueOf } from '../../utils/valueOf';
import type { SharedItem, ShareRequest } from './sharedItem';
import { postPicture } from '../../utils/postPicture';

type Rule = ValueOf<typeof SHARE_IMG_TYPE>;

function activityPicture(item: SharedItem) {
  const { PictureFileNames, EntityType, CoverImageFileName } = item;
  const cover = EntityType === FeedEntityType.Article ? CoverImageFileName : undefined;
  const name = PictureFileNames?.[0] ?? cover;
  return name && postPicture(item, name);
}

const inFolder = (folder: string, name?: string) => name && folder + name;

const addresses: Record<Rule, (item: SharedItem, language: Language) => string | undefined> = {
  defaultImgUrl: () => config.shareHalvoraIcon,
  profileImgUrl: ({ UserId }) => `${config.staticAvatarUrl}${UserId}.jpg`,
  courseImgUrl: ({ PreviewFileName }) => inFolder(config.staticVideoPreview, PreviewFileName),
  activityImgUrl: activityPicture,
  opportunityImgUrl: ({ Institution }) => inFolder(config.staticGroupImageUrl, Institution?.LogoFilename),
  inviteImgUrl: () => config.shareInviteIcon,
  groupImgUrl: ({ LogoFilename, LogoVersion }) =>
    LogoFilename && LogoVersion && `${config.staticGroupImageUrl}${LogoFilename}?v=${LogoVersion}`,
  conferenceImgUrl: () => `${config.staticShare}meetup.png`,
  medWordImgUrl: ({ ImageFileName }) => inFolder(config.staticMedWordImg, ImageFileName),
  customAcademyImgUrl: ({ ShareImage }, language) =>
    inFolder(config.staticAcademyIcon, getObjProperty(ShareImage, language)),
  tagPageListImgUrl: ({ IconFileNames }, language) =>
    inFolder(config.staticAcademyIcon, getObjProperty(IconFileNames, language)) || config.shareCareIcon,
  invitePatientImgUrl: ({ AvatarFileName }) =>
    inFolder(config.staticDoctorsUrl, AvatarFileName) || config.shareCareIcon,
};

/** The picture on the card of a shared item, in its full size. */
export function getShareImgUrl({ data = {}, shareType, shareID, language }: ShareRequest) {
  const hasVersion = Boolean(data.AvatarVersion || data.Creator?.AvatarVersion);
  const row = SHARE_IMG_ACTION.find(
    (rule) => rule.shareType === shareType && rule.AvatarVersion.includes(hasVersion) && rule.shareId.includes(shareID),
  );
  return addresses[row?.imgType ?? SHARE_IMG_TYPE.Default](data, language) || config.shareHalvoraIcon;
}
