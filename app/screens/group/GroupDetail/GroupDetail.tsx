/*
 * Puts together the page of an institution: a picture, the introduction, and cards for ranking,
 * scenery, members, opportunities and posts. load requests the group and the two counts; until the
 * group is there, a placeholder covers the whole page. The cards are mounted after that and get
 * the same gId, group and language. GroupBar floats above the scrolling content and reports a wish
 * to verify or claim, which is kept in asked and opens VerifyOrClaim.
 */
import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useOfGroup } from '../../../components/Group/groupState';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { Refresh } from '../../../components/List/Refresh';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { useReturn } from '../../../navigations/useReturn';
import { unlessCovered } from '../../../platform/unlessCovered';
import { config } from '../../../services/config';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { countJoinAssociationApplications, getGroup, getUserGroupNewAlertNumber } from '../../../state/group/actions';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useStaysCurrent } from '../../../utils/useReconnected';
import { ActivityCard } from './ActivityCard';
import { GroupBar } from './GroupBar';
import { GroupPlaceholder } from './GroupPlaceholder';
import { HeaderButtons } from './HeaderButtons';
import { IntroCard } from './IntroCard';
import { MemberCard } from './MemberCard';
import { OpportunityCard } from './OpportunityCard';
import { RankingCard } from './RankingCard';
import { SceneryCard } from './SceneryCard';
import { useFadingBar } from './useFadingBar';
import { VerifyOrClaim, type VerifyOrClaimMode } from './VerifyOrClaim';

/** The public page of an institution or association. */
export default function GroupDetail({ gId }: { gId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const group = useOfGroup(gId, 'groupDetail');
  const isLoading = useOfGroup(gId, 'groupDetailLoading');
  // False until the effect below has dispatched the first load, then true for as long as the page
  // is mounted. It covers the first render, in which groupDetailLoading can't yet speak for this
  // visit.
  const [isOpened, setOpened] = useState(false);
  // Undefined means that nothing is asked; closing the dialog sets it back to that.
  const [asked, setAsked] = useState<VerifyOrClaimMode>();
  const bar = useFadingBar();

  // Kept apart from load, so that coming back to the page renews the numbers without reading the
  // whole group again.
  const count = () => {
    dispatch(getUserGroupNewAlertNumber(gId));
    dispatch(countJoinAssociationApplications(gId));
  };
  const load = () => {
    dispatch(getGroup(gId));
    count();
  };
  // Requests first, then opens the gate: setOpened before load would let the cards mount on old
  // data.
  useBeforePaint(() => {
    load();
    setOpened(true);
  }, gId);
  // On the pages above, alerts are read and applications answered.
  useReturn(count);
  // Without a group, this is a full load as on opening. With one, getGroup gets a second argument
  // that load leaves out, and the counts are renewed as well.
  useStaysCurrent(() => {
    if (!group.kqvId) return load();
    dispatch(getGroup(gId, true));
    count();
  });

  // With the data of an earlier visit, the cards would send every request twice.
  if (isLoading || !isOpened) {
    return (
      <View style={styles.page}>
        <CommonNavBar rightChild={<Picture source={Images.group.group_home_share} style={styles.share} />} />
        <GroupPlaceholder />
      </View>
    );
  }
  // Just the first image is used. A missing or empty list gives undefined, and the default
  // background is shown instead.
  const [picture] = group.ImageFiles ?? [];
  const cards = { gId, group, language };
  // Refresh gets a fixed false, because during a reload the placeholder replaces the page as soon
  // as groupDetailLoading is set. The picture keeps the ratio 281 to 375: at a width of 390 its
  // height is 292.24, floored to 292. Without a kqvId the cards give way to a failed footer, from
  // which load can be tried again.
  return (
    <View style={styles.page}>
      <GroupBar gId={gId} group={group} look={bar.look} onAsk={setAsked} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={100}
        refreshControl={<Refresh refreshing={false} onRefresh={load} />}
        contentContainerStyle={styles.content}
        onScroll={unlessCovered(bar.follow)}
      >
        <Picture
          source={
            picture ? `${config.staticGroupDetailImageUrl}${picture.Filename}` : Images.group.group_home_default_bg
          }
          placeholder={Images.group.group_home_default_bg}
          contentFit="cover"
          style={{ width, height: Math.floor((281 * width) / 375) }}
        />
        <View style={styles.head}>
          <IntroCard group={group} language={language} />
          <HeaderButtons {...cards} />
        </View>
        {group.kqvId ? (
          <>
            <RankingCard group={group} />
            <SceneryCard group={group} />
            <MemberCard {...cards} />
            <OpportunityCard {...cards} />
            <ActivityCard {...cards} />
          </>
        ) : (
          <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={load} />
        )}
      </ScrollView>
      <VerifyOrClaim gId={gId} mode={asked} onClose={() => setAsked(undefined)} />
    </View>
  );
}

/**
 * The negative top margin of head pulls the introduction 48 points up over the lower edge of the
 * picture.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  share: { width: 25, height: 25 },
  content: { paddingBottom: 40 },
  head: { marginTop: -48, marginRight: 50 },
});
