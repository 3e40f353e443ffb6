/*
 * Puts together the page of the signed-in member from the store, while useOwnProfile sends the
 * requests that fill it. Header and counters show placeholders until their loaded flags are set,
 * so the page can open before any answer is there. The member's group classification picks between
 * two forms: public members get the share menu and the counters, others get their activities.
 * Editing happens in other scenes that are opened from here, and the résumé sections read the
 * store on their own.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { Activity } from '../../../components/Connection/Activity';
import { FriendDetailHeader } from '../../../components/Connection/FriendDetailHeader';
import { ProfilePlaceholder } from '../../../components/CustomPlaceholder/ProfilePlaceholder';
import { SingleImageViewer } from '../../../components/ImageViewer/SingleImageViewer';
import { ProfileKolCard } from '../../../components/Kol/ProfileKolCard';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { copyProfileUrl } from '../../../components/Profile/copyProfileUrl';
import { ProfilePage } from '../../../components/Profile/ProfilePage';
import { ProfileSummary } from '../../../components/Profile/ProfileSummary';
import { share } from '../../../components/ShareAction/ShareAction';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { openScene } from '../../../navigations/navigation';
import { config } from '../../../services/config';
import { APP_GROUP_CLASSIFICATION } from '../../../services/constants/members';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { fromProfileToContact, shareSocialProfile } from '../../../state/connection/actions';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { OwnResume } from './OwnResume';
import { useOwnProfile } from './useOwnProfile';

/** The signed-in member's own profile: as others see it, and with all that edits it. */
function Profile() {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  // Read once from the store, without a subscription. The form of the page therefore stays the
  // same while it is mounted, in step with the first load in useOwnProfile, which also runs once
  // with the value of the first render.
  const [isPublic] = useState(() => getState().auth.groupClassification === APP_GROUP_CLASSIFICATION.Public);
  const memberId = useSelector(({ users }: RootState) => users.memberId) ?? undefined;
  const profile = useSelector((state: RootState) => state.profile.currentProfile);
  const loadedProfile = useSelector((state: RootState) => state.profile.loadedProfile);
  // The activities are requested and drawn for members who are not public. The summary is
  // requested for both kinds, but its counters are drawn for public ones.
  const { activityList, summary, loadedSummary } = useSelector(({ connection }: RootState) => connection);
  const { isFeatured, refresh } = useOwnProfile(memberId, isPublic);
  // The viewer gets the setter itself as onClose, so the value it passes becomes the new state. It
  // goes away when that value is falsy.
  const [isPictureShown, setPictureShown] = useState(false);

  // MemberId is an empty string as long as the profile has none. The menu that shares it or copies
  // its address is therefore offered only after loadedProfile is set, and the counters wait for
  // that flag too.
  const { MemberId = '', UserId, AvatarVersion } = profile;
  // Titles and callbacks belong together by position: the first shares, the second copies the
  // address. A new item has to go into both arrays at the same place.
  const openMenu = () =>
    ActionSheet.show({
      itemTitles: [strings('common.share'), strings('common.copy_url')],
      selectionCallbacks: [
        () =>
          share(profile, {
            isSelf: true,
            shareType: SHARE_TYPE.Profile,
            // MemberId comes after the spread, so it wins over a field of that name in the report.
            shareSocial: (report) => dispatch(shareSocialProfile({ ...report, MemberId })),
          }),
        () => copyProfileUrl(MemberId, language),
      ],
    });

  return (
    <ProfilePage
      title={strings('profile.profile')}
      onPressRight={isPublic && loadedProfile ? openMenu : undefined}
      onRefresh={refresh}
    >
      <View>
        {loadedProfile ? (
          <FriendDetailHeader
            isSelf
            showUnVerifiedIcon
            data={profile}
            language={language}
            onPressAvatar={() => setPictureShown(true)}
            onPressBtn={() => openScene('editBaseInfo')}
          />
        ) : (
          <ProfilePlaceholder animate="fade" itemCount={1} />
        )}
        {isPublic &&
          (loadedSummary && loadedProfile ? (
            <ProfileSummary
              isSelf
              data={summary}
              memberId={MemberId}
              language={language}
              pressContact={() => dispatch(fromProfileToContact(true))}
              cardContainerStyle={styles.counters}
            />
          ) : (
            <ProfilePlaceholder animate="fade" itemCount={1} />
          ))}
      </View>
      {isPictureShown && (
        <SingleImageViewer
          previewSrc={`${config.staticAvatarUrl}${UserId}.jpg?&t=${AvatarVersion}`}
          onClose={setPictureShown}
        />
      )}
      {!isPublic && activityList.length > 0 && (
        <Activity
          data={activityList}
          activityTitle={strings('colleagues.hospital_activity')}
          seeMore={() => openScene('activityList', { memberId: MemberId })}
        />
      )}
      {isFeatured && memberId && (
        <ProfileKolCard
          language={language}
          style={styles.featured}
          onKolFeaturedContentAction={() => openScene('kolFeaturedContent', { mId: memberId })}
        />
      )}
      <OwnResume />
      <PressableOpacity testID="profile_add_more" style={styles.more} onPress={() => openScene('profileLabels')}>
        <Text style={styles.moreText}>{`+${strings('profile.addMore')}`}</Text>
      </PressableOpacity>
    </ProfilePage>
  );
}

export default withNoInternet(Profile);

/**
 * The counters sit 8 higher than the layout would put them and have the same 8 as radius at the
 * bottom, so that they and the header look like one card. Change these numbers together.
 */
const styles = createStyles({
  // Over the rounded corners of the card above.
  counters: {
    marginTop: -8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  featured: { marginTop: 0 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '$themeColor',
    borderRadius: 8,
  },
  moreText: { fontSize: 15, lineHeight: 20, color: '$themeColor' },
});
