import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { openNamedScene } from '../../navigations/navigation';
import type { SceneKey } from '../../navigations/sceneTable';
import { analytics } from '../../services/analytics';
import { TRACKING_TYPE } from '../../services/constants/analyticsLabels';
import type { Language } from '../../services/constants/locale';
import { strings, type TextKey } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { CustomTabBarBadge } from '../Badge/CustomTabBarBadge';
import { Picture, type PictureProps, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

export interface EachNavCardProps {
  source: PictureSource;
  /** The key of the label's text. */
  name: TextKey;
  route: SceneKey;
  /** How much waits behind the card. */
  alertNum?: number;
  /** In place of opening the scene. */
  onPress?: (card: EachNavCardProps) => void;
  trackingType?: keyof typeof TRACKING_TYPE;
  language: Language;
  containerStyle?: StyleProp<ViewStyle>;
  badgeContainerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
  testID?: string;
}

/** These open for visitors too. */
const OPEN_TO_ALL = new Set<SceneKey>(['setting', 'appFeedback']);

function openCard({ route, trackingType = TRACKING_TYPE.num }: EachNavCardProps) {
  analytics.onEventIfNamed(`${trackingType}_profile_${route}`);
  openNamedScene(route);
}

/** An icon with its label, in a grid of three to a row, or four in Chinese. */
export function EachNavCard(props: EachNavCardProps) {
  useTheme();
  const { source, name, route, alertNum, language, onPress = openCard } = props;
  const press = authDecorator(() => onPress(props), { exempt: OPEN_TO_ALL.has(route) });
  return (
    <PressableOpacity
      testID={props.testID ?? route}
      style={[styles.card, { width: language === 'zh' ? '25%' : '33.33%' }, props.containerStyle]}
      onPress={press}
    >
      <View>
        <Picture source={source} style={[styles.icon, props.iconStyle]} />
        <CustomTabBarBadge count={alertNum} containerStyle={[styles.badge, props.badgeContainerStyle]} />
      </View>
      <Text numberOfLines={2} style={[styles.name, props.nameStyle]}>
        {strings(name)}
      </Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { alignItems: 'center', paddingVertical: 12, paddingHorizontal: 4 },
  icon: { width: 26, height: 26 },
  badge: { top: -6, left: 18 },
  name: { marginTop: 8, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor2' },
});
