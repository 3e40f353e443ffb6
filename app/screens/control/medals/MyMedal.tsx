/*
 * Shows the medals of one member below a head with avatar and total. Whose page it is gets settled
 * at the first render and picks the loader: the own page joins earned and open medals and takes
 * the profile from the store, another member's page loads the earned medals along with the
 * profile. Both loaders return the same shape, so the drawing code needs no further distinction
 * for the list and the count.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { UserAvatar } from '../../../components/UserAvatar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { getSafeAreaInset, isIphoneX } from '../../../platform/screen';
import { api } from '../../../services/api';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { isAuthUser } from '../../../services/session';
import { strings } from '../../../services/translations';
import { VISITOR_TYPE } from '../../../state/accounts/userEnums';
import { getCurrentProfile } from '../../../state/profile/selectors';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import type { WallMedal } from './MedalCard';
import { MedalList } from './MedalList';

/**
 * The two requests run side by side, and if either fails, the whole load fails.
 */
async function loadOwn() {
  const [earned, open] = await Promise.all([api.getBadgesByMemberId({}), api.getMyUnachievedBadges()]);
  // Earned medals come first, open ones after them. An answer without a list adds nothing.
  const medals: WallMedal[] = [...(earned?.Badges ?? []), ...(open?.Badges ?? [])];
  // The count is the number reported with the earned medals, not the length of the list, which
  // here also holds open ones. The profile is undefined just to match the shape of loadOf.
  return { medals, count: earned?.BadgeNumber ?? 0, profile: undefined };
}

async function loadOf(mId: string) {
  const [earned, profile] = await Promise.all([api.getBadgesByMemberId({ mId }), api.getProfile({ mId })]);
  const medals: WallMedal[] = earned?.Badges ?? [];
  return { medals, count: earned?.BadgeNumber ?? 0, profile };
}

/** The medals of a member; the own page also shows those that are yet to be earned. */
export default function MyMedal({ mId }: { mId?: string }) {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const { width } = useWindowDimensions();
  const own = useSelector(getCurrentProfile);
  // The id in the profile goes first, then the one in the user state. The last step turns null
  // into undefined, as the optional memberId of the list expects.
  const ownId = useSelector((state: RootState) => own.MemberId ?? state.users.memberId ?? undefined);
  // Kept from the first render, so that an own id which arrives or changes later can't switch the
  // page between the two loaders. A missing mId means the own page.
  const [isSelf] = useState(!mId || mId === ownId);
  // The assertion on mId holds because isSelf is true whenever mId is missing or empty, so loadOf
  // runs only with an id.
  const { data, loading, run } = useApiRequest<Awaited<ReturnType<typeof loadOwn | typeof loadOf>>>(() =>
    isSelf ? loadOwn() : loadOf(mId!),
  );
  const profile = isSelf ? own : data?.profile;
  // The head keeps its proportions, measured on a width of 375: there it is 280 or 256 high, and
  // at a width of 750 it is 560 or 512.
  const height = (width * (isIphoneX() ? 280 : 256)) / 375;
  // Data is asked about before loading, so medals that are there stay visible during another load.
  // The failure footer, which can start the load again, appears only with neither data nor a load
  // under way. Until there is data, the total reads '--'.
  return (
    <View style={styles.page}>
      <CommonNavBar
        noTintColor
        title={strings(isSelf ? 'control.my_medal' : 'study.badge')}
        titleStyle={styles.title}
        imageSource={Images.nav.back_white}
        showShadowStyle={false}
        containerStyle={styles.bar}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.head, { height }]}>
          <Picture
            source={isIphoneX() ? Images.learn.medalBackground2 : Images.learn.medalBackground}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
          <UserAvatar
            type={isAuthUser() ? profile?.UserType : VISITOR_TYPE}
            avatar={profile?.UserId}
            avatarVersion={profile?.AvatarVersion}
            userStatus={profile?.Status}
            avatarStyle={styles.avatar}
          />
          <Text style={styles.count}>{strings('study.total_medal', { count: data?.count ?? '--' })}</Text>
        </View>
        <View style={[styles.card, !isDark && styles.raised]}>
          {data ? (
            <MedalList data={data.medals} language={language} memberId={mId ?? ownId} />
          ) : loading ? (
            <LoadingView containerStyle={styles.loading} />
          ) : (
            <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={run} />
          )}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * How far the card reaches up over the head. The head adds the same 28 to its bottom padding, 48
 * in all, so the total still ends 20 above the edge of the card.
 */
const OVERLAP = 28;

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingBottom: 24 + getSafeAreaInset().bottom },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'transparent' },
  title: { color: ThemeColors.white },
  head: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: OVERLAP + 20 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  count: { marginTop: 12, fontSize: 15, lineHeight: 21, color: ThemeColors.white },
  card: {
    minHeight: 393,
    marginTop: -OVERLAP,
    marginHorizontal: 20,
    paddingTop: 28,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  raised: {
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.4,
    shadowRadius: 8,
    elevation: 3,
  },
  loading: { backgroundColor: 'transparent' },
});
