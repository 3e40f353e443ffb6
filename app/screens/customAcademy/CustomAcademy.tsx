/*
 * Composes the page of one academy from the store. useAcademy starts the requests and picks the
 * matching page record; the component spreads that record over a collapsing header, the bookmark
 * entrance, the modules and the tip about subscribing. The flag fromTab changes the picture, the
 * bar and the place of the subscribe button, but not the data. Pulling the page down and tapping
 * the failure footer both run the same refresh.
 */
import { useCallback, useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CollapsingHeader } from '../../components/CollapsingHeader';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { Refresh } from '../../components/List/Refresh';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { share } from '../../components/ShareAction/ShareAction';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { getSafeAreaInset, getStatusBarHeight } from '../../platform/screen';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { SHARE_TYPE } from '../../services/constants/share';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { shareAcademySocial } from '../../state/academy/actions';
import type { CustomAcademyParams } from '../../state/academy/sceneParams';
import type { CustomAcademy as Academy } from '../../state/customAcademy/academyRecord';
import { getAcademy, updateAcademyFocus } from '../../state/customAcademy/actions';
import { academyKey } from '../../state/customAcademy/slice';
import type { RootState } from '../../state/rootReducer';
import { getMySubscription, hideSubscriptionTip } from '../../state/subscribe/actions';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useStaysCurrent } from '../../utils/useReconnected';
import { SubScribeButtonView } from '../notification/SubScribeButtonView';
import { AcademyBookmarkEntrance } from './AcademyBookmarkEntrance';
import { headerHeight, headerPicture } from './academyHeader';
import { AcademyModules } from './AcademyModules';
import { CustomAcademyHeader } from './CustomAcademyHeader';
import { CustomeHeaderTips } from './CustomeHeaderTips';

/**
 * One shared object, so that the academy keeps its identity between renders while nothing has been
 * read.
 */
const NOTHING: Partial<Academy> = {};

/** Reads the academy when its page opens, and each time that the member pulls the page down. */
function useAcademy({ aId, type }: CustomAcademyParams) {
  const dispatch = useDispatch();
  // The record is found by aId and type together, the same two values that go into the request.
  const page = useSelector(({ customAcademy }: RootState) => customAcademy.pages[academyKey({ aId, type })]);
  // Date.now is passed uncalled, so React runs it once for the first state and not on each render.
  const [refreshDate, setRefreshDate] = useState(Date.now);
  const request = useStoreRequests();
  // Made anew when aId or type changes, since the request is built from them. The member's
  // subscriptions are read alongside, by a request of their own.
  const load = useCallback(() => {
    request(getAcademy({ aId, type, gc: true }));
    dispatch(getMySubscription());
  }, [dispatch, request, aId, type]);
  useBeforePaint(load, load);
  // Renews just the subscriptions; the academy and refreshDate stay as they are.
  useStaysCurrent(() => void dispatch(getMySubscription()));
  // Marks the academy as in focus while the page is mounted. The cleanup takes the mark back on
  // unmount.
  useEffect(() => {
    dispatch(updateAcademyFocus(true));
    return () => void dispatch(updateAcademyFocus(false));
  }, [dispatch]);
  // Sets a new date along with the reload. It travels through AcademyModules to the cards, which
  // can tell a refresh from an ordinary render by it.
  const refresh = () => {
    setRefreshDate(Date.now());
    load();
  };
  // Without a record in the store the result is neither loading nor filled, which the page takes
  // for a failure. The request therefore has to mark the record as loading before the page is
  // first painted.
  return { academy: page?.academy ?? NOTHING, isLoading: Boolean(page?.loadingAcademy), refreshDate, refresh };
}

/** The page of a specialty, as the server composes it: on its own, or as the tab of the residents. */
function CustomAcademy({ fromTab, ...params }: CustomAcademyParams) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { width, height } = useWindowDimensions();
  // Also sets the least height of the empty view, which fills what the header leaves: a window 667
  // high with a header of 185 leaves 482.
  const headHeight = headerHeight(width, fromTab);
  const { academy, isLoading, refreshDate, refresh } = useAcademy(params);
  const seenTips = useSelector(({ storage }: RootState) => storage.idInMySubscriptions);
  // An academy counts as read once it has a kqvId. Without one, and with no request under way, the
  // failure footer appears. With one, but with neither bookmark nor contents, the empty view does.
  // A failed refresh that leaves the old record in the store thus keeps the old contents on
  // screen.
  const { kqvId, Name, Description, Url, Subscription, Bookmark, ContentList } = academy;

  const shareAcademy = () =>
    void share(academy, {
      isSelf: true,
      shareType: SHARE_TYPE.CustomAcademy,
      // The id is certain to be there, because the share button is put in the bar only when kqvId
      // is set.
      shareSocial: (report) => dispatch(shareAcademySocial({ ...report, AcademyId: kqvId! })),
    });
  // Built once and placed in one of two spots: beside the description on the page of its own, or
  // at the top right in the tab. An academy whose subscription has no TagId gets no button.
  const subscribeButton = Subscription?.TagId && (
    <SubScribeButtonView
      title={Name}
      enabled={Subscription.Enabled}
      subscriptionId={Subscription.TagId}
      subscriptionTipText={inEitherLanguage(Subscription.DisplayText, language)}
      eventParameterValue={kqvId}
    />
  );
  // The white icons stand on the open picture, the others on the folded bar. In the tab the bar
  // appears only when folded, and has neither a back button nor a share button.
  const { back, back_white, invite_share, white_share } = Images.nav;
  return (
    <View style={styles.screen}>
      <CollapsingHeader
        picture={headerPicture(academy, fromTab)}
        height={headHeight}
        foldedHeight={NAV_BAR_HEIGHT}
        refreshControl={<Refresh refreshing={isLoading} onRefresh={refresh} />}
        contentContainerStyle={styles.content}
        foreground={
          <View style={[styles.foreground, fromTab && styles.inTab]}>
            <CustomAcademyHeader name={Name} description={Description} url={Url} language={language}>
              {!fromTab && subscribeButton}
            </CustomAcademyHeader>
            {fromTab && <View style={styles.tabButton}>{subscribeButton}</View>}
          </View>
        }
        bar={(isFolded) =>
          (!fromTab || isFolded) && (
            <CommonNavBar
              noTintColor
              showShadowStyle={false}
              title={isFolded ? inEitherLanguage(Name, language) : ''}
              containerStyle={styles.bar}
              noLeftChild={fromTab}
              imageSource={isFolded ? back : back_white}
              {...(!fromTab &&
                kqvId && {
                  imageSourceRight: isFolded ? invite_share : white_share,
                  rightLabel: strings('common.share'),
                  onPressRight: shareAcademy,
                })}
            />
          )
        }
      >
        {!kqvId && !isLoading && <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={refresh} />}
        {kqvId && !Bookmark && !ContentList?.length ? (
          <EmptyWithoutButton bgContainer={{ minHeight: height - headHeight }} />
        ) : (
          <View style={styles.modules}>
            <AcademyBookmarkEntrance customAcademyId={kqvId} bookmark={Bookmark} language={language} />
            <AcademyModules academy={academy} language={language} refreshDate={refreshDate} />
          </View>
        )}
      </CollapsingHeader>
      <CustomeHeaderTips
        subscription={Subscription}
        language={language}
        idInMySubscriptions={seenTips}
        fromTab={fromTab}
        onHideSubscriptionTip={(id) => dispatch(hideSubscriptionTip(id))}
      />
    </View>
  );
}

export default withNoInternet(CustomAcademy);

/**
 * The insets and the status bar height are read once, when this module loads. inTab follows
 * foreground in the style array, so its paddingTop replaces the one that makes room for the
 * navigation bar.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { flexGrow: 1 },
  foreground: { flex: 1, paddingTop: NAV_BAR_HEIGHT, paddingHorizontal: 16 },
  inTab: { paddingTop: getStatusBarHeight(true) + 33 },
  tabButton: { position: 'absolute', top: getStatusBarHeight(true), right: 16 },
  bar: { backgroundColor: 'transparent' },
  modules: { paddingTop: 20, paddingBottom: getSafeAreaInset().bottom },
});
