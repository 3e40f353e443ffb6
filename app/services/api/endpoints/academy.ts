import type { SessionMessage } from '../../../state/chat/chatRecords';
import type { CourseQuery } from '../../../state/academy/actions';
import type { CourseDetail } from '../../../state/academy/courseDetail';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import type { GuideDetail, GuideSummary } from '../../../state/academy/guideSummary';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import type { AcademyExpert, CustomAcademy } from '../../../state/customAcademy/academyRecord';
import type { AcademyQuery } from '../../../state/customAcademy/actions';
import type { AllTagsQuery } from './feeds';
import type { FeaturedQuery } from '../../../state/kol/actions';
import type { Meetup, MeetupDepartment } from '../../../state/meetup/meetupRecord';
import type { Paging } from '../../../state/paging';
import type { SocialShare } from '../../../state/shares';
import type { EduVideo } from '../../../state/patientCare/eduResources';
import { get, set, tell } from '../operations';
import { nowhere, once, seen } from '../once';
import { intoChats, toFriends } from './sharing';
import type { EduQuery } from './feeds';
import type { AllPatients } from './patients';

const careChatLooks = () => import('../arrived/careChats');
const patientLooks = () => import('../arrived/patients');

type Academy = { AcademyId: string };
type Course = { CourseId: string };
type Guide = { GuideId: string };
type OfMeetup = { MeetupId: string };
type CoursePage = { Courses?: CourseSummary[]; Total?: number };
type EduVideoPage = { Courses?: EduVideo[] };
type GuidePage = { Guides?: GuideSummary[]; Total?: number };
type GuidesOfTag = Paging & { TagId: string };
type MeetupPage = { Meetups?: Meetup[]; Total?: number };

/** Which clip is played, and where, in seconds. */
export interface PlayPosition {
  FileIndex: number;
  TimeCursor: number;
}
/** Days in milliseconds since the epoch; the ids as the text of a list. */
interface MeetupQuery extends Paging {
  startDate?: number;
  endDate?: number;
  departmentIds?: string;
  st?: string;
}

export const academy = {
  // Academy
  getAcademy: get<AcademyQuery, CustomAcademy>('/Academy/GetAcademy'),
  getAcademyExperts: get<Paging & { aId: string; st?: string }, AcademyExpert[]>('/Academy/GetAcademyExperts'),
  shareAcademyToChatSessions: intoChats<Academy>('/Academy/ShareToChatSessions'),
  shareAcademyWithFriends: toFriends<Academy>('/Academy/ShareWithFriends'),
  shareAcademySocial: tell<Academy & SocialShare, void>('/Academy/ShareSocial'),
  getExpertArticles: get('/Academy/GetExpertArticles', 'POST'),

  // Course
  getMyWmpCourses: get<Paging & { pr: true }, EduVideoPage>('/Course/GetMyWmpCourses'),
  getCoursesForWmp: get<EduQuery & { pr: true }, EduVideoPage>('/Course/GetCoursesForWmp'),
  getMyBookmarkCourses: get('/Course/GetMyBookmarks'),
  getCoursesByTagId: get<CourseQuery, CoursePage>('/Course/GetCourses'),
  getBroadCastCourses: get<Paging, { Courses?: CourseSummary[] }>('/Course/GetBroadCastCourses'),
  getCourses: get<CourseQuery, CoursePage>('/Course/GetCourses'),
  getRelatedCourses: get<{ cId: string }, CoursePage>('/Course/GetRelatedCourses'),
  browse: get<{ cId: string }, CourseDetail>('/Course/Browse'),
  getCourseComments: get('/Course/GetComments'),
  getCoursesBySubjectuserMId: get<FeaturedQuery, CoursePage>('/Course/GetCoursesBySubjectuserMId'),
  shareCourseSocial: tell<Course & SocialShare, void>('/Course/ShareSocial'),
  play: tell<Course & Partial<PlayPosition> & { Password?: string }, void>('/Course/Play'),
  stop: tell<Course & PlayPosition, void>('/Course/Stop', 'POST', { keepalive: true }),
  commentCourse: once('/Course/Comment', nowhere),
  shareCourseToChatSessions: intoChats<Course>('/Course/ShareToChatSessions'),
  shareCourseWithFriends: toFriends<Course>('/Course/ShareWithFriends'),
  getCourseByAllTagIds: get<AllTagsQuery, CoursePage>('/Course/GetCourseByAllTagIds', 'POST'),
  shareCourseWithAllPatients: once<Course & AllPatients, void>(
    '/Course/ShareCourseWithAllPatients',
    seen(patientLooks, 'received'),
  ),
  shareCourseWithPatients: once<Course & { PatientIds: string[] }, void>(
    '/Course/ShareCourseWithPatients',
    seen(patientLooks, 'received'),
  ),
  shareCourseWithPatient: once<Course & { SessionId: string }, { Message?: SessionMessage } | null>(
    '/Course/ShareCourseWithPatient',
    seen(careChatLooks, 'course'),
  ),

  // Guide
  getFeaturedDepartments: get('/Guide/GetFeaturedDepartments'),
  getFeaturedDepartments_v2: get('/Guide/GetFeaturedDepartments_v2'),
  getFeaturedDepartments_v3: get<object, object[]>('/Guide/GetFeaturedDepartments_v3'),
  getMainDeptTags: get('/Guide/GetMainDeptTags'),
  getSecondaryDeptTags: get('/Guide/GetSecondaryDeptTags'),
  getGuideList: get<Paging & { SearchTermTitle?: string; SearchTermSetter?: string }, GuidePage>('/Guide/GetGuideList'),
  getGuidesByTag: get<GuidesOfTag, GuideSummary[]>('/Guide/GetGuidesByTag'),
  getCoursewareCategoryTags: get('/Guide/GetCoursewareCategoryTags'),
  getGuidesByTagId: get<GuidesOfTag, GuideSummary[]>('/Guide/GetGuidesByTag'),
  getGuidesByDepartment: get('/Guide/GetGuidesByDepartment'),
  getGuide: get<Guide, GuideDetail>('/Guide/GetGuide'),
  getGuidesBySubjectuserMId: get<FeaturedQuery, GuidePage>('/Guide/GetGuidesBySubjectuserMId'),
  shareGuideSocial: tell<Guide & SocialShare, void>('/Guide/ShareSocial'),
  logDownloadGuide: tell<object, void>('/Guide/LogDownloadGuide'),
  shareGuideToChatSessions: intoChats<Guide>('/Guide/ShareToChatSessions'),
  shareGuideWithFriends: toFriends<Guide>('/Guide/ShareWithFriends'),
  getGuidesByAllTagIds: get<AllTagsQuery, GuidePage>('/Guide/GetGuidesByAllTagIds', 'POST'),

  // Meetup
  getMeetups: get<MeetupQuery, MeetupPage>('/Meetup/GetMeetups'),
  getDepartmentsForFilter: get<object, MeetupDepartment[]>('/Meetup/GetDepartmentsForFilter'),
  getMeetupDetails: get<{ mId: string }, { Meetup?: Meetup; Departments?: MeetupDepartment[] }>(
    '/Meetup/GetMeetupDetails',
  ),
  getMyFollowedMeetups: get<Paging & { past: 'true' | 'false' }, MeetupPage>('/Meetup/GetMyFollowedMeetups'),
  getMeetupParticipants: get<Paging & { mId: string }, MemberSummary[]>('/Meetup/GetMeetupParticipants'),
  shareMeetupToChatSessions: intoChats<OfMeetup>('/Meetup/ShareToChatSessions'),
  shareMeetupWithFriends: toFriends<OfMeetup>('/Meetup/ShareWithFriends'),
  shareMeetupSocial: tell<OfMeetup & SocialShare, void>('/Meetup/ShareSocial'),
  followMeetup: set<OfMeetup, void>('/Meetup/Follow'),
  unfollowMeetup: set('/Meetup/Unfollow'),
};
