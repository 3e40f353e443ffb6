/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { api } from '../app/services/api';
import { setUpHttp } from '../app/services/api/http';
import { session } from '../app/services/session';
import { SAMPLE_ACCOUNT } from './accounts/sampleAccounts';
import { fetchForTests } from './fetchForTests';
import { createServer } from './server';

// The faults below are planned, so they are not to be reported. Jest moves this call above the
// imports, which makes the replacement take effect before the api loads.
jest.mock('../app/services/errorReporting', () => ({ catchNetworkMessage: jest.fn() }));

/**
 * `mkdtempSync` adds random characters to the name, so that runs at the same time do not share
 * their data.
 */
const dataFolder = mkdtempSync(join(tmpdir(), 'halvora-'));
const server = createServer({ dataFolder, appFolder: dataFolder });

/** What happens to the next POST request: it never leaves, or its response is lost. */
let fault: 'never leaves' | 'no answer' | undefined;

/** A lookup that succeeds leaves its timeout pending. That must not keep the process alive. */
const { setTimeout: startTimer } = global;
// A timer after `unref` still fires while something else keeps the process running. `unref` exists
// on the timers of Node, so this depends on the test environment chosen at the top.
global.setTimeout = ((...timer: Parameters<typeof startTimer>) => startTimer(...timer).unref()) as typeof startTimer;

beforeAll(async () => {
  // Port 0 lets the system choose a free port. It is known only once the server listens, so the
  // address is read after this and before `setUpHttp`.
  await server.listen({ port: 0, host: '127.0.0.1' });
  const { port } = server.server.address() as AddressInfo;
  global.fetch = (async (...request: Parameters<typeof fetchForTests>) => {
    // Only a POST request meets the fault, so any GET request before it passes and leaves the
    // fault waiting.
    const met = request[1]?.method === 'POST' ? fault : undefined;
    // Cleared before anything is sent, so that one fault hits one request. The lookup that follows
    // a failure must get through, or the client could not find out whether the request arrived.
    if (met) fault = undefined;
    // `fetch` rejects with a `TypeError` when the network fails, and this imitates it. The server
    // never sees the request.
    if (met === 'never leaves') throw new TypeError();
    const reply = await fetchForTests(...request);
    // Here the server has done the work, and only the response is lost. A reply with an error is
    // not treated as lost, since nothing was then carried out that a lookup could find.
    if (met && !(await reply.json()).error) throw new TypeError();
    return reply;
  }) as typeof fetch;
  // The client is the app's own, pointed at the local server. `getToken` reads the session when it
  // is called, so a later `become` changes who asks.
  setUpHttp({
    basePath: `http://127.0.0.1:${port}/mbl`,
    errorKey: 'error',
    getLanguage: () => 'en',
    getToken: () => session.auth.token ?? null,
    failedCallBack: () => undefined,
    describeBadReply: () => 'bad reply',
    describeStillSending: () => 'still sending',
    describeUnanswered: () => 'no answer',
    isConnected: () => true,
    isInFront: () => true,
  });
});
afterAll(async () => {
  // The server is closed first, so that it no longer uses the folder when that is removed.
  await server.close();
  rmSync(dataFolder, { recursive: true });
});

/** Signs in the sample member at that place. */
async function become(place: number) {
  // Place 2 gives 13800000003, by the same sum as in `addSamplePerson`. The place must belong to a
  // member with a phone number; Americans among the samples have none.
  const UserName = String(Number(SAMPLE_ACCOUNT.phone) + place);
  const device = { DeviceId: 'test', DeviceType: 'iOS', AcquireChannel: '' };
  // From here on, requests carry the token of this member, until the next call.
  session.setAuthInfo(await api.signin({ UserName, Password: SAMPLE_ACCOUNT.password, ...device }));
}

/**
 * A union with one tuple for each function of the api that takes parameters. The name in a tuple
 * fixes the type of what is sent and of the changes to it, so a misspelt field in the lists below
 * is a type error.
 */
type Operation = {
  [Name in keyof typeof api]: (typeof api)[Name] extends (params: infer Params) => Promise<unknown>
    ? [name: Name, sent: Params & object, others: Partial<Params & object>[]]
    : never;
}[keyof typeof api];

/** Sends exactly the same again. The earlier request must not be mistaken for this one. */
const AGAIN = {};

const NETWORK = 'pain-network';
const ACADEMY = '00000000-0000-4000-8000-000000000001';
const APPLICATION = 'application-20';

/**
 * For each area, the place of the member who acts, and a function that prepares data and returns
 * the operations to try. It runs after that member has signed in. The operations run in the order
 * of the list and share one server, so what an earlier one did is still there for the later ones.
 */
const areas: Record<string, [place: number, prepare: () => Promise<Operation[]>]> = {
  posts: [
    0,
    async () => {
      const [{ FeedItemId }, { FeedItemId: other }] = await api.getMainFeed({ skip: 0 });
      // Made only to be deleted below. The lookup must find this deletion, but not take it for
      // that of `other`, which is still there.
      const { FeedItemId: own } = await api.savePost({ Content: 'Wrong ward' });
      // The first two posts differ only in the blank at the end and in the group. When the second
      // is tried without its group, the first is there already and must not pass for it.
      return [
        ['savePost', { Content: 'Who has a probe? ' }, [AGAIN, { Content: 'Who?' }, { RepGroupId: NETWORK }]],
        ['savePost', { Content: 'Who has a probe?', RepGroupId: NETWORK }, [AGAIN, { RepGroupId: undefined }]],
        ['savePost', { Content: 'For us', RepGroupId: NETWORK, IsRestrictedToInstitution: true }, [AGAIN]],
        [
          'savePost',
          { Content: 'For all', GroupWidePost: true, PictureFileNames: ['a.png'] },
          [{ PictureFileNames: [] }],
        ],
        ['savePost', { Content: 'See', Url: 'https://example.com/a' }, [AGAIN, { Url: 'https://example.com/b' }]],
        ['sharePost', { FeedItemId, Note: 'Look' }, [AGAIN, { Note: '' }, { FeedItemId: other }]],
        ['deleteItem', { FeedItemId: own }, [{ FeedItemId: other }]],
      ];
    },
  ],
  comments: [
    0,
    async () => {
      const { FeedItemId } = await api.savePost({ Content: 'Questions, please' });
      const on = { FeedItemId, Text: 'Thank you!' };
      // The two comments come from two other members. Their ids let a reply to one be told from a
      // reply to the other.
      await become(1);
      const { kqvId: CommentId } = await api.commentPost({ FeedItemId, Text: 'One' });
      await become(2);
      const { kqvId: other } = await api.commentPost({ FeedItemId, Text: 'Two' });
      // The operations are sent by whoever signed in last, so the first member has to come back
      // before the list is returned.
      await become(0);
      return [
        ['commentPost', on, [AGAIN, { Text: 'Thanks' }]],
        ['replyComment', { ...on, CommentId }, [AGAIN, { CommentId: other }]],
        ['groupCommentPost', { ...on, RepGroupId: NETWORK }, [AGAIN]],
        ['replyCommentOnbehalfGroup', { ...on, CommentId, RepGroupId: NETWORK }, [AGAIN, { CommentId: other }]],
      ];
    },
  ],
  'things shared': [
    0,
    async () => {
      const [one, two, three] = (await api.getSessions({ skip: 0, take: 3 }))!.Sessions!.map((chat) => chat.SessionId);
      const [{ FeedItemId }] = await api.getMainFeed({ skip: 0 });
      const [course] = (await api.getBroadCastCourses({ skip: 0, take: 1 })).Courses!;
      const [word] = (await api.getMedWordModule()).MedWords!;
      const picture = { MessageId: 'm', PictureFileName: 'day.png', Extension: 'png', DateBucket: '2026-1-1' };
      // The overlap is on purpose. After `sent` has reached chats one and two, a request for two
      // and three has arrived in one of its chats only, and that must not count as arrived.
      const others = [AGAIN, { SessionIds: [two, three] }];
      // The same overlap with members: `chen-wei` has the group by then, and `zhao-lei` does not.
      const toOthers = [AGAIN, { MemberIds: ['chen-wei', 'zhao-lei'] }];
      return [
        ['shareToChatSessions', { FeedItemId, SessionIds: [one, two] }, others],
        ['shareProfileToChatSessions', { MemberId: 'claire-moreau', SessionIds: [one, two] }, others],
        ['shareGroupToChatSessions', { GroupId: NETWORK, SessionIds: [one, two] }, others],
        ['shareTagToChatSessions', { TagId: 'headache', SessionIds: [one] }, [AGAIN, { SessionIds: [two] }]],
        ['shareMeetupToChatSessions', { MeetupId: 'meetup-walk', SessionIds: [one] }, [{ MeetupId: 'meetup-night' }]],
        ['shareGuideToChatSessions', { GuideId: 'guide-first-visit', SessionIds: [one] }, [AGAIN]],
        ['shareCourseToChatSessions', { CourseId: course.kqvId, SessionIds: [one] }, [AGAIN]],
        ['shareOpportunityToChatSessions', { OpportunityId: 'opportunity-leaflets', SessionIds: [one] }, [AGAIN]],
        ['shareSummaryToChatSessions', { SummaryId: 'summary-1', SessionIds: [one] }, [AGAIN]],
        ['shareAcademyToChatSessions', { AcademyId: ACADEMY, SessionIds: [one] }, [AGAIN]],
        ['shareMedWordToChatSessions', { MedWordId: word.kqvId, SessionIds: [one] }, [AGAIN]],
        ['shareImageToChatSessions', { ...picture, SessionIds: [one] }, [AGAIN, { PictureFileName: 'other.png' }]],
        ['shareGroupWithFriends', { GroupId: NETWORK, MemberIds: ['chen-wei', 'gu-mingzhe'] }, toOthers],
      ];
    },
  ],
  applications: [
    0,
    async () => [
      ['addApplicantComment', { ApplicationId: APPLICATION, Text: 'Hello ' }, [AGAIN, { Text: 'Hi' }]],
      ['makeOffer', { ApplicationId: APPLICATION, Note: 'Welcome' }, [{ Note: 'Come' }]],
      ['repDecline', { ApplicationId: 'application-9', DeclineReason: 'NoPlaces' }, [{ DeclineReason: 'Papers' }]],
      ['acceptOffer', { ApplicationId: 'application-1' }, [{ ApplicationId: 'application-2' }]],
    ],
  ],
  'answers to offers': [
    1,
    async () => [
      ['declineOffer', { ApplicationId: APPLICATION, DeclineOfferReason: 'Time' }, [{ DeclineOfferReason: 'Place' }]],
      ['submitApplication', { OpportunityId: 'opportunity-evening-talk' }, [{ OpportunityId: 'opportunity-leaflets' }]],
    ],
  ],
  opportunities: [
    0,
    async () => {
      // Without `Publish`, this makes a draft. Both drafts are needed because there are two ways
      // to publish one: `createOpportunity` with the id of the draft, and `publishOpportunity`.
      const form = { Type: 'Speech', Title: 'Sleep', Content: 'An hour', SpecialtyIds: ['x'], RepGroupId: NETWORK };
      const { kqvId } = await api.createOpportunity(form);
      const { kqvId: draft } = await api.createOpportunity({ ...form, Title: 'Rest' });
      // The third entry has no variants, so for it only the lost answer is tried.
      return [
        ['createOpportunity', form, [AGAIN, { Content: 'Two hours' }, { Type: 'Consulting' }, { Publish: true }]],
        ['createOpportunity', { ...form, Publish: true }, [AGAIN, { Title: 'Pain' }]],
        ['createOpportunity', { ...form, kqvId, Publish: true }, []],
        ['publishOpportunity', { OpportunityId: draft }, [{ OpportunityId: 'opportunity-leaflets' }]],
      ];
    },
  ],
  'entries of the résumé': [
    0,
    async () => [
      ['saveAward', { kqvId: '', AwardName: 'Prize', Info: '', AwardDate: 5 }, [{ AwardName: 'Medal' }, { Info: 'x' }]],
      ['savePublication', { Info: 'Knees', Url: '', PublishDate: '' }, [{ Info: 'Hips' }, { PublishDate: 5 }]],
      [
        'saveEducation',
        { Group: { Name: 'Basel' }, EducationType: 'Internship', StartDate: 5, EndDate: false },
        [{ Group: { Name: 'Bern' } }, { EducationType: 'School' }, { EndDate: 7 }],
      ],
      [
        'saveProfession',
        { Group: { Name: 'Basel' }, Title: { en: 'Resident' }, StartDate: 5, EndDate: null },
        [{ Title: { en: 'Chief' } }, { StartDate: 6 }],
      ],
    ],
  ],
  'things kept': [
    0,
    async () => {
      const [course, other] = (await api.getBroadCastCourses({ skip: 0, take: 2 })).Courses!;
      // The feed must hold an article. Without one, taking the id out of `undefined` would throw
      // and the test would stop here.
      const { FeedItemId } = (await api.getMainFeed({ skip: 0 })).find(({ EntityType }) => EntityType === 'Article')!;
      const [one, two] = (await api.getPhrases({ skip: 0, take: 2 }))!.Phrases!;
      // `as const` keeps `Type` the literal `Course`. As a plain string it might not fit the
      // parameter type of `subscribeCourse`.
      const seat = { EntityId: course.kqvId, Type: 'Course' } as const;
      const forPatients = { EntityId: FeedItemId, EntityType: 'Article', PatientResource: true };
      return [
        ['subscribeCourse', seat, [{ EntityId: other.kqvId }]],
        ['addBookmark', { EntityId: course.kqvId, EntityType: 'Course' }, [{ EntityId: other.kqvId }]],
        ['addBookmark', forPatients, [{ EntityId: 'pain-note-9' }]],
        ['removePhrase', { PhraseId: one.kqvId }, [{ PhraseId: two.kqvId }]],
        ['addPhrase', { Text: { en: 'Well done' } }, [{ Text: { en: 'Well' } }]],
      ];
    },
  ],
  'answers to members': [
    0,
    async () => {
      const [one, two] = (await api.getMyFriendRequest({ skip: 0, take: 9 }))!.Friends!;
      const { Petitions = [] } = (await api.getAssociationMemberApplications({ aId: NETWORK }))!;
      // Only pending applications can serve here, and two are needed: `open[0]` is approved and
      // `open[1]` denied.
      const open = Petitions.filter(({ Status }) => Status === 'Pending').map(({ kqvId }) => ({ PetitionId: kqvId }));
      const { Members = [] } = (await api.getAssociationMembers({ aId: NETWORK, skip: 0, take: 99 }))!;
      // The first member who is not a moderator is removed. The second stays, so a lookup for the
      // second must find nothing.
      const [member, left] = Members.filter(({ IsModerator }) => !IsModerator);
      const removal = { AssociationId: NETWORK, UserIdToRemove: member.UserId };
      // The order counts. By the time `open[0]` is archived, `open[1]` has been denied, and a
      // denial must not pass for archiving. `quitModerator` stands last because it changes the
      // asker's own role in the group that earlier entries work on.
      return [
        ['accept', { RequestId: one.RequestId }, [{ RequestId: two.RequestId }]],
        ['approveAssociationMemberApplication', open[0], [open[1]]],
        ['denyAssociationMemberApplication', { ...open[1], Reason: 'x' }, [open[0]]],
        ['archiveAssociationMemberApplication', open[0], [open[1]]],
        ['removeAssociationMember', removal, [{ UserIdToRemove: left.UserId }]],
        ['remindInviteeVerify', { UserIdToRemind: 'cao-ming' }, [{ UserIdToRemind: 'tang-xiaoyu' }]],
        ['quitModerator', { RepGroupId: NETWORK }, []],
      ];
    },
  ],
  'messages to a patient': [
    0,
    async () => {
      const [{ SessionId }, { SessionId: other }] = (await api.getPatientSessions({ skip: 0, take: 2 }))!.Sessions!;
      const elsewhere = { SessionId: other };
      // Returns the two ids in the form that `revokeCareChatMessage` takes.
      const write = async () => {
        const written = await api.writeCareChatMessage({ SessionId, Type: 'Default', Content: 'Take two' });
        return { SessionId, MessageId: written!.Message._id };
      };
      // Both messages have the same text in the same chat, so the id alone tells which one was
      // revoked.
      const [one, two] = [await write(), await write()];
      // Builds the request for something that is sent into the first chat. The variants then
      // change either what is sent or, with `elsewhere`, the chat.
      const from = (Type: 'SurveyRequest' | 'FollowUpPlan' | 'PainManagement', EntityId: string) => ({
        SessionId,
        Type,
        EntityId,
      });
      return [
        [
          'createCareChatMessage',
          from('SurveyRequest', 'survey-mood'),
          [AGAIN, { EntityId: 'survey-snoring' }, elsewhere],
        ],
        [
          'createCareChatMessage',
          from('FollowUpPlan', 'plan-sleep'),
          [AGAIN, { EntityId: 'plan-medicines' }, elsewhere],
        ],
        ['createCareChatMessage', from('PainManagement', 'package-back'), [AGAIN, { EntityId: 'package-headache' }]],
        ['sendCouponByChat', { SessionId, Value: '5' }, [AGAIN, { Value: '9' }, elsewhere]],
        ['shareFeedItemWithPatient', { SessionId, FeedItemId: 'article-handout-sleep' }, [AGAIN, elsewhere]],
        ['revokeCareChatMessage', one, [two]],
      ];
    },
  ],
  prescriptions: [
    0,
    async () => {
      const [{ SessionId, patient }] = (await api.getPatientSessions({ skip: 0, take: 1 }))!.Sessions!;
      const { Drugs = [] } = (await api.getDrugs({ st: 'ibuprofen', skip: 0, take: 1 }))!;
      const drug = { DrugId: Drugs[0].kqvId, MedicineName: Drugs[0].MedicineName, Specification: '1', Dosage: '2' };
      const sent = { PatientId: patient!.pid, SessionId, Diagnosis: [{ TagId: 'x' }], Medicines: [drug] };
      // These changes lie inside lists: another dosage of the same drug, or another diagnosis. A
      // lookup that compared only the patient and the number of drugs would be misled.
      const others = [AGAIN, { Medicines: [{ ...drug, Dosage: '3' }] }, { Diagnosis: [{ TagId: 'y' }] }];
      // Spreading `Supplement: undefined` over the request overwrites `At night`, so that variant
      // goes without a supplement.
      return [
        ['createPrescription', { ...sent, Supplement: 'At night' }, [...others, { Supplement: undefined }]],
        ['createPharmacyPrescription', sent, others],
      ];
    },
  ],
  'what goes to several patients': [
    0,
    async () => {
      const [one, two, three] = (await api.getMyPatients({ skip: 0 }))!.Patients!.map(({ PatientId }) => PatientId);
      const sent = { SurveyTemplateId: 'survey-mood', PatientIds: [one, two] };
      // Patient two is in both lists. Once `sent` has arrived, two has been served and three has
      // not, so the request as a whole must count as not arrived.
      const others = [AGAIN, { PatientIds: [two, three] }];
      // Has variants for other patients and for another template, but no exact repetition.
      const plan = { TemplateId: 'plan-medicines', PatientIds: [one, two] };
      return [
        ['sendSurveyToPatients', sent, [...others, { SurveyTemplateId: 'survey-snoring' }]],
        ['shareFeedItemWithPatients', { FeedItemId: 'article-handout-sleep', PatientIds: [one, two] }, others],
        ['addPatients', plan, [{ PatientIds: [two, three] }, { TemplateId: 'plan-sleep' }]],
        [
          'sendSurveyToAllPatients',
          { SurveyTemplateId: 'survey-mood' },
          [AGAIN, { SurveyTemplateId: 'survey-snoring' }],
        ],
      ];
    },
  ],
  'decisions about patients': [
    0,
    async () => {
      const waiting = await api.getMyConsultations({ status: 'WaitingDoctor', skip: 0 });
      // At least two consultations must be waiting: the first is accepted and given advice, the
      // second is rejected. When the rejection is tried with the first, that one has been dealt
      // with in another way, which must not pass for a rejection.
      const [one, two] = waiting!.Consultations!.map(({ kqvId }) => ({ ConsultationId: kqvId }));
      const conclusion = { DoctorAdvice: 'Rest', Diagnosis: '', MedicineArray: [{ MedicineId: 'a' }] };
      // The day lies far ahead, so that the booking is still to come whenever the tests run.
      const date = { Day: '2099-09-01', StartTime: '12:30', EndTime: '13:00' };
      const booking = {
        PatientId: 'wang-xiuying',
        Specialists: ['gu-mingzhe', 'shen-ruolan'],
        SpeciaInfolists: [{ name: '顾明哲' }, { name: '沈若岚' }],
        ConsultationDates: [date],
        Files: [{ FileName: '1.pdf', OriginalName: 'scan.pdf' }],
        agree: true,
      };
      return [
        ['acceptConsultation', one, [two]],
        ['saveDoctorAdvice', { ...one, ...conclusion }, [{ DoctorAdvice: 'Walk' }, { MedicineArray: [] }]],
        ['rejectConsultation', two, [one]],
        [
          'saveConsultation',
          booking,
          [{ PatientId: 'zhou-guoqiang' }, { ConsultationDates: [{ ...date, Day: '2099-09-02' }] }],
        ],
        ['updateSubmitVerify', { SurveyId: 'sent-first-visit' }, [{ SurveyId: 'sent-side-effects' }]],
      ];
    },
  ],
  'what points are paid for': [
    0,
    async () => [
      ['profileCheckIn', {}, []],
      ['placeOrder', { ItemId: 'gift-notebook-pen' }, [AGAIN]],
      ['redeemVirtuelItem', { ItemId: 'guide-first-visit', EntityType: 'Guide' }, [{ ItemId: 'guide-neuropathic' }]],
    ],
  ],
  colleagues: [
    100,
    async () => {
      const [, one, two] = (await api.getColleagues({ skip: 0, take: 3 }))!.Colleagues!;
      // One colleague is taken out. The variant names another, who is still there and must not be
      // found as gone.
      const leaving = { MemberIdToOffboard: one.MemberId, OffBoardReason: 'Other', OffBoardNote: '' };
      return [['offboardMember', leaving, [{ MemberIdToOffboard: two.MemberId }]]];
    },
  ],
  'looking after an institution': [
    1,
    async () => {
      const { kqvId = '' } = (await api.getUserInstitutions())!.Institution!;
      // Any hospital in the ranking but the member's own will do. A claim on the own institution
      // must not pass for a claim on this one or on the network.
      const [{ GroupId: other }] = (await api.getGroupRankings({ rankingType: 'Hospital' })).filter(
        ({ GroupId }) => GroupId !== kqvId,
      );
      return [['claimGroup', { GroupIdToClaim: kqvId }, [{ GroupIdToClaim: NETWORK }, { GroupIdToClaim: other }]]];
    },
  ],
  papers: [
    21,
    async () => {
      // The variant changes only the third of these lists, so a lookup that looked at the first
      // two alone would take it for the same papers.
      const papers = {
        QualificationFilenames: ['a'],
        PracticLicenseFilenames: ['b'],
        TitleCertificateFilenames: ['c'],
      };
      // `a` is in both lists of file names, so one file in common must not be enough for a match.
      return [
        ['uploadMyCertificateData', { fileNames: ['a', 'b'] }, [{ fileNames: ['a', 'c'] }]],
        ['uploadServiceAuthData', papers, [{ TitleCertificateFilenames: ['d'] }]],
      ];
    },
  ],
  'papers with their pictures': [
    20,
    async () => [['uploadMyCertificate', { fileNames: ['a', 'b'] }, [{ fileNames: ['a', 'c'] }]]],
  ],
};

// `%s` prints the name of the area. Each area is one test, and all of them use the same server and
// data folder, so later areas meet what earlier ones have changed.
describe.each(Object.entries(areas))('%s', (_area, [place, prepare]) => {
  it('are found where only the answer was lost, and nothing else passes for them', async () => {
    // An earlier test that failed may have left a fault behind.
    fault = undefined;
    // Signing in is a POST request as well, so a fault left over would strike here. The requests
    // of `prepare` run without a fault too.
    await become(place);
    // The cast gives up the link between a name and its parameters, since a loop over different
    // operations cannot keep it.
    for (const [name, sent, others] of (await prepare()) as [keyof typeof api, object, object[]][]) {
      // Turns the outcome into one value to compare: a result becomes `true` or `false`, and a
      // rejection becomes its text. An ordinary error would read `Error: ...`, so the expected
      // `Network Error` has to match exactly.
      const outcomeOf = (params: object) =>
        (api[name] as (params: object) => Promise<unknown>)(params).then(Boolean, String);
      const tryOthers = async (all: object[]) => {
        for (const changes of all) {
          // The pause gives each request a later time in milliseconds than the one before, so that
          // requests can be told apart by time.
          await new Promise((resolve) => setTimeout(resolve, 2));
          // Set right before the call, because the next POST request uses it up.
          fault = 'never leaves';
          // The name and the changes are compared as well, only so that a failure shows which
          // operation and variant it was. `Network Error` means that the lookup rightly found
          // nothing.
          expect([name, changes, await outcomeOf({ ...sent, ...changes })]).toEqual([name, changes, 'Network Error']);
        }
      };
      // These are first tried before `sent` is. Their lookups then cover the time at which it arrives.
      await tryOthers(others.filter((changes) => changes !== AGAIN));
      // `AGAIN` is left out above by comparing references, so a new `{}` in a list would not count
      // as it and would be tried too early. From here on the server does carry out the request.
      fault = 'no answer';
      // The call has to succeed although its response was lost, which it can only do by finding
      // the work done. An empty result would become `false` and fail.
      expect([name, sent, await outcomeOf(sent)]).toEqual([name, sent, true]);
      // Now that `sent` has been carried out, the variants are tried once more, this time with
      // `AGAIN` where it is listed. The work just done must not be taken for any of them.
      await tryOthers(others);
    }
  });
});
