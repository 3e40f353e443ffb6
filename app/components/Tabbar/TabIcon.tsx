import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { currentScene } from '../../navigations/navigation';
import type { TabIconName } from '../../navigations/tabs';
import { analytics } from '../../services/analytics';
import { APP_PAGE } from '../../services/constants/scenes';
import { isAuthUser } from '../../services/session';
import { strings } from '../../services/translations';
import { profileTabRedDotStatus } from '../../state/accounts/actions';
import { getSummary } from '../../state/connection/actions';
import { getFeeds, setScrollTop } from '../../state/feeds/actions';
import { quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { whenFetched } from '../../utils/whenFetched';
import { CustomTabBarBadge } from '../Badge/CustomTabBarBadge';
import { withNews } from '../Badge/withNews';
import { Picture } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { iconMap, TAB_ICON_MAP, tabBadgeSource, TabIconMap, titleMap } from './tabTables';

const QUIET_TIME = 500;

let lastTouchedTab: TabIconName = 'feeds';
let lastTouch = -Infinity;

function useTabTouch(iconName: TabIconName, isBuilt: boolean, isCheckInOpen: boolean) {
  const dispatch = useDispatch();
  return () => {
    const now = performance.now();
    const passes = now - lastTouch >= QUIET_TIME;
    lastTouch = now;
    if (!passes) return;
    analytics.onWrapperAttrEvent('tap_tabbar_btn', iconName);
    if (iconName === 'feeds' && lastTouchedTab === 'feeds') {
      dispatch(getFeeds({ skip: 0 }));
      dispatch(setScrollTop(true));
      return;
    }
    if (iconName === 'profile') {
      // On its first visit the page itself loads the summary.
      if (isBuilt && currentScene() !== APP_PAGE.PROFILE) dispatch(quietly(getSummary()));
      dispatch(profileTabRedDotStatus(false));
      if (isCheckInOpen && isAuthUser()) {
        whenFetched(import('../../hoc/initApp/PopManage'), ({ PopManage }) => PopManage.getInstance().showCheckInPop());
      }
    }
    lastTouchedTab = iconName;
  };
}

const studioCount = ({ users, patientCare, chronicPain }: RootState) =>
  users.patientCareEnabled
    ? patientCare.waitingConsultationCount +
      patientCare.newConsultationMessageCount +
      patientCare.newFollowUpMessageCount +
      chronicPain.phoneWaitingNumber
    : 0;

const ownCounts: Partial<Record<string, (state: RootState) => number>> = {
  [TAB_ICON_MAP.Circle]: (state) => state.notification.notViewedFriendRequestNumber,
  [TAB_ICON_MAP.Profile]: (state) => state.notification.siderbarNewAlerts,
  [TAB_ICON_MAP.Studio]: studioCount,
};
const countOf = (tab: string, state: RootState) => {
  const notified = tabBadgeSource[tab];
  return notified ? state.notification[notified] : (ownCounts[tab]?.(state) ?? 0);
};

interface Props {
  iconName: TabIconName;
  focused: boolean;
  /** The tab has been shown before. */
  isBuilt: boolean;
  onPress: () => void;
}

export function TabIcon({ iconName, focused, isBuilt, onPress }: Props) {
  const mode = useTheme();
  const classification = useSelector((state: RootState) => state.auth.groupClassification);
  useLanguage();
  const count = useSelector((state: RootState) => countOf(iconName, state));
  const isCheckInOpen = useSelector((state: RootState) => iconName === 'profile' && state.point.isShowCheckInRedDot);
  const touch = useTabTouch(iconName, isBuilt, isCheckInOpen);

  // An institution's members have texts and pictures of their own for some tabs.
  const group = (classification || 'public').toLowerCase();
  const label = strings(titleMap[`${iconName}_${group}`] ?? titleMap[`${iconName}_public`]);
  const [normal, selected] = iconMap[`${iconName}_${group}_${mode}`] ?? iconMap[`${iconName}_public_${mode}`];
  return (
    <DimmingPressable
      opacity={1}
      accessibilityRole="tab"
      aria-selected={focused}
      accessibilityLabel={count ? `${label} ${count}` : withNews(label, isCheckInOpen)}
      testID={`tab_${iconName}`}
      style={styles.tab}
      onPressIn={touch}
      onPress={onPress}
    >
      <Picture source={focused ? selected : normal} style={styles.icon} />
      <Text allowFontScaling={false} style={[styles.label, focused && styles.focusedLabel]}>
        {label}
      </Text>
      <CustomTabBarBadge
        count={count || Number(isCheckInOpen)}
        dot={TabIconMap.includes(iconName)}
        dotStyle={styles.badge}
        containerStyle={styles.badge}
      />
    </DimmingPressable>
  );
}

const styles = createStyles({
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  label: { marginTop: 2, fontSize: 10, color: '$grayDarkFont2' },
  focusedLabel: { color: '$themeColor' },
  // On the icon's corner, however wide the tabs are.
  badge: { left: '50%', marginLeft: 5 },
});
