import type { NameByLanguage } from '../services/translations/byLanguage';
import type { LookupEntry } from '../state/lookups/actions';
import type { MedalLevel } from '../state/point/pointTypes';
import type { Learner, ProvinceSummary } from '../state/uptodate/learningRecords';
import { coming, scene } from './scene';
import { Action, forMembers, modal } from './scenePresets';

/** Without an academy, all bookmarks of the member. */
interface BookmarkParams {
  customAcademyId?: string;
  title?: NameByLanguage;
  customAcademyBookmarkTips?: NameByLanguage;
}

/** Where an incoming link of Android ends up first. */
const linkPage = () => import('../screens/onboarding/AndroidPreLinkPage');
const consultationPage = () => import('../screens/patientCare/ConsultationDetail/ConsultationDetail');

/** Every screen that opens above the tab bar. Its key is what links, pushes and the server's records name it by. */
export const RootScenes = {
  // App shell, state and navigation
  notification: scene(() => import('../screens/chat/Notification'), Action),
  navbarWebView: scene(() => import('../components/WebView/NavbarWebView'), Action),
  logMonitor: scene(() => import('../screens/debug/LogMonitor')),
  debugInfo: scene(() => import('../screens/debug/DebugInfo')),
  debugAdapt: scene(() => import('../screens/debug/Adapt')),
  debugUpToDate: scene(() => import('../screens/debug/UpToDateTest')),
  webApp: scene(() => import('../screens/webview/webApp'), Action),
  foldedNotificationList: scene(() => import('../screens/chat/FoldedNotificationList'), Action),
  utdSummaryLink: scene(linkPage, Action, { path: '/summaryLink/:sId' }),
  ActivityLink: scene(linkPage, Action, {
    path: ['/activityLink/:FeedItemId/:source', '/activityLink/:FeedItemId'],
  }),
  GuideLink: scene(linkPage, Action, { path: '/guideLink/:GuideId' }),
  CourseLink: scene(linkPage, Action, { path: '/courseLink/:cId' }),
  ProfileLink: scene(linkPage, Action, { path: '/userProfileLink/:id/' }),
  OpportunityLink: scene(linkPage, Action, { path: '/opportunityLink/:oId/' }),
  MedWordLink: scene(linkPage, Action, { path: '/medWordLink/:mId/' }),
  ConferenceLink: scene(linkPage, Action, { path: '/conferenceLink/:kqvId' }),
  CareChatLink: scene(linkPage, Action, { gesturesEnabled: false, path: '/careChatLink/:data' }),
  GroupLink: scene(linkPage, Action, { path: '/groupLink/:gId' }),
  AuthenticationLink: scene(linkPage, Action, { path: '/authenticationLink' }),
  PointCenterLink: scene(linkPage, Action, { path: '/pointCenterLink' }),
  // Common components and theme
  imageViewPage: scene(() => import('../screens/popout/ImageViewPage'), Action),
  editTextInput: scene(() => import('../components/TextInput/EditTextInput'), Action, {
    gesturesEnabled: false, // A swipe would drop what was typed without a question.
  }),
  // Sign-in and accounts
  resetPasswordValidate: scene(() => import('../screens/control/ResetPasswordValidate'), Action),
  resetPasswordV2: scene(() => import('../screens/control/ResetPasswordV2'), Action),
  authCode: scene(() => import('../screens/auth/AuthCode'), Action),
  onboard: scene(() => import('../screens/onboarding/InitLogin/InitLogin'), modal),
  phoneLogin: scene(() => import('../screens/onboarding/PhoneLogin/PhoneLogin'), Action),
  emailLogin: scene(() => import('../screens/onboarding/EmailLogin'), Action),
  // Home feed, circles, tags and global search
  tagPageList: scene(() => import('../screens/feeds/TagPageList'), Action),
  globalSearchResut: scene(() => import('../screens/global'), Action),
  globalSearch: scene(() => import('../screens/feeds/GlobalSearch'), Action),
  articleList: scene(() => import('../screens/feeds/ArticleList'), Action),
  recommendFeedList: scene(() => import('../screens/feeds/RecommendFeedList'), Action),
  moreHotTopicsList: scene(() => import('../screens/feeds/MoreHotTopicsList'), Action, {
    gesturesEnabled: false,
  }),
  medicalCase: scene(() => import('../screens/feeds/MedicalCase'), Action),
  circleDetail: scene(() => import('../screens/circle/CircleDetail'), Action),
  // Feed items, posting and comments
  activityList: scene(() => import('../screens/connection/ActivityList/ActivityList'), Action),
  feedItemDetail: scene(() => import('../screens/feeds/FeedItemDetail/FeedItemDetail'), Action),
  report: scene(() => import('../screens/feeds/Report'), Action),
  photo: scene(() => import('../screens/feeds/PhotoBrowserScene'), Action),
  likeList: scene(() => import('../screens/feeds/LikeList'), Action),
  addFeed: scene(() => import('../screens/feeds/AddFeedItem/AddFeedItem'), modal, {
    gesturesEnabled: false, // A swipe would drop what was written without a question.
  }),
  addFeedLink: scene(() => import('../screens/feeds/AddFeedLink'), modal),
  // Chat
  chatSetting: scene(() => import('../screens/chat/ChatSetting'), Action),
  message: scene(() => import('../screens/chat/MessagesHome'), Action),
  chatSearch: scene(() => import('../screens/chat/ChatSearch'), Action),
  contactSearch: scene(() => import('../screens/chat/ContactSearch'), Action),
  selectChat: scene(() => import('../screens/chat/SelectChat'), Action),
  // Connections, colleagues and invitations
  contactsList: scene(() => import('../screens/connection/ContactsList'), Action),
  invite: scene(() => import('../screens/invite'), Action),
  friendsInvited: scene(() => import('../screens/invite/FriendsInvited'), Action),
  orderDetailList: scene(() => import('../screens/invite/OrderDetailList'), Action),
  rulesOfActivity: scene(() => import('../screens/invite/RulesOfActivity'), Action),
  immediatelyInvitation: scene(() => import('../screens/invite/ImmediatelyInvitation'), Action),
  faceInvitation: scene(() => import('../screens/invite/FaceInvitation'), Action),
  connection: scene(() => import('../screens/connection/ConnectionHome/ConnectionHome'), Action),
  friendDetail: scene(() => import('../screens/connection/FriendDetail/FriendDetail'), Action),
  stagedUserDetail: scene(() => import('../screens/connection/StagedUserDetail/StagedUserDetail'), Action),
  followersList: scene(() => import('../screens/connection/FollowersList'), Action),
  followeesList: scene(() => import('../screens/connection/FolloweesList/FolloweesList'), Action),
  importContactStart: scene(() => import('../screens/connection/ImportContactStart'), Action),
  importContact: scene(() => import('../screens/connection/ImportContact/ImportContact'), Action),
  departmentsList: scene(() => import('../screens/colleagues/DepartmentsList'), Action),
  subDepartmentsList: scene(() => import('../screens/colleagues/SubDepartmentsList'), Action),
  departmentMemberList: scene(() => import('../screens/colleagues/DepartmentMemberList'), Action),
  colleagueSearchList: scene(() => import('../screens/colleagues/ColleagueSearchList'), Action),
  myDepartment: scene(() => import('../screens/colleagues/MyDepartment'), Action),
  offboardColleagues: scene(() => import('../screens/colleagues/OffboardColleagues'), modal, {
    gesturesEnabled: false,
  }),
  // Profile
  groupLookUpList: scene(() => import('../screens/group/GroupLookUpList'), Action, { gesturesEnabled: false }),
  enterProfilePage: scene(() => import('../screens/profile/EnterProfilePage'), Action, { gesturesEnabled: false }),
  profile: scene(() => import('../screens/profile/Profile/Profile'), Action),
  profileLabels: scene(() => import('../screens/profile/ProfileLabels'), Action),
  expList: scene(() => import('../screens/profile/ExpList'), Action),
  publicationList: scene(() => import('../screens/profile/PublicationList'), Action),
  awardsList: scene(() => import('../screens/profile/AwardsList'), Action),
  fullName: scene(() => import('../screens/profile/FullName'), Action, { gesturesEnabled: false }),
  currentUserType: scene(() => import('../screens/profile/CurrentUserType'), Action),
  degree: scene(() => import('../screens/profile/Degree'), Action, { gesturesEnabled: false }),
  authentication: scene(() => import('../screens/profile/Authentication/Authentication'), Action, {
    gesturesEnabled: false,
  }),
  kolFeaturedContent: scene(() => import('../screens/profile/KolFeaturedContent/KolFeaturedContent'), Action),
  createSignature: scene(() => import('../screens/profile/CreateSignature'), Action, { gesturesEnabled: false }),
  manageEdu: scene(() => import('../screens/profile/ManageEducation/ManageEducation'), modal, {
    gesturesEnabled: false,
  }),
  manageExp: scene(() => import('../screens/profile/ManageExperience/ManageExperience'), modal, {
    gesturesEnabled: false,
  }),
  manageProfessionalArea: scene(() => import('../screens/profile/ManageProfessionalArea'), modal),
  manageAwards: scene(() => import('../screens/profile/ManageAwards'), modal, { gesturesEnabled: false }),
  managePub: scene(() => import('../screens/profile/ManagePublication'), modal, { gesturesEnabled: false }),
  countrySelect: scene(() => import('../screens/profile/CountrySelect'), modal),
  stateSelect: scene(() => import('../screens/profile/StateSelect'), modal),
  pageSelect: scene(() => import('../screens/profile/PageSelect'), modal),
  multiSelect: scene(() => import('../components/Control/MultiSelect'), modal),
  subPageSelect: scene(() => import('../screens/profile/SubPageSelect'), modal),
  citySelect: scene(() => import('../screens/profile/CitySelect'), modal),
  fillContent: scene(() => import('../components/Profile/FillContent'), modal, { gesturesEnabled: false }),
  // Chronic pain studio, care surveys and reports
  surveyDetail: scene(() => import('../screens/chat/SurveyDetail/SurveyDetail'), forMembers),
  surveyTemplateList: scene(() => import('../screens/chat/SurveyTemplateList'), forMembers),
  dataReport: scene(() => import('../screens/chronicPainStudio/DataReport'), forMembers),
  dataReportEntry: scene(() => import('../screens/chronicPainStudio/DataReportEntry'), forMembers),
  serviceVerification: scene(() => import('../screens/chronicPainStudio/ServiceVerification'), forMembers),
  // Patient management
  patientEduResourceList: scene(() => import('../screens/patientCare/PatientEduResourceList'), Action),
  searchEduResourceList: scene(() => import('../screens/patientCare/SearchEduResourceList'), Action),
  followUpPlan: scene(() => import('../screens/patientCare/FollowUpPlan'), forMembers),
  managementPlanList: scene(() => import('../screens/patientCare/ManagementPlanList'), forMembers),
  managementPlanDetail: scene(() => import('../screens/patientCare/ManagementPlanDetail'), forMembers),
  followUpPlanDetail: scene(() => import('../screens/patientCare/FollowUpPlanDetail'), forMembers),
  myPatients: scene(() => import('../screens/patientCare/MyPatients'), forMembers),
  searchMyPatients: scene(() => import('../screens/patientCare/SearchMyPatients'), forMembers),
  selectPatient: scene(() => import('../screens/patientCare/SelectPatient'), forMembers),
  multipleSelectPatient: scene(() => import('../screens/patientCare/MultipleSelectPatient'), forMembers),
  followUpChatList: scene(() => import('../screens/patientCare/FollowUpChatList'), forMembers),
  patientCheckInList: scene(() => import('../screens/patientCare/TodayPatientCheckInList'), forMembers),
  patientDetail: scene(() => import('../screens/patientCare/PatientDetail'), forMembers),
  joinGroupNoSelector: scene(() => import('../screens/patientCare/JoinGroupNoSelector'), forMembers),
  diseaseGroup: scene(() => import('../screens/patientCare/DiseaseGroup'), forMembers),
  addDiseaseList: scene(() => import('../screens/patientCare/AddDiseaseList'), forMembers),
  myQRCode: scene(() => import('../screens/patientCare/MyQRCode'), forMembers),
  painLogDetail: scene(() => import('../screens/patientCare/PainLogDetail'), forMembers),
  // Consultations and care chat
  consultationDetail: scene(consultationPage, forMembers),
  myConsultations: scene(() => import('../screens/patientCare/MyConsultations'), forMembers),
  phoneConsultations: scene(() => import('../screens/patientCare/PhoneConsultations'), forMembers),
  myConsultationSearch: scene(() => import('../screens/patientCare/MyConsultationSearch'), forMembers),
  ConsultationDetailLink: scene(consultationPage, forMembers, { path: '/consultationDetailLink/:id' }),
  // Prescriptions, medication advice and medicine library
  medicineDetail: scene(() => import('../screens/medicine/MedicineDetail'), Action),
  selectMedicine: scene(() => import('../screens/medicine/SelectMedicine'), Action),
  secondaryMedCategory: scene(() => import('../screens/medicine/SecondaryMedCategory'), Action),
  medicineList: scene(() => import('../screens/medicine/MedicineList'), Action),
  medicineSearch: scene(() => import('../screens/medicine/MedicineSearch'), Action),
  medicinePandect: scene(() => import('../screens/medicine/MedicinePandect'), Action),
  prefacePage: scene(() => import('../screens/medicine/PrefacePage'), Action),
  createPrescription: scene(() => import('../screens/prescription/CreatePrescription'), forMembers, {
    gesturesEnabled: false, // A swipe would drop what was entered.
  }),
  searchDrug: scene(() => import('../screens/prescription/SearchDrug'), forMembers),
  drugInstruction: scene(() => import('../screens/prescription/DrugInstruction'), forMembers),
  doctorAdvice: scene(() => import('../screens/patientCare/DoctorAdvice'), forMembers, {
    gesturesEnabled: false, // A swipe would leave the conclusion without a question.
  }),
  viewDoctorAdvice: scene(() => import('../screens/patientCare/ViewDoctorAdvice'), forMembers),
  prescriptionDetail: scene(() => import('../screens/prescription/PrescriptionDetail'), forMembers),
  adviceDetail: scene(() => import('../screens/advice/AdviceDetail'), forMembers),
  createAdvice: scene(() => import('../screens/advice/CreateAdvice'), forMembers, { gesturesEnabled: false }),
  searchDrugAdvice: scene(() => import('../screens/advice/SearchDrug'), forMembers),
  drugInstructionAdvice: scene(() => import('../screens/advice/DrugInstruction'), forMembers),
  nerivioInstruction: scene(() => import('../screens/advice/NerivioInstruction'), forMembers),
  // Practice info and expert diagnosis
  serviceSetting: scene(() => import('../screens/practiceInfo/ServiceSetting'), forMembers, {
    gesturesEnabled: false,
  }),
  workTimeSetting: scene(() => import('../screens/practiceInfo/WorkTimeSetting'), forMembers, {
    gesturesEnabled: false,
  }),
  practiceInfo: scene(() => import('../screens/practiceInfo/PracticeInfo'), forMembers),
  edChoosePatient: scene(() => import('../screens/expertDiagnosis/EDChoosePatient'), forMembers, {
    path: '/edChoosePatient',
  }),
  edChooseExpert: scene(() => import('../screens/expertDiagnosis/EDChooseExpert'), forMembers, {
    path: '/edChooseExpert',
  }),
  edChooseCalendar: scene(() => import('../screens/expertDiagnosis/EDChooseCalendar'), forMembers, {
    path: '/edChooseCalendar',
  }),
  edChooseFile: scene(() => import('../screens/expertDiagnosis/EDChooseFile'), forMembers, {
    path: '/edChooseFile',
  }),
  edChooseIssue: scene(() => import('../screens/expertDiagnosis/EDChooseIssue'), forMembers, {
    path: '/edChooseIssue',
  }),
  edChooseSuccess: scene(() => import('../screens/expertDiagnosis/EDChooseSuccess'), forMembers, {
    path: '/edChooseSuccess',
    gesturesEnabled: false, // What lies below has been sent.
  }),
  edAgreement: scene(() => import('../screens/expertDiagnosis/EDAgreement'), Action, { path: '/edAgreement' }),
  edOrder: scene(() => import('../screens/expertDiagnosis/EDOrder'), forMembers, {
    path: '/edOrder',
  }),
  // Academy, courses, guides and meetups
  guideItemList: scene(() => import('../screens/academy/GuideItemList'), Action),
  guideAllList: scene(() => import('../screens/academy/GuideAllList'), Action),
  guideDetail: scene(() => import('../screens/academy/GuideDetail/GuideDetail'), Action),
  showPDF: scene(() => import('../screens/academy/ShowPDF/ShowPDF'), Action),
  courseListWithTag: scene(() => import('../screens/academy/CourseListWithTag'), Action),
  broadCastList: scene(() => import('../screens/academy/BroadCastList'), Action),
  listByTagIds: scene(() => import('../screens/customAcademy/ListByTagIds'), Action),
  academySearchList: scene(() => import('../screens/customAcademy/AcademySearchList'), Action),
  courseDetail: scene(() => import('../screens/academy/CourseDetail/CourseDetail'), Action),
  courseSearch: scene(() => import('../screens/academy/CourseSearch'), Action),
  guideSearch: scene(() => import('../screens/guide/GuideSearch'), Action),
  guideListWithTopic: scene(() => import('../screens/guide/GuideListWithTopic'), Action),
  eventsDetail: scene(() => import('../screens/feeds/EventsDetail/EventsDetail'), Action),
  webZoom: scene(() => import('../screens/webview/WebZoom/WebZoom'), Action),
  medicalToday: scene(() => import('../screens/academy/TodayMedicine/TodayMedicine'), Action),
  topicList: scene(() => import('../screens/academy/TopicList'), Action),
  meetup: scene(() => import('../screens/meetup'), Action),
  conferenceDetail: scene(() => import('../screens/meetup/ConferenceDetail'), Action),
  meetupInterestedList: scene(() => import('../screens/meetup/MeetupInterestedList'), Action),
  meetupSearch: scene(() => import('../screens/meetup/MeetupSearch'), Action),
  myMeetup: scene(() => import('../screens/meetup/MyMeetup'), Action),
  painAcademy: scene(() => import('../screens/customAcademy/CustomAcademy'), Action),
  customAcademy: scene(() => import('../screens/customAcademy/CustomAcademy'), Action),
  // Clinical reference, assistant and learning statistics
  myStudy: scene(coming<object>('screens/control/MyStudy'), Action),
  residencyBases: scene(coming<object>('screens/residencyBases/ResidencyBases'), Action),
  allProvinces: scene(coming<object>('screens/residencyBases/AllProvinces'), Action),
  institutionsList: scene(coming<Pick<ProvinceSummary, 'State'>>('screens/residencyBases/InstitutionsList'), Action),
  updSearch: scene(() => import('../screens/uptodate/UpToDateSearch/UpToDateSearch'), Action),
  utdSummary: scene(() => import('../screens/uptodate/UpToDateSummary/UpToDateSummary'), Action),
  zirezo: scene(() => import('../screens/webview/zirezo'), Action),
  learnDesc: scene(coming<object>('screens/control/LearnDesc'), Action),
  searchStatistics: scene(coming<object>('screens/control/SearchStatistics'), Action),
  todayStanding: scene(coming<{ today?: boolean; gId?: string }>('screens/control/TodayStanding'), Action),
  learnCenter: scene(coming<{ gId?: string }>('screens/control/ManageLearning'), Action),
  departmentLearning: scene(coming<{ data: LookupEntry; gId?: string }>('screens/control/DepartmentLearning'), Action),
  userLearningDetail: scene(coming<{ data: Learner; gId?: string }>('screens/control/UserLearningDetail'), Action),
  learningDetailChart: scene(coming<{ dId?: string; gId?: string }>('screens/control/LearningDetailChart'), Action),
  learningSlacker: scene(coming<{ dId?: string; gId?: string }>('screens/control/LearningSlacker'), Action),
  updDetail: scene(() => import('../screens/uptodate/UpToDateDetail/UpToDateDetail'), modal),
  updLoginMoreMethod: scene(() => import('../screens/uptodate/UpdLoginMoreMethod'), Action),
  // Medical English
  wordCalendar: scene(() => import('../screens/education/WordCalendar'), Action),
  medWordCategory: scene(() => import('../screens/education/MedWordCategory'), Action),
  medWordQuiz: scene(() => import('../screens/education/MedWordQuiz'), Action),
  medWordExam: scene(() => import('../screens/education/MedWordExam/MedWordExam'), Action, { gesturesEnabled: false }),
  medWordResult: scene(() => import('../screens/education/MedWordResult/MedWordResult'), Action),
  shareQuizResult: scene(() => import('../screens/education/ShareQuizResult/ShareQuizResult'), modal),
  medicalEnglish: scene(() => import('../screens/education/MedicalEnglish/MedicalEnglish'), Action),
  medWordDetail: scene(() => import('../screens/education/MedWordDetail/MedWordDetail'), Action),
  medWordList: scene(() => import('../screens/education/MedWordList'), Action),
  // Institutions and associations
  groupDetail: scene(() => import('../screens/group/GroupDetail/GroupDetail'), Action),
  groupListPage: scene(() => import('../screens/group/GroupListPage'), Action),
  editGroupIndex: scene(() => import('../screens/group/EditGroupIndex'), Action),
  editGroup: scene(() => import('../screens/group/EditGroup'), Action, { gesturesEnabled: false }),
  moderatorList: scene(() => import('../screens/group/ModeratorList'), Action),
  addModerator: scene(() => import('../screens/group/AddModerator'), Action),
  groupActivitiesList: scene(() => import('../screens/group/GroupActivitiesList'), Action),
  opportunityApplicationList: scene(() => import('../screens/group/OpportunityApplicationList'), Action),
  groupNotification: scene(() => import('../screens/group/GroupNotification'), Action),
  groupSearch: scene(() => import('../screens/group/GroupSearch'), Action),
  groupMemberList: scene(() => import('../screens/group/GroupMemberList'), Action),
  manageGroupMembers: scene(() => import('../screens/group/ManageGroupMembers'), Action),
  denyAssociation: scene(() => import('../screens/group/DenyAssociation'), Action, { gesturesEnabled: false }),
  groupOpportunityList: scene(() => import('../screens/group/GroupOpportunityList'), Action),
  groupSceneryList: scene(() => import('../screens/group/GroupSceneryList'), Action),
  lookSceneryVideo: scene(() => import('../screens/group/LookSceneryVideo'), Action),
  // Opportunities
  opportunitySearch: scene(() => import('../screens/opportunity/OpportunitySearch'), Action),
  groupRankingList: scene(() => import('../screens/opportunity/GroupRankingList'), Action),
  hospitalDataSource: scene(() => import('../screens/opportunity/HospitalDataSource'), Action),
  opportunityList: scene(() => import('../screens/opportunity/OpportunityHome/OpportunityHome'), Action),
  opportunityListAll: scene(() => import('../screens/opportunity/OpportunityList'), Action),
  opportunityDetail: scene(() => import('../screens/opportunity/OpportunityDetail/OpportunityDetail'), Action),
  applyDetail: scene(() => import('../screens/control/ApplyDetail/ApplyDetail'), Action),
  repDecline: scene(() => import('../screens/control/RepDecline'), Action, { gesturesEnabled: false }),
  declineOffer: scene(() => import('../screens/control/DeclineOffer'), Action, { gesturesEnabled: false }),
  applied: scene(() => import('../screens/control/opportunityLists/Applied'), Action),
  received: scene(() => import('../screens/control/opportunityLists/Received'), Action),
  post: scene(() => import('../screens/control/opportunityLists/Post'), Action),
  createOpportunity: scene(() => import('../screens/control/CreateOpportunity/CreateOpportunity'), modal, {
    gesturesEnabled: false,
  }),
  customOpportunity: scene(() => import('../screens/opportunity/CustomOpportunity'), modal, { gesturesEnabled: false }),
  // Me area, settings, bookmarks, points and medals
  pointCenter: scene(() => import('../screens/point/PointCenter/PointCenter'), Action),
  giftStore: scene(() => import('../screens/point/GiftStore/GiftStore'), Action),
  orderHistory: scene(() => import('../screens/point/OrderHistory'), Action),
  languageSettings: scene(() => import('../screens/control/LanguageSettings'), Action),
  accountSetting: scene(() => import('../screens/control/AccountSetting'), Action),
  accountOperation: scene(() => import('../screens/control/AccountOperation/AccountOperation'), Action),
  aboutUs: scene(() => import('../screens/control/AboutUs/AboutUs'), Action),
  copyright: scene(() => import('../screens/control/Copyright'), Action),
  patientAgreement: scene(() => import('../screens/control/PatientAgreement'), Action),
  disclaimer: scene(() => import('../screens/control/Disclaimer'), Action),
  setting: scene(() => import('../screens/control/Setting'), Action),
  themeSetting: scene(() => import('../screens/control/ThemeSetting'), Action),
  bookmark: scene(coming<BookmarkParams>('screens/control/Bookmark'), Action),
  appFeedback: scene(() => import('../screens/control/AppFeedback'), Action, { gesturesEnabled: false }),
  medalDetail: scene(coming<{ bId: string; mId?: string }>('screens/control/MedalDetail'), Action),
  shareMedal: scene(
    coming<{ data: Partial<MedalLevel>; badgeName?: NameByLanguage }>('screens/control/ShareMedal'),
    modal,
  ),
  myMedal: scene(coming<{ mId?: string }>('screens/control/MyMedal'), Action),
};
