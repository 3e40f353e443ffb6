import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { currentScene } from '../../navigations/navigation';
import type { TabIconName } from '../../navigations/tabs';
import { analytics } from '../../services/analytics';
import { APP_PAGE } from '../../services/constants/scenes';
import { isAuthUser } from '../../services/session';
import { strings, type TextKey } from '../../services/translations';
import { profileTabRedDotStatus } from '../../state/accounts/actions';
import { getSummary } from '../../state/connection/actions';
import { getFeeds, setScrollTop } from '../../state/feeds/actions';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { whenFetched } from '../../utils/whenFetched';
import { CustomTabBarBadge } from '../Badge/CustomTabBarBadge';
import { withNews } from '../Badge/withNews';
import { Picture, type PictureSource } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';

const QUIET_TIME = 500;

const titleMap: Record<string, TextKey> = {
  feeds_public: 'tab.main',
  feeds_customer: 'tab.main',
  circle_public: 'tab.circle',
  uptodate_public: 'tab.uptodate',
  uptodate_customer: 'tab.uptodate',
  residency_public: 'tab.residency',
  studio_public: 'tab.studio',
  profile_public: 'me.own',
  profile_customer: 'profile.profile',
};
const iconMap = Images.tab as Record<string, readonly PictureSource[]>;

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
      if (isBuilt && currentScene() !== APP_PAGE.PROFILE) dispatch(getSummary());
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

const tabBadgeSource: Partial<Record<TabIconName, (state: RootState) => number>> = {
  circle: (state) => state.notification.notViewedFriendRequestNumber,
  profile: (state) => state.notification.siderbarNewAlerts,
  studio: studioCount,
};
/** The tabs whose badge is a dot. */
const TabIconMap: TabIconName[] = ['feeds', 'profile', 'circle'];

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
  useSelector((state: RootState) => state.settings.language);
  const count = useSelector((state: RootState) => tabBadgeSource[iconName]?.(state) ?? 0);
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
