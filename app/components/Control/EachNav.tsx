import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { openNamedScene } from '../../navigations/navigation';
import type { SceneKey } from '../../navigations/sceneTable';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { CustomTabBarBadge } from '../Badge/CustomTabBarBadge';
import { Picture, type PictureSource } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';

interface Props {
  /** The title. */
  children: ReactNode;
  route?: SceneKey;
  param?: Record<string, unknown>;
  /** In place of opening the scene. */
  onPress?: () => void;
  value?: string | null;
  /** Without either, a row has an arrow unless it shows a value. */
  showArrow?: boolean;
  hideArrow?: boolean;
  source?: PictureSource;
  /** How much waits behind the row. */
  alterNum?: number;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  navNumsStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** These open for visitors too. */
const OPEN_TO_ALL = new Set<SceneKey | undefined>([
  'languageSettings',
  'aboutUs',
  'privacy',
  'copyright',
  'patientAgreement',
  'disclaimer',
]);

/** A row of the settings, and of other menus. */
export function EachNav({ children, route, param, onPress, value, showArrow, hideArrow, ...props }: Props) {
  useTheme();
  const press = authDecorator(onPress ?? (() => void openNamedScene(route, param)), { exempt: OPEN_TO_ALL.has(route) });
  const hasArrow = showArrow || (!hideArrow && !value);
  return (
    <TouchableHighlightEx
      testID={props.testID ?? route}
      disabled={!onPress && !route}
      style={[styles.row, props.containerStyle]}
      onPress={() => press()}
    >
      <View style={[styles.content, props.contentStyle]}>
        {props.source && <Picture source={props.source} style={styles.icon} />}
        <View style={styles.titleBox}>
          <Text numberOfLines={2} style={[styles.title, props.titleStyle]}>
            {children}
          </Text>
          <CustomTabBarBadge count={props.alterNum} containerStyle={[styles.badge, props.navNumsStyle]} />
        </View>
        {Boolean(value) && (
          <Text numberOfLines={1} style={[styles.value, props.valueStyle]}>
            {value}
          </Text>
        )}
        {hasArrow && <Picture source={Images.arrow.next} style={styles.arrow} />}
      </View>
    </TouchableHighlightEx>
  );
}

const styles = createStyles({
  row: { paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 8,
    paddingRight: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  icon: { width: 20, height: 20, marginRight: 12 },
  titleBox: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  badge: { position: 'relative', top: 0, left: 0, marginLeft: 8 },
  value: { flexShrink: 1, maxWidth: '60%', marginLeft: 12, fontSize: 14, color: '$grayDarkFont3' },
  arrow: { width: 16, height: 16, marginLeft: 8 },
});
