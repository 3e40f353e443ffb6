/*
 * Shows a member's profile: header, counters, featured card and sections, built up as the data
 * arrives. `useMember` loads the member and supplies `change`, which the header and the menu
 * share, so both act on the same data. Until it has loaded, the fields passed by the opening row
 * fill a partial header. If loading ends without a member, a footer offers to try again.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { FriendDetailHeader } from '../../../components/Connection/FriendDetailHeader';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import { SingleImageViewer } from '../../../components/ImageViewer/SingleImageViewer';
import { ProfileKolCard } from '../../../components/Kol/ProfileKolCard';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { ProfilePage } from '../../../components/Profile/ProfilePage';
import { ProfileSummary } from '../../../components/Profile/ProfileSummary';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { config } from '../../../services/config';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { APP_GROUP_CLASSIFICATION } from '../../../services/constants/members';
import { strings } from '../../../services/translations';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { showRootToast } from '../../../utils/rootToast';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { MemberSections } from './MemberSections';
import { useMember } from './useMember';
import { useMemberMenu } from './useMemberMenu';

interface Props {
  /** The `MemberId`. */
  id: string;
  /** The member was followed just before. */
  alertFollowMsg?: boolean;
  /** What the opening row already shows. */
  user?: Partial<MemberSummary>;
}

/** The profile of a member, as others see it. */
export default function FriendDetail({ id, alertFollowMsg, user }: Props) {
  useTheme();
  const language = useLanguage();
  const { getState } = useStore<RootState>();
  // Read once from the store without subscribing, so the layout keeps its form for as long as the
  // screen is mounted.
  const [isPublic] = useState(() => getState().auth.groupClassification === APP_GROUP_CLASSIFICATION.Public);
  const { member, loading, run, change, isFeatured, medals, isSelf } = useMember(id);
  // The profile is undefined until the member has loaded, so the menu hook has to cope with that.
  const openMenu = useMemberMenu(member && member.profile, isSelf, change);
  // The large picture needs the loaded member too, because its address is built from the `UserId`
  // and not from the `id` of this screen.
  const [isPictureShown, setPictureShown] = useState(false);

  useBeforePaint(() => {
    if (alertFollowMsg) showRootToast(strings('contact.followSuccess'));
  });
  // Measures how long each profile stays open. The cleanup holds the id and start time of its own
  // run, so when the screen goes from one id to another, the first is reported with its own start
  // and the second begins anew.
  useEffect(() => {
    const shownAt = Date.now();
    return () => analytics.onWrapperAttrDurations('page_userDetail_view', id, shownAt);
  }, [id]);

  // Tries the fullest data first: the loaded member, then the fields from the opening row, then a
  // skeleton. The partial header gets no action handler and no avatar press, since both need the
  // loaded member.
  const header = () => {
    if (member) {
      return (
        <FriendDetailHeader
          data={member.profile}
          language={language}
          isSelf={isSelf}
          onPressAvatar={() => setPictureShown(true)}
          actionHandler={change}
        />
      );
    }
    // The row carries the status as `UserStatus`, while the header is given it as `Status`.
    if (user) return <FriendDetailHeader isPartial data={{ ...user, Status: user.UserStatus }} language={language} />;
    // Gives false once loading has ended without a member, which renders nothing; the retry footer
    // further down stands in for it.
    return loading && <ProfilePlaceholder animate="fade" itemCount={1} />;
  };
  // An empty box in the style of the counters holds their place while only the row's data is
  // there, so the content below does not jump when they arrive.
  return (
    <ProfilePage title={strings('contact.detail')} onPressRight={isPublic ? openMenu : undefined}>
      <View>
        {header()}
        {isPublic && !member && user && <View style={styles.counters} />}
        {isPublic && member && (
          <ProfileSummary
            data={member.summary}
            userId={member.profile.UserId}
            memberId={member.profile.MemberId}
            language={language}
            cardContainerStyle={styles.counters}
          />
        )}
      </View>
      {isPictureShown && member && (
        <SingleImageViewer
          previewSrc={`${config.staticAvatarUrl}${member.profile.UserId}.jpg`}
          onClose={setPictureShown}
        />
      )}
      {isFeatured && member && (
        <ProfileKolCard
          language={language}
          style={styles.featured}
          onKolFeaturedContentAction={() => openScene('kolFeaturedContent', { mId: id })}
        />
      )}
      {member && <MemberSections member={member} medals={medals} isSelf={isSelf} isPublic={isPublic} />}
      {!member && loading && <ProfilePlaceholder animate="fade" itemCount={4} />}
      {!member && !loading && (
        <View style={styles.failed}>
          <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => void run()} />
        </View>
      )}
    </ProfilePage>
  );
}

/**
 * The counters move up by 8 and pad the same 8 inside, so their background fills the space behind
 * the round corners while their content starts just below the card. Of the 84 points in height, 76
 * add to the page.
 */
const styles = createStyles({
  // Begins below the round corners of the card above.
  counters: {
    height: 84,
    marginTop: -8,
    paddingTop: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  featured: { marginTop: 0 },
  failed: { borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
});
