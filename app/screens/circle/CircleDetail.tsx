/*
 * Shows one circle as a collapsing header over two tabs of posts, hot and new. The circle is
 * requested before the first paint and read back from the store by `cId`; until it arrives, the
 * name and icon passed by the opening row fill the header. `TabView` hands its scroll value back
 * through `setScrolled`, and that value fades in a compact bar over the page. Refreshing either
 * list also loads the circle again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useDeferredValue, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCircleHeaderBgInfo } from '../../components/Circle/circleBackground';
import { CircleDetailHeader, LEFT, RIGHT } from '../../components/Circle/CircleDetailHeader';
import { CircleInfo } from '../../components/Circle/CircleInfo';
import { CircleDetailHotList, CircleDetailNewList } from '../../components/Circle/CircleList';
import type { CollapseScene } from '../../components/CollapseScrollTabView/collapseScene';
import { TabView } from '../../components/CollapseScrollTabView/TabView';
import { useStoreRequests } from '../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { getCircleById } from '../../state/circle/actions';
import type { Circle } from '../../state/circle/circleTypes';
import type { RootState } from '../../state/rootReducer';
import { NAV_BAR_HEIGHT } from '../../theme/adaptStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

/** How far the header can be pushed up. */
const COLLAPSIBLE = 130;

/**
 * `cId` alone is enough to open the page. Without `circle`, the header starts with no name or icon
 * and the compact bar is left out until the store has the circle.
 */
interface Props {
  cId: string;
  /** What the opening row already shows of it. */
  circle?: Pick<Circle, 'Name' | 'Icon'>;
}

/** A circle: what it is, and what is posted in it. */
export default function CircleDetail({ cId, circle: shown }: Props) {
  useTheme();
  const language = useLanguage();
  const request = useStoreRequests();
  // The cast adds `undefined`, since there is no entry for this id before its first load. `known`
  // therefore also tells whether the full circle has arrived.
  const known = useSelector((state: RootState) => state.circle.circleDetail[cId] as Circle | undefined);
  const circle = known ?? shown;
  // Starts as a value of its own so that the bar can interpolate from the first render, and is
  // replaced by the one from `TabView`. The initializer is a function, so the placeholder is
  // created once and not on each render.
  const [scrolled, setScrolled] = useState(() => new Animated.Value(0));

  const load = () => request(getCircleById(cId));
  useBeforePaint(load);

  const background = getCircleHeaderBgInfo(cId);
  // The count comes from `known`, not from `circle`, because the opening row supplies just a name
  // and an icon. It stays undefined until the load is done.
  const info = { icon: circle?.Icon, name: circle?.Name, postCount: known?.PostCount, language };
  // The visible page is drawn first, the other one afterwards.
  const drawsAll = useDeferredValue(true, false);
  // `drawsAll` is false in the first render and turns true in a deferred one. Until then the
  // inactive tab returns null, which keeps its list from mounting and delaying the visible one.
  // Index 0 is the hot list and 1 the new one, matching the order of `tabs`.
  const renderScene = (scene: CollapseScene) => {
    if (!scene.isActive && !drawsAll) return null;
    const List = scene.index ? CircleDetailNewList : CircleDetailHotList;
    return <List {...scene} cId={cId} language={language} onRefresh={load} emptyStyle={styles.empty} />;
  };
  // The header is `NAV_BAR_HEIGHT + 130` high and freezes at `NAV_BAR_HEIGHT`, leaving 130 to
  // scroll. The bar is invisible up to 65, half opaque at 97.5 and solid from 130 on; clamping
  // holds it at 0 and 1 outside that range. The language as `key` mounts the tabs afresh when it
  // changes.
  return (
    <View style={styles.page}>
      <TabView
        key={language}
        tabs={[strings('circle.hot'), strings('circle.new')]}
        averageTab={false}
        makeHeaderHeight={() => NAV_BAR_HEIGHT + COLLAPSIBLE}
        frozeTop={NAV_BAR_HEIGHT}
        makeScrollTrans={setScrolled}
        renderScrollHeader={() => (
          <CircleDetailHeader {...info} description={known?.Description} headerBgInfo={background} />
        )}
        renderScene={renderScene}
        tabbarStyle={styles.tabs}
      />
      {circle && (
        <Animated.View
          style={[
            styles.bar,
            {
              opacity: scrolled.interpolate({
                inputRange: [COLLAPSIBLE / 2, COLLAPSIBLE],
                outputRange: [0, 1],
                extrapolate: 'clamp',
              }),
            },
          ]}
        >
          <LinearGradient colors={background.color} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
          <CommonNavBar
            imageSource={Images.nav.back_white}
            noTintColor
            showShadowStyle={false}
            containerStyle={styles.transparent}
          >
            <CircleInfo
              {...info}
              containerStyle={styles.smallInfo}
              iconStyle={styles.smallIcon}
              nameStyle={styles.smallName}
              activityStyle={styles.smallActivity}
            />
          </CommonNavBar>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * `bar` is as high as the part of the header that stays frozen, so it covers exactly that strip
 * once it is opaque.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  empty: { height: 500, backgroundColor: '$backgroundColor' },
  tabs: {
    height: 48.5,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor',
  },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: NAV_BAR_HEIGHT },
  transparent: { backgroundColor: 'transparent' },
  smallInfo: { flex: 1, marginLeft: 4 },
  smallIcon: { width: 28, height: 28, borderRadius: 4 },
  smallName: { fontSize: 14 },
  smallActivity: { marginTop: 0, fontSize: 10, opacity: 0.6 },
});
