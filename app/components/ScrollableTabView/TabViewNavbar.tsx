import { type ComponentType, useDeferredValue, useEffect, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { withConsumerComponent } from '../../context/ThemeManager';
import { usePlacedState } from '../../navigations/usePlace';
import { useScene } from '../../navigations/useScene';
import type { Language } from '../../services/constants/locale';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import { BellAlertTabBar, type BellAlertTab } from './BellAlertTabBar';
import { Pager } from './Pager';

export interface TabPageProps<Data = unknown> {
  data: Data;
  tabLabel: string;
  language?: Language;
  /** Set once the member leaves the screen; rows then drop what they hide beside them. */
  willClose: boolean;
}

interface TabPage extends BellAlertTab {
  key: string;
  component: ComponentType<TabPageProps<never>>;
  data?: unknown;
}

interface Props {
  types: readonly TabPage[];
  initialPage?: number;
  /** Pages change by the tabs alone. */
  locked?: boolean;
  language?: Language;
  /** The bar's back button leaves the screen, or calls this instead. */
  onLeave?: () => void;
  navProps?: Omit<CommonNavBarProps, 'title' | 'renderMiddleNavBar' | 'children' | 'onPressLeft'>;
  activeStyle?: StyleProp<TextStyle>;
  normalStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  /** For tabs that are not to share the width equally. */
  tabStyle?: StyleProp<ViewStyle>;
  onTabChange?: (page: number) => void;
  /** The tabs stand alone, without the navigation bar around them. */
  hiddenCommonNav?: boolean;
}

/** Pages side by side whose tabs stand in the navigation bar. */
export const TabViewNavbar = withConsumerComponent(function TabViewNavbar({
  types,
  initialPage = 0,
  locked,
  language,
  navProps,
  activeStyle,
  normalStyle,
  underlineStyle,
  tabStyle,
  onTabChange,
  hiddenCommonNav,
  onLeave,
}: Props) {
  const scene = useScene();
  const [page, setPage] = usePlacedState('page', initialPage);
  const [willClose, setWillClose] = useState(false);
  // The page that shows first is drawn first.
  const drawsAll = useDeferredValue(true, false);

  useEffect(() => {
    if (willClose) scene.close();
  }, [willClose, scene]);

  const changePage = (next: number) => {
    if (next === page) return;
    setPage(next);
    onTabChange?.(next);
  };
  const tabs = (
    <BellAlertTabBar
      types={types}
      activeTab={page}
      goToPage={changePage}
      activeStyle={activeStyle}
      normalStyle={normalStyle}
      underlineStyle={[styles.underline, underlineStyle]}
      paddingStyle={styles.tab}
      tabStyle={tabStyle}
    />
  );

  return (
    <View style={styles.screen}>
      {hiddenCommonNav ? (
        tabs
      ) : (
        <CommonNavBar {...navProps} onPressLeft={onLeave ?? (() => setWillClose(true))}>
          <View style={styles.middle}>{tabs}</View>
        </CommonNavBar>
      )}
      <Pager page={page} locked={locked} onChangePage={changePage}>
        {types.map(({ key, component: Page, title, data }, index) =>
          drawsAll || index === page ? (
            <Page key={key} data={data as never} tabLabel={title} language={language} willClose={willClose} />
          ) : (
            <View key={key} />
          ),
        )}
      </Pager>
    </View>
  );
});

const styles = createStyles({
  screen: { flex: 1 },
  middle: { flex: 1, overflow: 'hidden' },
  // The tabs share the bar equally; more than this would cut the titles where there are three.
  tab: { paddingHorizontal: 4 },
  underline: { height: 2, backgroundColor: '$themeColor' },
});
