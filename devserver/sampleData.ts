/*
 * Fills a database with sample records, one area after another, and marks each area when it is
 * done. A further call skips the marked areas, so it adds only what is new and leaves earlier
 * records alone. The order of `areas` counts twice: a filler may need the records of those before
 * it, and whatever stands before `profiles` is taken as present in databases with the single old
 * mark. A new area therefore belongs after `profiles`, or those databases will never get it. The
 * names are the keys of the marks, so a renamed area would be filled a second time.
 */
import { addSampleLessons } from './academy/sampleLessons';
import { addSampleAccounts } from './accounts/sampleAccounts';
import { addSampleBookmarks } from './bookmarks/sampleBookmarks';
import { addSampleChat } from './chat/sampleChat';
import { addSampleCircles } from './circles/sampleCircles';
import { addSampleConsultations } from './consultations/sampleConsultations';
import { addSampleAcademies } from './customAcademies/sampleAcademies';
import { addSampleSpots } from './featured/sampleSpots';
import { addSampleFeed } from './feeds/sampleFeed';
import { addSampleDirectory } from './groups/sampleDirectory';
import { addSampleGroupLife } from './groups/sampleGroupLife';
import { addSampleInstitutions } from './groups/sampleInstitutions';
import { addSampleLearners } from './learning/sampleLearners';
import { addSampleLearning } from './learning/sampleLearning';
import { addSampleMedicalEvents } from './medicalEvents/sampleMedicalEvents';
import { addSampleWords } from './medicalEnglish/sampleWords';
import { addSampleMeetups } from './meetups/sampleMeetups';
import { addSampleZone } from './medicalEnglish/sampleZone';
import { addSampleAlerts } from './notifications/sampleAlerts';
import { addSampleApplications } from './opportunities/sampleApplications';
import { addSampleOpportunities } from './opportunities/sampleOpportunities';
import { addSampleMedicalRecords } from './patients/medicalRecords';
import { addSamplePainLogs } from './patients/samplePainLogs';
import { addSamplePatients } from './patients/samplePatients';
import { addSampleInvitations } from './people/invitations';
import { addSampleColleagues } from './people/sampleColleagues';
import { addSampleFollows } from './people/sampleFollows';
import { addSampleFriends } from './people/sampleFriends';
import { addSampleProfiles } from './people/sampleProfiles';
import { addSampleResumes } from './people/sampleResumes';
import { addSampleSeries } from './people/sampleSeries';
import { addSamplePoints } from './points/samplePoints';
import { addSampleStore } from './points/sampleStore';
import { addSamplePractice } from './practice/samplePractice';
import { addSampleReports } from './practice/sampleReports';
import { addSamplePrescriptions } from './prescriptions/samplePrescriptions';
import { addSampleReviews } from './profile/sampleReviews';
import { collection, inOneWrite } from './records';
import { addSampleSurveys } from './surveys/sampleSurveys';
import { addSampleDiseases } from './tags/sampleDiseases';
import { addSampleTags } from './tags/sampleTags';

/** What a new database holds, area by area; each builds on those before it. */
const areas = {
  groups: addSampleInstitutions,
  tags: addSampleTags,
  circles: addSampleCircles,
  accounts: addSampleAccounts,
  people: addSampleFollows,
  academy: addSampleLessons,
  opportunities: addSampleOpportunities,
  medicalEnglish: addSampleWords,
  featured: addSampleSpots,
  feeds: addSampleFeed,
  notifications: addSampleAlerts,
  profiles: addSampleProfiles,
  directory: addSampleDirectory,
  resumes: addSampleResumes,
  friends: addSampleFriends,
  colleagues: addSampleColleagues,
  points: addSamplePoints,
  diseases: addSampleDiseases,
  patients: addSamplePatients,
  painLogs: addSamplePainLogs,
  medicalRecords: addSampleMedicalRecords,
  practice: addSamplePractice,
  prescriptions: addSamplePrescriptions,
  surveys: addSampleSurveys,
  consultations: addSampleConsultations,
  reports: addSampleReports,
  chat: addSampleChat,
  learning: addSampleLearning,
  applications: addSampleApplications,
  reviews: addSampleReviews,
  academies: addSampleAcademies,
  meetups: addSampleMeetups,
  medicalEvents: addSampleMedicalEvents,
  invitations: addSampleInvitations,
  series: addSampleSeries,
  groupLife: addSampleGroupLife,
  englishZone: addSampleZone,
  bookmarks: addSampleBookmarks,
  giftStore: addSampleStore,
  learners: addSampleLearners,
};

/**
 * Keyed by the name of the area, or by `all` in older databases. Only the presence of a mark is
 * checked here; the time is not read.
 */
const filled = collection<{ at: string }>('sample-data');

/** Fills the areas that the database does not know yet. What members change afterwards stays. */
export function addSampleData() {
  // Older databases have a single mark for all areas of that time, in place of one for each area.
  const earlier = filled.get('all') ? Object.keys(areas).slice(0, Object.keys(areas).indexOf('profiles')) : [];
  // String keys keep the order in which they are written, so the areas are filled from top to
  // bottom.
  for (const [area, fill] of Object.entries(areas)) {
    // With the old mark, `groups` to `notifications` are passed over although they have no marks
    // of their own, and filling begins at `profiles`.
    if (filled.get(area) || earlier.includes(area)) continue;
    // Records and mark belong in the same write. A mark without its records would leave the area
    // empty for good, and records without their mark would be filled in again by the next call.
    inOneWrite(() => {
      // The result is not awaited, so a filler has to finish its work before it returns.
      fill();
      // Comes after the filling: when a filler throws, this is not reached, and the area is tried
      // again next time.
      filled.put(area, { at: new Date().toISOString() });
    });
  }
}
