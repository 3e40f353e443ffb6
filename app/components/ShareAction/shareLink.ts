import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { SHARE_ID_MAP, SHARE_TYPE, type ShareType } from '../../services/constants/share';
import type { SharedItem } from './sharedItem';

/** What names an item in its link and in the report of its sharing. */
export const getId = (data: SharedItem | undefined, shareType: ShareType): string | undefined =>
  data?.[SHARE_ID_MAP[shareType as keyof typeof SHARE_ID_MAP] as keyof SharedItem] as string | undefined;

/** The page that shows the item to people without the application. */
export function getUrl(id: string | undefined, shareType: ShareType, language: Language, item: SharedItem = {}) {
  const page = `${config.baseShareUrl}/${shareType}`;
  switch (shareType) {
    case SHARE_TYPE.Invite:
      return item.inviteUrl ?? '';
    case SHARE_TYPE.NavbarWebView:
      return item.link ?? '';
    case SHARE_TYPE.InvitePatient:
      return `${config.patientRegistration}?kqvId=${id}`;
    case SHARE_TYPE.CustomAcademy:
      return `${page}?aId=${id}&language=${language}`;
    default:
      return `${page}/${id}?language=${language}`;
  }
}

export const appendOssQueryParam = (url = '', param = '') =>
  url && param ? `${url}${url.includes('?') ? '&' : '?'}${param}` : url;

const idAs = (field: string) => (id: string) => ({ [field]: id });

/** Under which name the server takes the id of a shared item. */
export const identityIdMap: Partial<Record<ShareType, (id: string) => Record<string, string>>> = {
  activity: idAs('FeedItemId'),
  course: idAs('CourseId'),
  guide: idAs('GuideId'),
  opportunity: idAs('OpportunityId'),
  summary: idAs('SummaryId'),
  userProfile: idAs('MemberId'),
  invite: idAs('VoucherId'),
  inviteImage: idAs('VoucherId'),
  groupDetail: idAs('kqvId'),
  conferenceDetail: idAs('MeetupId'),
  badge: idAs('RecognitionId'),
  medWordDetail: idAs('MedWordId'),
  customAcademy: idAs('AcademyId'),
  tagPageList: idAs('TagId'),
  quizImage: idAs('QuizId'),
};
