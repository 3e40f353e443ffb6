/*
 * Shows one meetup with its recap banner, introduction, text, interested members and a bar for
 * sharing and adding it to the calendar. useMeetup supplies both the request, which LoadedPart
 * turns into content, and askToAdd, which the right button calls through authDecorator. The
 * measured height of the content decides where the strip of interested members goes: floating over
 * a short page, or at the end of a long one.
 */
import { useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomButtonView } from '../../components/button/BottomButtonView';
import { LikeCard } from '../../components/FeedDetail/LikeCard';
import { RemovedPage } from '../../components/FeedDetail/RemovedPage';
import { Refresh } from '../../components/List/Refresh';
import { LoadedPart } from '../../components/LoadedPage/LoadedPart';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { share } from '../../components/ShareAction/ShareAction';
import { HtmlWebView } from '../../components/WebView/HtmlWebView';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { getSafeAreaInset, ifIphoneX } from '../../platform/screen';
import { WEBVIEW_TYPE } from '../../services/constants/content';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { shareMeetupSocial } from '../../state/meetup/actions';
import type { Meetup } from '../../state/meetup/meetupRecord';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useUncoveredSending } from '../../utils/useSending';
import { FeaturedRecap } from './FeaturedRecap';
import { MeetupIntro } from './MeetupIntro';
import { useMeetup } from './useMeetup';

/**
 * Taken off the window height in measure, along with the navigation bar and the bottom inset, to
 * find the room the content has.
 */
const FOOT_AND_STRIP = 104;

interface Params {
  kqvId?: string;
  /** Links in texts name the id so. */
  mId?: string;
}

/**
 * Without a text the heading goes too, so no empty section is left behind.
 */
function MeetupContentHtml({ htmlContent }: { htmlContent?: string }) {
  if (!htmlContent) return null;
  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.heading}>
        {strings('meetup.details')}
      </Text>
      <HtmlWebView type={WEBVIEW_TYPE.MEET_UP} htmlContent={htmlContent} initHeight={66} />
    </View>
  );
}

/** A meetup: what it is, who is interested, and the way into the member's calendar. */
export default function ConferenceDetail({ kqvId, mId }: Params) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { height } = useWindowDimensions();
  // The kqvId wins if both are given. The same id is used for loading, for the list of interested
  // members and for the share report.
  const id = kqvId || mId || '';
  const { request, askToAdd } = useMeetup(id);
  // Pulling down runs the same request as the page itself, and isRefreshing drives the spinner of
  // that pull.
  const [refresh, isRefreshing] = useUncoveredSending(request.run);
  /** A long text takes the strip along to its end. */
  const [isLong, setLong] = useState(false);
  // With a window of 800, an inset of 34 and a bar of 44, for example, the limit is 800 - 34 - 44
  // - 104 = 618: a content height of 619 counts as long, 618 does not. The flag is only ever set
  // to true, so content that shrinks later keeps the strip in the scroll view.
  const measure = (_: number, contentHeight: number) => {
    if (contentHeight > height - getSafeAreaInset().bottom - NAV_BAR_HEIGHT - FOOT_AND_STRIP) setLong(true);
  };
  // A missing FollowNumber counts as 0. The comparison then gives false, which React draws as
  // nothing, whereas a bare 0 would be rendered as text.
  const interestedIn = ({ Followers, FollowNumber = 0 }: Meetup) =>
    FollowNumber > 0 && (
      <View style={[styles.interested, !isLong && styles.floating]}>
        <LikeCard
          data={Followers}
          count={FollowNumber}
          message={strings('meetup.interested_users').trim()}
          language={language}
          onLikeCardPress={() => openScene('meetupInterestedList', { mId: id })}
        />
      </View>
    );
  const shareMeetup = (meetup: Meetup) =>
    void share(meetup, {
      isSelf: true,
      shareType: SHARE_TYPE.ConferenceDetail,
      // The id is written after the spread, so it replaces any MeetupId the report might carry.
      shareSocial: (report) => dispatch(shareMeetupSocial({ ...report, MeetupId: id })),
    });

  // The two conditions on isLong exclude each other, so the strip is drawn in one place at most:
  // last inside the scroll view, or after it as an overlay.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('meetup.details')} />
      <LoadedPart
        request={request}
        removed={<RemovedPage language={language} />}
        renderPart={({ detail, departments }) => (
          <>
            <ScrollView
              style={styles.page}
              onContentSizeChange={measure}
              refreshControl={<Refresh refreshing={isRefreshing} onRefresh={refresh} />}
            >
              <FeaturedRecap tag={detail.MainTag} />
              <MeetupIntro
                detail={detail}
                departments={departments}
                includeAllDepartments={detail.IncludeAllDepartments}
                language={language}
              />
              <MeetupContentHtml htmlContent={detail.HtmlContent} />
              {isLong && interestedIn(detail)}
            </ScrollView>
            {!isLong && interestedIn(detail)}
            <BottomButtonView
              hiddenLine
              style={styles.bar}
              leftIcon={Images.meetup.share}
              leftText={strings('common.share')}
              leftOnPress={() => shareMeetup(detail)}
              leftStyle={styles.share}
              rightText={strings('meetup.add_to_calendar')}
              rightOnPress={authDecorator(askToAdd)}
              rightStyle={styles.add}
            />
          </>
        )}
      />
    </View>
  );
}

/**
 * The floating style comes after interested in the array, so its marginVertical of 0 replaces 12
 * and the distance from the bottom is set by `bottom` alone: 72, or 96 where ifIphoneX picks its
 * first value.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  page: { flex: 1 },
  content: { marginTop: '$grid', padding: 16, backgroundColor: '$darkAndThirdColor' },
  heading: { marginBottom: 8, fontSize: 18, lineHeight: 25, fontWeight: '500', color: '$fontColor2' },
  interested: { alignSelf: 'flex-end', marginRight: 16, marginVertical: 12 },
  floating: { position: 'absolute', right: 0, bottom: 72 + ifIphoneX(24, 0), marginVertical: 0 },
  bar: { paddingHorizontal: 16 },
  share: { flex: 0, marginRight: 32, paddingHorizontal: 8 },
  add: { height: 44, borderRadius: 22, backgroundColor: '$btnTheme' },
});
