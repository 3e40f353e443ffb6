import { VerifyStatusEnums } from '../accounts/userEnums';
import { REMOVE_AWARD, SAVE_AWARD } from '../achievement/actions';
import type { Award } from '../achievement/award';
import type { MemberSummary } from '../connection/memberSummary';
import { REMOVE_PUBLICATION, SAVE_PUBLICATION } from '../experience/actions';
import type { Publication } from '../experience/records';
import { GET_MAIN_FEED_SUGGESTS } from '../feeds/actions';
import { NO_MODERATOR_AUTH, SET_MODERATOR_AUTH } from '../group/actions';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { familiesOf, keepError, loadingFlag } from '../sliceHandlers';
import * as own from './actions';
import type { SamplePaper } from './serverRequests';
import type { PointsBalance, ProfileCompleteness, UserProfile } from './userProfile';

/** How many publications and awards a member has, and the latest of each. */
export interface Accomplishments {
  publicationTotal: number;
  latestPub: Publication;
  awardTotal: number;
  latestAward: Award;
}

export interface ProfileState extends Accomplishments {
  /** The signed-in member; empty until it is loaded. */
  currentProfile: Partial<UserProfile>;
  loadedProfile: boolean;
  /** Its newest request is on its way. Undefined until the first one. */
  loadingProfile?: boolean;
  profileCompleteness: Partial<ProfileCompleteness>;

  /** The same of other members whose profiles were opened, by `UserId`. */
  accomplishmentsOf: Record<string, Partial<Accomplishments>>;

  /** Null until the server has told. */
  myPoints: number | null;
  /** What the server last told of the points. */
  pointsData: Partial<PointsBalance>;

  /** Papers for a review are on their way. */
  loadingUpdateCertificate: boolean;
  authExampleImages: SamplePaper[];
  signatureImg: string;
  signatureId: string;
  resetPasswordLoading: boolean;
  valid: boolean;
  profileList: UserProfile[];
  existFeaturedItems: boolean;

  /** Members whom the member may want to follow. */
  suggests: MemberSummary[];
  /** Those suggested, followed or dismissed before; the server leaves them out. */
  filterSuggestMemberIds: string[];
  error?: unknown;
}

const initialState: ProfileState = {
  currentProfile: {},
  loadedProfile: false,
  profileCompleteness: {},
  publicationTotal: 0,
  latestPub: {},
  awardTotal: 0,
  latestAward: {},
  accomplishmentsOf: {},
  myPoints: null,
  pointsData: {},
  loadingUpdateCertificate: false,
  authExampleImages: [],
  signatureImg: '',
  signatureId: '',
  resetPasswordLoading: false,
  valid: false,
  profileList: [],
  existFeaturedItems: false,
  suggests: [],
  filterSuggestMemberIds: [],
};

/** Fewer would not fill the row. */
const LEAST_SUGGESTS = 3;

const idsOf = (members: MemberSummary[]) => members.map(({ UserId }) => UserId);

/** Where the summary of a member is kept. */
const summaryOf = (state: ProfileState, { uId = '', isSelf }: { uId?: string; isSelf?: boolean }) =>
  isSelf ? state : (state.accomplishmentsOf[uId] ??= {});

/** What arrives of the own profile is laid over what is known of it. */
const lay = ({ currentProfile }: ProfileState, changes: Partial<UserProfile>) =>
  void Object.assign(currentProfile, changes);

export const profile = createReducer<ProfileState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => {
    if (saved.profile) Object.assign(state, { profileCompleteness: {} }, saved.profile);
  }),

  ...loadingFlag<ProfileState>(own.GET_PROFILE, 'loadingProfile'),
  on(own.GET_PROFILE.SUCCESS, (state, { data }) => {
    state.currentProfile = data;
    state.loadedProfile = true;
  }),
  on(own.IMPORT_MY_PROFILE.SUCCESS, (state, { data }) => {
    state.currentProfile = data;
  }),
  on(own.GET_USERINFO_COMPLETENESS.SUCCESS, (state, { profileCompleteness }) => {
    state.profileCompleteness = profileCompleteness;
  }),
  on(
    [own.UPDATE_PROFILE.SUCCESS, own.UPDATE_NAME.SUCCESS, own.UPDATE_AFFLIATION.SUCCESS, own.UPDATE_MY_DEGREES.SUCCESS],
    (state, { data }) => lay(state, data),
  ),
  on(
    [
      own.UPDATE_AVATAR.SUCCESS,
      own.UPDATE_AVATAR_DATA.SUCCESS,
      own.SAVE_MY_EXPERTISE.SUCCESS,
      own.SAVE_MY_RESEARCH_AREA.SUCCESS,
    ],
    (state, { result }) => lay(state, result),
  ),
  // Again with the answer: the text may have been saved meanwhile.
  on([own.DELETE_MY_EXPERTISE.REQUEST, own.DELETE_MY_EXPERTISE.SUCCESS], (state) => lay(state, { Expertise: {} })),
  on([own.DELETE_MY_RESEARCH_AREA.REQUEST, own.DELETE_MY_RESEARCH_AREA.SUCCESS], (state) => lay(state, { Area: {} })),
  on([own.DELETE_MY_EXPERTISE.FAILURE, own.DELETE_MY_RESEARCH_AREA.FAILURE], (state, { params }) =>
    lay(state, params ?? {}),
  ),

  ...loadingFlag<ProfileState>(own.UPDATE_CERTIFICATE, 'loadingUpdateCertificate'),
  ...loadingFlag<ProfileState>(own.UPDATE_CERTIFICATE_DATA, 'loadingUpdateCertificate'),
  ...loadingFlag<ProfileState>(own.UPLOAD_SERVICE_AUTH_DATA, 'loadingUpdateCertificate'),
  on([own.UPDATE_CERTIFICATE.SUCCESS, own.UPDATE_CERTIFICATE_DATA.SUCCESS], (state, { result }) =>
    lay(state, { CertFilenames: result.FileName, Status: VerifyStatusEnums.PendingVerify, LastRejectReason: {} }),
  ),
  on(own.UPLOAD_SERVICE_AUTH_DATA.SUCCESS, (state, { result }) =>
    lay(state, { ...result, ServiceAuthStatus: VerifyStatusEnums.PendingVerify, ServiceRejectReason: {} }),
  ),
  on(own.GET_SERVICE_AUTH_SAMPLE_IMGS.SUCCESS, (state, { files }) => {
    state.authExampleImages = files ?? [];
  }),
  on(own.SET_SIGNATURE.SUCCESS, (state, { result }) => {
    state.signatureImg = result?.SignatureFile ?? '';
    lay(state, { SignatureId: result?.SignatureId });
  }),
  on(own.GET_MY_SIGNATURE.SUCCESS, (state, { data }) => {
    state.signatureImg = data?.SignatureFile ?? '';
  }),

  on(own.VALID_EDIT.REQUEST, (state, { valid }) => {
    state.valid = valid;
  }),
  ...loadingFlag<ProfileState>(own.RESET_USER_PASSWORD, 'resetPasswordLoading'),

  on(SET_MODERATOR_AUTH.REQUEST, ({ currentProfile }, { rgId }) => {
    if (rgId) currentProfile.RepGroupIds = [...(currentProfile.RepGroupIds ?? []), rgId];
  }),
  on(NO_MODERATOR_AUTH.REQUEST, ({ currentProfile }, { rgId }) => {
    currentProfile.RepGroupId = '';
    currentProfile.RepGroupIds = (currentProfile.RepGroupIds ?? []).filter((id) => id !== rgId);
  }),

  on(own.GET_AWARD_SUMMARY.SUCCESS, (state, { data, ...owner }) => {
    Object.assign(summaryOf(state, owner), { awardTotal: data.Total ?? 0, latestAward: data.Award ?? {} });
  }),
  on(own.GET_PUBLICATION_SUMMARY.SUCCESS, (state, { data, ...owner }) => {
    Object.assign(summaryOf(state, owner), { publicationTotal: data.Total ?? 0, latestPub: data.Publication ?? {} });
  }),

  // The summaries are asked for again after each of these; until then they are right already.
  on(SAVE_AWARD.SUCCESS, (state, { data, isModify }) => {
    if (!isModify) state.awardTotal += 1;
    if ((data.AwardDate || 0) >= (state.latestAward.AwardDate || 0)) state.latestAward = data;
  }),
  on(SAVE_PUBLICATION.SUCCESS, (state, { data, isModify }) => {
    if (!isModify) state.publicationTotal += 1;
    if ((data.PublishDate || 0) >= (state.latestPub.PublishDate || 0)) state.latestPub = data;
  }),
  on(REMOVE_AWARD.REQUEST, (state) => {
    state.awardTotal -= 1;
  }),
  on(REMOVE_AWARD.FAILURE, (state) => {
    state.awardTotal += 1;
  }),
  on(REMOVE_PUBLICATION.REQUEST, (state) => {
    state.publicationTotal -= 1;
  }),
  on(REMOVE_PUBLICATION.FAILURE, (state) => {
    state.publicationTotal += 1;
  }),

  on(own.GET_MY_POINTS.SUCCESS, (state, { pointsData }) => {
    state.pointsData = pointsData;
    state.myPoints = pointsData.Balance;
  }),
  on(own.CHANGE_MY_POINTS.REQUEST, (state, { pointCost }) => {
    // Nothing can be taken off a balance that is not known yet.
    if (state.pointsData.Balance === undefined) return;
    state.pointsData.Balance -= pointCost;
    state.myPoints = state.pointsData.Balance;
  }),

  on(own.SAVE_FILTER_MEMBERIDS.REQUEST, (state, { ids }) => {
    state.filterSuggestMemberIds.push(...[ids].flat());
  }),
  on(own.GET_SUGGESTS.SUCCESS, (state, { result }) => {
    state.suggests = result;
    state.filterSuggestMemberIds.push(...idsOf(result));
  }),
  on(GET_MAIN_FEED_SUGGESTS.SUCCESS, (state, { data }) => {
    const members = data?.Connection ?? [];
    state.suggests = members.length >= LEAST_SUGGESTS ? members : [];
    state.filterSuggestMemberIds.push(...idsOf(members));
  }),
  on(own.GET_FILTER_SUGGESTS.SUCCESS, (state, { params: { UserId, filterList } }) => {
    state.suggests = state.suggests.filter((member) => member.UserId !== UserId);
    // Two quick follows may be answered with the same next member.
    const next = filterList.find((member) => !state.filterSuggestMemberIds.includes(member.UserId));
    if (!next) return;
    state.suggests.push(next);
    state.filterSuggestMemberIds.push(next.UserId);
  }),

  keepError(
    familiesOf(
      own,
      own.GET_MY_SIGNATURE,
      own.GET_SUGGESTS,
      own.IMPORT_MY_PROFILE,
      own.SET_SIGNATURE,
      own.UPDATE_FIRST_LAST_NAME,
      own.UPDATE_USER_TYPE,
    ),
  ),
]);
