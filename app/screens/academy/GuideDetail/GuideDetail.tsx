/*
 * Puts one guideline on screen, with its text above and a bar for bookmark and attachment below.
 * The data comes from useGuide, whose request drives LoadedPart: placeholder, removed page or the
 * guideline itself. A press on the attachment goes through previewPdf, which either opens the PDF
 * at once or hands over to redeem, and that pays and opens it. When redeem updates the request,
 * the bar and the text are rendered anew from it.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LinesPlaceholder } from '../../../components/CustomPlaceholder/LinesPlaceholder';
import { RemovedPage } from '../../../components/FeedDetail/RemovedPage';
import { LoadedPart } from '../../../components/LoadedPage/LoadedPart';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { share } from '../../../components/ShareAction/ShareAction';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { authDecorator } from '../../../navigations/authDecorator';
import { analytics } from '../../../services/analytics';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { shareSocialGuide } from '../../../state/academy/actions';
import { academyType } from '../../../state/academy/contentTypes';
import type { GuideDetail as Guide } from '../../../state/academy/guideSummary';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { getFileSize } from '../../../utils/counts';
import { useBookmark } from '../../../utils/useBookmark';
import { DetailCard } from './DetailCard';
import { GuideDetailBottom } from './GuideDetailBottom';
import { useGuide } from './useGuide';

interface Params {
  /**
   * Changing it makes the duration effect report the old guideline and start over for the new one.
   */
  GuideId: string;
  /** Through which way of sharing the member came. */
  source?: string;
}

/** A clinical guideline with its attachment, which some pay for with points. */
function GuideDetail({ GuideId }: Params) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const userId = useSelector(({ users }: RootState) => users.userId);
  const { request, openPdf, redeem } = useGuide(GuideId);
  // Undefined until the first read has succeeded, so code outside renderPart has to allow for
  // that.
  const { data: guide } = request;
  // Hooks must run on every render, also before there is a guideline, hence the optional id and
  // bookmark.
  const bookmark = useBookmark(academyType.Guide, guide?.kqvId, { BookmarkId: guide?.BookmarkId });
  // The cleanup runs when the screen closes or the GuideId changes. It reports the id and the
  // start time of the visit that has just ended, since both are held by the closure.
  useEffect(() => {
    const openedAt = Date.now();
    return () => analytics.onWrapperAttrDurations('page_guideDetail_view', GuideId, openedAt);
  }, [GuideId]);

  // The guideline comes in as an argument from renderPart, so the choice between opening and
  // paying rests on the same data as the button that was pressed.
  const previewPdf = authDecorator((shown: Guide) => {
    if (!shown.NeedRedeem) {
      openPdf(shown);
      return;
    }
    // Counts the wish to redeem, not a payment: the member can still decline, or lack the points.
    analytics.onWrapperAttrEvent('tap_guide_redeem', shown.kqvId);
    void redeem(shown);
  });
  // The assertions hold because the share button is only given to the bar once there is a
  // guideline.
  const shareGuide = () =>
    void share(guide!, {
      isSelf: true,
      shareType: SHARE_TYPE.Guide,
      // The report of the share is completed with the guideline's id before it goes to the store.
      shareSocial: (report) => dispatch(shareSocialGuide({ ...report, GuideId: guide!.kqvId })),
    });

  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('common.details')}
        {...(guide && {
          imageSourceRight: Images.nav.more,
          rightLabel: strings('common.share'),
          onPressRight: shareGuide,
        })}
      />
      <LoadedPart
        request={request}
        placeholder={<LinesPlaceholder />}
        removed={<RemovedPage language={language} />}
        renderPart={(read) => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <DetailCard guide={read} language={language} userId={userId} />
            </ScrollView>
            <GuideDetailBottom
              isBookmarked={bookmark.isBookmarked}
              pressCollectBtn={bookmark.press}
              size={getFileSize(read.FileSize)}
              needRedeem={read.NeedRedeem}
              pointCost={read.PointCost}
              previewPdf={() => previewPdf(read)}
              language={language}
            />
          </>
        )}
      />
    </View>
  );
}

/**
 * The wrapper takes the place of the bare screen for everyone who imports it, the tests included.
 */
export default withNoInternet(GuideDetail);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingTop: 1, paddingBottom: 24 },
});
