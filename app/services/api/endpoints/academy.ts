import type { CourseSummary } from '../../../state/academy/courseSummary';
import type { GuideSummary } from '../../../state/academy/guideSummary';
import type { Paging } from '../../../state/paging';
import { get, post } from '../http';

export const academy = {
  // Academy
  getAcademy: get('/Academy/GetAcademy'),
  getAcademyExperts: get('/Academy/GetAcademyExperts'),
  shareAcademyToChatSessions: post('/Academy/ShareToChatSessions'),
  shareAcademyWithFriends: post('/Academy/ShareWithFriends'),
  shareAcademySocial: post('/Academy/ShareSocial'),
  getExpertArticles: post('/Academy/GetExpertArticles'),

  // Course
  getMyWmpCourses: get('/Course/GetMyWmpCourses'),
  getCoursesForWmp: get('/Course/GetCoursesForWmp'),
  getMyBookmarkCourses: get('/Course/GetMyBookmarks'),
  getCoursesByTagId: get<Paging & { tId?: string }, { Courses?: CourseSummary[]; Total?: number }>(
    '/Course/GetCourses',
  ),
  getBroadCastCourses: get<Paging, { Courses?: CourseSummary[] }>('/Course/GetBroadCastCourses'),
  getCourses: get<Paging & { tId?: string }, { Courses?: CourseSummary[]; Total?: number }>('/Course/GetCourses'),
  getRelatedCourses: get('/Course/GetRelatedCourses'),
  browse: get('/Course/Browse'),
  getCourseComments: get('/Course/GetComments'),
  getCoursesBySubjectuserMId: get('/Course/GetCoursesBySubjectuserMId'),
  shareCourseSocial: post('/Course/ShareSocial'),
  play: post('/Course/Play'),
  stop: post('/Course/Stop'),
  commentCourse: post('/Course/Comment'),
  shareCourseToChatSessions: post('/Course/ShareToChatSessions'),
  shareCourseWithFriends: post('/Course/ShareWithFriends'),
  getCourseByAllTagIds: post('/Course/GetCourseByAllTagIds'),
  shareCourseWithAllPatients: post('/Course/ShareCourseWithAllPatients'),
  shareCourseWithPatients: post('/Course/ShareCourseWithPatients'),
  shareCourseWithPatient: post('/Course/ShareCourseWithPatient'),

  // Guide
  getFeaturedDepartments: get('/Guide/GetFeaturedDepartments'),
  getFeaturedDepartments_v2: get('/Guide/GetFeaturedDepartments_v2'),
  getFeaturedDepartments_v3: get('/Guide/GetFeaturedDepartments_v3'),
  getMainDeptTags: get('/Guide/GetMainDeptTags'),
  getSecondaryDeptTags: get('/Guide/GetSecondaryDeptTags'),
  getGuideList: get('/Guide/GetGuideList'),
  getGuidesByTag: get('/Guide/GetGuidesByTag'),
  getCoursewareCategoryTags: get('/Guide/GetCoursewareCategoryTags'),
  getGuidesByTagId: get<Paging & { TagId: string }, GuideSummary[]>('/Guide/GetGuidesByTag'),
  getGuidesByDepartment: get('/Guide/GetGuidesByDepartment'),
  getGuide: get('/Guide/GetGuide'),
  getGuidesBySubjectuserMId: get('/Guide/GetGuidesBySubjectuserMId'),
  shareGuideSocial: post('/Guide/ShareSocial'),
  logDownloadGuide: post('/Guide/LogDownloadGuide'),
  shareGuideToChatSessions: post('/Guide/ShareToChatSessions'),
  shareGuideWithFriends: post('/Guide/ShareWithFriends'),
  getGuidesByAllTagIds: post('/Guide/GetGuidesByAllTagIds'),

  // Meetup
  getMeetups: get('/Meetup/GetMeetups'),
  getDepartmentsForFilter: get('/Meetup/GetDepartmentsForFilter'),
  getMeetupDetails: get('/Meetup/GetMeetupDetails'),
  getMyFollowedMeetups: get('/Meetup/GetMyFollowedMeetups'),
  getMeetupParticipants: get('/Meetup/GetMeetupParticipants'),
  shareMeetupToChatSessions: post('/Meetup/ShareToChatSessions'),
  shareMeetupWithFriends: post('/Meetup/ShareWithFriends'),
  shareMeetupSocial: post('/Meetup/ShareSocial'),
  followMeetup: post('/Meetup/Follow'),
  unfollowMeetup: post('/Meetup/Unfollow'),
};
