/*
 * Lays out what a member has entered about their work, top to bottom: activities, medals,
 * professions, educations, areas of expertise, accomplishments. The lists come in through `member`
 * and `medals`, while the award and publication totals are read from the store. Those totals and
 * the lists together decide between the sections and the tip that nothing has been entered.
 * Pressing a section opens the matching scene with the ids of this member.
 */
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { FriendBadgeEntry } from '../../../components/Connection/FriendBadgeEntry';
import { Activity } from '../../../components/Connection/Activity';
import { Experience } from '../../../components/Profile/Experience';
import { ProfessionalArea } from '../../../components/Profile/ProfessionalArea';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import type { Accomplishments } from '../../../state/profile/slice';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { Accomplishment } from '../../profile/Accomplishment';
import type { useMember } from './useMember';

/**
 * Taken from the hook's own result, so the props follow whatever it returns. `member` is narrowed
 * to non-null below, which obliges the parent to wait for the member before rendering this.
 */
type Shown = ReturnType<typeof useMember>;
interface Props extends Pick<Shown, 'medals' | 'isSelf'> {
  member: NonNullable<Shown['member']>;
  /** The page of a member of the public network, where activities have a list of their own. */
  isPublic: boolean;
}

/**
 * `isSelf` stands after the spread, so it is false whatever the area carries.
 */
const openArea = (area: { data?: string; isProfessions: boolean }) =>
  openScene('manageProfessionalArea', { ...area, isSelf: false });

/** What a member has entered about their work. Empty sections are left out. */
export function MemberSections({ member, medals, isSelf, isPublic }: Props) {
  useTheme();
  const language = useLanguage();
  const { profile, professions, educations, activities } = member;
  const { UserId, MemberId, Expertise, Area } = profile;
  // One's own totals lie at the top of the slice, those of others under their `UserId`. The entry
  // is undefined until something is stored for that user.
  const known = useSelector(({ profile: own }: RootState) =>
    isSelf ? own : (own.accomplishmentsOf[UserId] as Partial<Accomplishments> | undefined),
  );

  // Only the language in use counts: an expertise entered in another language alone is treated as
  // missing, and so is an area.
  const hasExpertise = Boolean(Expertise?.[language]);
  const hasArea = Boolean(Area?.[language]);
  // The three lengths are added before the comparison. Activities are left out on purpose of this
  // sum: with nothing else entered and both totals 0, the tip appears and the activities stay
  // hidden.
  const hasSections = medals.length + professions.length + educations.length > 0 || hasExpertise || hasArea;
  // Until both are known, the member may have some.
  const hasNoAccomplishments = known?.awardTotal === 0 && known.publicationTotal === 0;
  // Called while rendering, it only builds the handler; the scene opens when the inner function
  // runs.
  const openResume = (isProfessions: boolean) => () => openScene('expList', { isProfessions, userId: UserId });
  return (
    <>
      {!hasSections && hasNoAccomplishments && <Text style={styles.empty}>{strings('contact.noInfoTip')}</Text>}
      {!isPublic && activities.length > 0 && (hasSections || !hasNoAccomplishments) && (
        <Activity data={activities} seeMore={() => openScene('activityList', { memberId: MemberId, userId: UserId })} />
      )}
      {medals.length > 0 && <FriendBadgeEntry data={medals} onPress={() => openScene('myMedal', { mId: MemberId })} />}
      {professions.length > 0 && (
        <Experience isProfessions canAdd={false} data={professions} language={language} seeMore={openResume(true)} />
      )}
      {educations.length > 0 && (
        <Experience
          isProfessions={false}
          canAdd={false}
          data={educations}
          language={language}
          seeMore={openResume(false)}
        />
      )}
      {hasExpertise && <ProfessionalArea isProfessions data={Expertise} language={language} onPress={openArea} />}
      {hasArea && <ProfessionalArea isProfessions={false} data={Area} language={language} onPress={openArea} />}
      <Accomplishment readOnly hiddenBorder uId={UserId} isSelf={isSelf} language={language} />
    </>
  );
}

const styles = createStyles({
  empty: { marginTop: 80, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$grayDarkFont3' },
});
