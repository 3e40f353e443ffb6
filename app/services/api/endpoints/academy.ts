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
import type { SocialShare, ToMembers, ToSessions } from '../../../state/shares';
import type { EduVideo } from '../../../state/patientCare/eduResources';
import { get, post } from '../http';
import type { EduQuery } from './feeds';
import type { AllPatients } from './patients';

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
  getAcademy: get<AcademyQuery, CustomAcademy | null>('/Academy/GetAcademy'),
  getAcademyExperts: get<Paging & { aId: string; st?: string }, AcademyExpert[] | null>('/Academy/GetAcademyExperts'),
  shareAcademyToChatSessions: post<Academy & ToSessions, void>('/Academy/ShareToChatSessions'),
  shareAcademyWithFriends: post<Academy & ToMembers, void>('/Academy/ShareWithFriends'),
  shareAcademySocial: post<Academy & SocialShare, void>('/Academy/ShareSocial'),
  getExpertArticles: post('/Academy/GetExpertArticles'),

  // Course
  getMyWmpCourses: get<Paging & { pr: true }, EduVideoPage | null>('/Course/GetMyWmpCourses'),
  getCoursesForWmp: get<EduQuery & { pr: true }, EduVideoPage | null>('/Course/GetCoursesForWmp'),
  getMyBookmarkCourses: get('/Course/GetMyBookmarks'),
  getCoursesByTagId: get<CourseQuery, CoursePage | null>('/Course/GetCourses'),
  getBroadCastCourses: get<Paging, { Courses?: CourseSummary[] }>('/Course/GetBroadCastCourses'),
  getCourses: get<CourseQuery, CoursePage | null>('/Course/GetCourses'),
  getRelatedCourses: get<{ cId: string }, CoursePage | null>('/Course/GetRelatedCourses'),
  browse: get<{ cId: string }, CourseDetail | null>('/Course/Browse'),
  getCourseComments: get('/Course/GetComments'),
  getCoursesBySubjectuserMId: get<FeaturedQuery, CoursePage | null>('/Course/GetCoursesBySubjectuserMId'),
  shareCourseSocial: post<Course & SocialShare, void>('/Course/ShareSocial'),
  play: post<Course & Partial<PlayPosition> & { Password?: string }, void>('/Course/Play'),
  stop: post<Course & PlayPosition, void>('/Course/Stop', { keepalive: true }),
  commentCourse: post('/Course/Comment'),
  shareCourseToChatSessions: post<Course & ToSessions, void>('/Course/ShareToChatSessions'),
  shareCourseWithFriends: post<Course & ToMembers, void>('/Course/ShareWithFriends'),
  getCourseByAllTagIds: post<AllTagsQuery, CoursePage | null>('/Course/GetCourseByAllTagIds'),
  shareCourseWithAllPatients: post<Course & AllPatients, void>('/Course/ShareCourseWithAllPatients'),
  shareCourseWithPatients: post<Course & { PatientIds: string[] }, void>('/Course/ShareCourseWithPatients'),
  shareCourseWithPatient: post<Course & { SessionId: string }, { Message?: SessionMessage } | null>(
    '/Course/ShareCourseWithPatient',
  ),

  // Guide
  getFeaturedDepartments: get('/Guide/GetFeaturedDepartments'),
  getFeaturedDepartments_v2: get('/Guide/GetFeaturedDepartments_v2'),
  getFeaturedDepartments_v3: get<object, object[] | null>('/Guide/GetFeaturedDepartments_v3'),
  getMainDeptTags: get('/Guide/GetMainDeptTags'),
  getSecondaryDeptTags: get('/Guide/GetSecondaryDeptTags'),
  getGuideList: get<Paging & { SearchTermTitle?: string; SearchTermSetter?: string }, GuidePage | null>(
    '/Guide/GetGuideList',
  ),
  getGuidesByTag: get<GuidesOfTag, GuideSummary[] | null>('/Guide/GetGuidesByTag'),
  getCoursewareCategoryTags: get('/Guide/GetCoursewareCategoryTags'),
  getGuidesByTagId: get<GuidesOfTag, GuideSummary[] | null>('/Guide/GetGuidesByTag'),
  getGuidesByDepartment: get('/Guide/GetGuidesByDepartment'),
  getGuide: get<Guide, GuideDetail | null>('/Guide/GetGuide'),
  getGuidesBySubjectuserMId: get<FeaturedQuery, GuidePage | null>('/Guide/GetGuidesBySubjectuserMId'),
  shareGuideSocial: post<Guide & SocialShare, void>('/Guide/ShareSocial'),
  logDownloadGuide: post<object, void>('/Guide/LogDownloadGuide'),
  shareGuideToChatSessions: post<Guide & ToSessions, void>('/Guide/ShareToChatSessions'),
  shareGuideWithFriends: post<Guide & ToMembers, void>('/Guide/ShareWithFriends'),
  getGuidesByAllTagIds: post<AllTagsQuery, GuidePage | null>('/Guide/GetGuidesByAllTagIds'),

  // Meetup
  getMeetups: get<MeetupQuery, MeetupPage | null>('/Meetup/GetMeetups'),
  getDepartmentsForFilter: get<object, MeetupDepartment[] | null>('/Meetup/GetDepartmentsForFilter'),
  getMeetupDetails: get<{ mId: string }, { Meetup?: Meetup; Departments?: MeetupDepartment[] } | null>(
    '/Meetup/GetMeetupDetails',
  ),
  getMyFollowedMeetups: get<Paging & { past: 'true' | 'false' }, MeetupPage | null>('/Meetup/GetMyFollowedMeetups'),
  getMeetupParticipants: get<Paging & { mId: string }, MemberSummary[] | null>('/Meetup/GetMeetupParticipants'),
  shareMeetupToChatSessions: post<OfMeetup & ToSessions, void>('/Meetup/ShareToChatSessions'),
  shareMeetupWithFriends: post<OfMeetup & ToMembers, void>('/Meetup/ShareWithFriends'),
  shareMeetupSocial: post<OfMeetup & SocialShare, void>('/Meetup/ShareSocial'),
  followMeetup: post<OfMeetup, void>('/Meetup/Follow'),
  unfollowMeetup: post('/Meetup/Unfollow'),
};
