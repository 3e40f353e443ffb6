import type { Language } from '../../services/constants/locale';
import { CREATE_TYPE_ENUM } from '../../services/constants/share';
import { SHARE_INFO_ACTION, SHARE_INFO_TYPE } from '../../services/constants/shareCards';
import { strings } from '../../services/translations';
import { getNameFromObj, inEitherLanguage } from '../../services/translations/byLanguage';
import { BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import { FeedEntityType } from '../../state/feeds/feedEnums';
import { MONTH_NAME } from '../../state/meetup/monthNames';
import { inChina } from '../../utils/chinaTime';
import { renderVideoTime } from '../../utils/durations';
import type { ValueOf } from '../../utils/valueOf';
import { getAddress } from '../Address';
import { getUserDescText } from '../Connection/memberTexts';
import type { SharedItem, ShareRequest } from './sharedItem';

type Rule = ValueOf<typeof SHARE_INFO_TYPE>;
interface CardTexts {
  title?: string;
  description?: string;
}
type Writer = (item: SharedItem, language: Language) => CardTexts;

const appName = () => strings('control.app_name');
/** What is shared to everybody says which application it comes from. */
const headed = (text = '') => strings('common.headProfile') + text;

const activityTitle = ({ EntityType, Title, ContentSummary }: SharedItem, language: Language) =>
  EntityType === FeedEntityType.Article ? inEitherLanguage(Title, language) : (ContentSummary ?? '');

function activityDescription(item: SharedItem, language: Language) {
  const { EntityType, ContentSummary, CreatorType, Institution, Creator } = item;
  if (EntityType === FeedEntityType.Article) return ContentSummary;
  const creators: Record<string, string | undefined> = {
    [CREATE_TYPE_ENUM.Institution]: getNameFromObj(Institution, language),
    [CREATE_TYPE_ENUM.Individual]: inEitherLanguage(Creator?.DisplayName, language),
  };
  const affiliation = getNameFromObj(Creator?.Affiliation, language);
  return (creators[CreatorType ?? ''] ?? '') + (affiliation && ` | ${affiliation}`);
}

export function course({ Title, Description, BroadCastType, Files = [], ViewCount }: SharedItem, language: Language) {
  const title = inEitherLanguage(Title, language);
  if (BroadCastType === BROAD_CAST_TYPE.Live) {
    return { title: strings('academy.app_live') + title, description: inEitherLanguage(Description, language) };
  }
  const seconds = Files.reduce((sum, { Length = 0 }) => sum + Length, 0);
  const time = language === 'zh' ? renderVideoTime(seconds) : String(Math.floor(seconds / 60) + 1);
  const views = strings('academy.video_views', { count: String(ViewCount ?? 0) });
  return { title, description: `${strings('academy.video_time', { time })}\n${views}` };
}

export function meetupDescription({ StartDate, Country, State, City }: SharedItem, language: Language) {
  if (!StartDate) return '';
  const start = inChina(StartDate);
  return strings('meetup.share_date', {
    month: language === 'zh' ? String(start.month() + 1) : MONTH_NAME[start.month()],
    day: String(start.date()),
    address: getAddress({ data: { Country, State, City }, language }),
  });
}

export const medWordTitle = ({ Word = '', Translation = '' }: SharedItem) =>
  `【${strings('medWord.tag')}】${Word} ${Translation}`;
const academyTitle: Writer = (item, language) => ({ title: `${appName()}｜${getNameFromObj(item, language)}` });
const tagTitle: Writer = (item, language) => ({ title: `${appName()}｜#${getNameFromObj(item, language)}` });
const webPage: Writer = ({ title, desc, link }) => ({ title: title || ' ', description: desc || link || ' ' });

const writers: Record<Rule, Writer> = {
  default_ALL: ({ ContentSummary }) => ({ title: ContentSummary, description: ContentSummary }),
  summaryShareInfo_All: ({ Title }, language) => ({ title: inEitherLanguage(Title, language), description: appName() }),
  guideShareInfo_All: ({ Title, Setter }, language) => ({
    title: inEitherLanguage(Title, language),
    description: inEitherLanguage(Setter, language),
  }),
  courseShareInfo_All: course,
  profileShareInfo_Friends: (item, language) => ({
    title: inEitherLanguage(item.DisplayName, language) + strings('common.appendProfile'),
    description: getUserDescText(item, language),
  }),
  profileShareInfo_Circle: ({ DisplayName }, language) => ({
    title: headed(inEitherLanguage(DisplayName, language) + strings('common.appendProfile')),
  }),
  opportunityShareInfo_Friends: ({ Title, Institution }, language) => ({
    title: inEitherLanguage(Title, language),
    description: `${strings('feeds.publisher')}: ${getNameFromObj(Institution, language)}`,
  }),
  opportunityShareInfo_Circle: ({ Title }, language) => ({ title: headed(inEitherLanguage(Title, language)) }),
  activityShareInfo_Friends: (item, language) => ({
    title: activityTitle(item, language),
    description: activityDescription(item, language),
  }),
  activityShareInfo_Circle: (item, language) => ({ title: headed(activityTitle(item, language)) }),
  inviteShareInfo_Friends: () => ({
    title: strings('invite.outside_share_friends_title'),
    description: strings('invite.outside_share_friends_desc'),
  }),
  inviteShareInfo_Circle: () => ({ title: strings('invite.outside_share_circle_title') }),
  groupDetail_All: ({ GroupName, Country, State, City }, language) => ({
    title: inEitherLanguage(GroupName, language),
    description: getAddress({ data: { Country, State, City }, language }),
  }),
  conference_Friends: (item, language) => ({
    title: inEitherLanguage(item.Title, language),
    description: meetupDescription(item, language),
  }),
  conference_Circle: ({ Title }, language) => ({ title: headed(inEitherLanguage(Title, language)) }),
  medWord_Friends: (item) => ({ title: medWordTitle(item), description: strings('medWord.description') }),
  medWord_Circle: (item) => ({ title: medWordTitle(item) }),
  customAcademy_Friends: (item, language) => ({
    ...academyTitle(item, language),
    description: inEitherLanguage(item.Description, language),
  }),
  customAcademy_Circle: academyTitle,
  tagPageList_Friends: (item, language) => ({
    ...tagTitle(item, language),
    description: inEitherLanguage(item.Description, language) || appName(),
  }),
  tagPageList_Circle: tagTitle,
  // Patients read Chinese.
  invitePatient_Friends: ({ DisplayName, Title, SubDepartment, Department, Affiliation }, language) => {
    const department = getNameFromObj(SubDepartment ?? {}, language) || getNameFromObj(Department, language);
    return {
      title: `${inEitherLanguage(DisplayName, language)}医生`,
      description: `${inEitherLanguage(Title, language)}｜${department}\n${getNameFromObj(Affiliation, language)}`,
    };
  },
  invitePatient_Circle: ({ DisplayName, Affiliation }, language) => ({
    title: `${inEitherLanguage(DisplayName, language)}医生 ${getNameFromObj(Affiliation, language)}`,
  }),
  navbarWebView_Friends: webPage,
  navbarWebView_Circle: webPage,
};

/** An item may also come spread out among the request's own fields. */
const itemOf = (request: ShareRequest) => request.data ?? (request as unknown as SharedItem);

/** The title and description on the card of a shared item, in their full length. */
export function getShareInfo(request: ShareRequest) {
  const { shareType, shareID, language } = request;
  const row = SHARE_INFO_ACTION.find((rule) => rule.shareType === shareType && rule.shareId.includes(shareID));
  const { title, description } = writers[row?.shareInfoType ?? SHARE_INFO_TYPE.Default](itemOf(request), language);
  return { title: title || appName(), description: description || '' };
}
