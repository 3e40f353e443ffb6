import type { ValueOf } from '../../utils/valueOf';

/** The spots that editors fill on the server with banners, grids and lists. */
export const FEATURED = {
  Academy001: 'Academy001',
  HomeBanner: 'HomeBanner',
  Courseware: 'Courseware',
  HomeGrid: 'HomeGrid',
  CourseShortcuts: 'CourseShortcuts',
  OpportunityBanner: 'OpportunityBanner',
  OpportunityGrid: 'OpportunityGrid',
  GuideGrid: 'GuideGrid',
  AcademyTopic: 'AcademyTopic',
  AcademyRecommended: 'AcademyRecommended',
  FeaturedColumns: 'FeaturedColumns',
  PainAcademy: 'PainAcademy',
  AcademyExperts: 'AcademyExperts',
  MedWordCategory: 'MedWordCategory',
  CircleSpot: 'CircleSpot',
  DoctorHandbook: 'DoctorHandbook',
  HomeAcademy: 'HomeAcademy',
  HomeBanner172: 'HomeBanner172',
  SurveyTemplateTab: 'SurveyTemplateTab',
  ResourcesClassify: 'ResourcesClassify',
  PatientCourseCategory: 'PatientCourseCategory',
  CareReportSpot: 'CareReportSpot',
} as const;
export type FeaturedSpot = ValueOf<typeof FEATURED>;
