/*
 * Gives a few sample members permissions and profile texts on top of what their accounts already
 * hold. The samples are keyed by account id, and addSampleProfiles merges them in, so it has to
 * run after the accounts were created. Members not listed here keep their accounts as they are.
 */
import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import type { LoginResult } from '../../app/state/accounts/loginResult';
import { accounts } from '../accounts/accounts';
import { departmentEntry, fieldEntries } from './departments';
import type { About } from './members';

/**
 * The complete set that allBut starts from; a name added here is granted to the members whose
 * samples use allBut.
 */
const PERMISSIONS = [
  'CreatePost',
  'GroupWidePost',
  'ManageOpportunity',
  'ManageOpportunityGlobal',
  'ManageAffiliationOpportunity',
  'LearnCenter',
  'NationWideLearnCenter',
  'ZirEzo',
  'HeadacheVideoControl',
];
/**
 * allBut() grants all nine names, and allBut('ManageOpportunityGlobal') the other eight. The one
 * left out is missing from the result rather than false. A name that is not in the list excludes
 * nothing.
 */
const allBut = (...without: string[]) =>
  Object.fromEntries(PERMISSIONS.filter((name) => !without.includes(name)).map((name) => [name, true]));

/**
 * Both parts are optional; one that is left out changes nothing, since spreading undefined adds no
 * keys.
 */
interface Sample {
  context?: LoginResult['UserContext'];
  about?: About;
}

const medicalDoctor = { Name: 'MD', DisplayText: { en: 'MD', zh: '医学博士' } };
const pain = departmentEntry('pain');
/**
 * Samples pick from this list by position: slice(0, 3) takes the first three fields and slice(3)
 * the rest, so those two members share none.
 */
const painFields = fieldEntries('pain');

/** What the members to try the application with may do, and what they tell of themselves. */
const samples: Record<string, Sample> = {
  // Everything
  'lin-yue': {
    context: { UptodateEnabled: true, LearningEnabled: true, PermissionsHash: allBut('ManageOpportunityGlobal') },
    about: {
      FirstName: { en: 'Yue', zh: '悦' },
      LastName: { en: 'Lin', zh: '林' },
      Department: pain,
      SubDepartment: painFields[1],
      Specialty: pain,
      SubSpecialties: painFields.slice(0, 3),
      MainDegree: medicalDoctor,
      OtherDegrees: { en: 'MPH', zh: '公共卫生硕士' },
      Expertise: {
        en: 'Chronic back pain, pain after shingles, and pain that keeps people awake. Follow-up by diary and telephone.',
        zh: '慢性腰背痛、带状疱疹后神经痛，以及影响睡眠的疼痛；擅长以疼痛日记和电话进行长期随访。',
      },
      Area: {
        en: 'How sleep and pain change each other in the weeks after an operation.',
        zh: '术后数周内睡眠与疼痛的相互影响。',
      },
      IntroFeedItemId: { en: 'article-clothes-line', zh: 'article-clothes-line' },
      ServiceAuthStatus: VerifyStatusEnums.Verified,
    },
  },
  // Friends and chats, and an own practice without a patient
  'chen-wei': {
    context: { ShowResidency: true, PermissionsHash: { CreatePost: true } },
    about: { Specialty: departmentEntry('anesthesia'), ServiceAuthStatus: VerifyStatusEnums.Verified },
  },
  // Every permission
  'gu-mingzhe': {
    context: { UptodateEnabled: true, PermissionsHash: allBut() },
    about: {
      Department: pain,
      Specialty: pain,
      SubSpecialties: painFields.slice(3),
      MainDegree: medicalDoctor,
      Expertise: { en: 'Interventional pain medicine', zh: '疼痛介入治疗' },
      ServiceAuthStatus: VerifyStatusEnums.Verified,
    },
  },
  'claire-moreau': {
    about: {
      MainDegree: medicalDoctor,
      OtherDegrees: { en: 'PhD' },
      Expertise: { en: 'Pain research with few instruments and much patience.' },
      Area: { en: 'Why pain stays after the wound has gone.' },
    },
  },
  // Texts in one language only
  'luo-cheng': { about: { Specialty: departmentEntry('rehabilitation'), Expertise: { zh: '脊髓损伤康复' } } },
};

export function addSampleProfiles() {
  for (const [id, { context, about }] of Object.entries(samples)) {
    const account = accounts.get(id);
    // A sample whose account does not exist is skipped, so the table may name people who were not
    // created.
    if (!account) continue;
    const { profile } = account;
    // The merge is shallow: UserContext keeps the keys that the sample does not name, but a
    // PermissionsHash or an Expertise in the sample replaces the earlier one as a whole. An
    // Expertise with only zh thus leaves no English text behind.
    accounts.change(id, {
      profile: { ...profile, UserContext: { ...profile.UserContext, ...context } },
      about: { ...account.about, ...about },
    });
  }
}
