import type { UserProfile } from '../../app/state/profile/userProfile';
import { type Account, accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { institutions } from '../groups/institutions';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { mainDegrees } from '../lookups/options';
import { type About, theMember } from '../people/members';
import { profileFor } from '../people/profiles';
import { withText } from '../people/texts';
import { theStagedPerson } from '../search/stagedPeople';

const JOB_FIELDS = ['UserType', 'Department', 'SubDepartment', 'Position'] as const;
const OTHER_FIELDS = ['Specialty', 'SubSpecialties', 'Country', 'State', 'City', 'District'] as const;
type Field = (typeof JOB_FIELDS | typeof OTHER_FIELDS)[number];

/** The hospital looks after name and job of its own people. */
function inChargeOfJob(asker: MemberAsker) {
  const member = acting(asker);
  if (member.profile.UserContext?.DisableAffiliationEdit)
    throw new Refusal("Institution users can't modify job information at this time.", '机构用户暂不支持修改职位信息');
  return member;
}

const isEmpty = (value: object | undefined) => !Object.values(value ?? {}).some(Boolean);

/** A record whose name was typed in one language is called the same in the other one. */
const named = <Named extends { Name?: unknown }>(record: Named | undefined): Named | undefined =>
  record && typeof record.Name === 'object' && !isEmpty(record.Name as object)
    ? { ...record, Name: withText(undefined, record.Name as object) }
    : record;

const tell = (account: Account, about: About) =>
  void accounts.change(account.id, { about: { ...account.about, ...about } });

/** Whoever leaves a hospital no longer speaks for it. */
export function leave(memberId: string, institutionId: string | undefined) {
  const institution = institutions.get(institutionId);
  if (!institution) return;
  const moderators = institution.moderators.filter((id) => id !== memberId);
  if (moderators.length < institution.moderators.length) institutions.change(institution.summary.Id, { moderators });
}

function keepPicture(_form: unknown, asker: MemberAsker) {
  const member = acting(asker);
  const AvatarVersion = String(Date.now());
  accounts.change(member.id, { profile: { ...member.profile, AvatarVersion } });
  return { AvatarVersion };
}

/** What members say of who they are and where they work. */
export const baseInfoHandlers: Handlers = {
  updateMyProfile(sent, asker) {
    const member = JOB_FIELDS.some((field) => field in sent) ? inChargeOfJob(asker) : acting(asker);
    const fields: readonly Field[] = [...JOB_FIELDS, ...OTHER_FIELDS];
    const changes: Partial<UserProfile> = Object.fromEntries(
      fields.filter((field) => field in sent).map((field) => [field, sent[field]]),
    );
    if (changes.Department) changes.Department = named(changes.Department);
    if (changes.Position && !isEmpty(changes.Position))
      changes.Position = withText(member.about?.Position, changes.Position);
    tell(member, changes as About);
    return changes;
  },
  updateName({ FullName, DisplayName, FirstName, LastName }, asker) {
    const member = inChargeOfJob(asker);
    const { about, profile } = member;
    const names = {
      FullName: withText(about?.FullName, FullName ?? {}),
      ...(FirstName && { FirstName: withText(about?.FirstName, FirstName) }),
      ...(LastName && { LastName: withText(about?.LastName, LastName) }),
    };
    // The name that a newcomer was given must not stay as the name in the other language.
    const known = profile.IncompleteInfo ? undefined : profile.UserPersonal?.DisplayName;
    const shown = withText(known, DisplayName ?? FullName ?? {});
    if (!shown.en) throw new Refusal('Please enter your full name', '请输入您的姓名');
    tell(member, names);
    accounts.change(member.id, {
      profile: {
        ...profile,
        IncompleteInfo: false,
        UserPersonal: { ...profile.UserPersonal, FullName: shown[asker.language], DisplayName: shown },
      },
    });
    return { ...names, DisplayName: shown };
  },
  UpdateMyAffiliation(sent, asker) {
    const member = inChargeOfJob(asker);
    const changes = {
      ...(sent.Affiliation && { Affiliation: named(sent.Affiliation) }),
      ...(sent.Education && { Education: named(sent.Education) }),
    };
    const former = member.about?.Affiliation?.Id;
    if (sent.Affiliation && sent.Affiliation.Id !== former) leave(member.id, former);
    tell(member, changes);
    return changes;
  },
  setMyDegrees({ MainDegree, OtherDegrees = {} }, asker) {
    const member = acting(asker);
    const degree = [...mainDegrees.china, ...mainDegrees.usa].find(({ Name }) => Name === MainDegree);
    tell(member, { MainDegree: degree ?? {}, OtherDegrees: isEmpty(OtherDegrees) ? {} : OtherDegrees });
  },
  updateUserType: ({ UserType }, asker) => tell(inChargeOfJob(asker), { UserType }),
  importMeFromStagedUser({ StagedUserId }, asker) {
    const member = inChargeOfJob(asker);
    const { UserType, Position, Department, Affiliation, Country, State, City } = theStagedPerson(StagedUserId);
    tell(member, { UserType, Position, Department, Affiliation, Country, State, City });
    return profileFor(member, theMember(member.id));
  },
  uploadMyAvatar: keepPicture,
  uploadMyAvatarData: keepPicture,
};
