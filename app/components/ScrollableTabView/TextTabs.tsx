import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { useTabInSight } from './useTabInSight';

interface Props {
  labels: readonly (string | undefined)[];
  active: number;
  /** Gets the place of a tab other than the active one. */
  onPress: (index: number) => void;
  /** The place of each tab is added. */
  testID: string;
  style?: StyleProp<ViewStyle>;
}

/** A strip of text tabs that scrolls sideways and keeps the active one in sight. */
export function TextTabs({ labels, active, onPress, testID, style }: Props) {
  useTheme();
  const { strip, measureStrip, measureTab } = useTabInSight(active);
  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={style}
      contentContainerStyle={styles.tabs}
      onLayout={measureStrip}
    >
      {labels.map((label, index) => {
        const isActive = index === active;
        return (
          <PressableOpacity
            key={`${label}${index}`}
            testID={`${testID}${index}`}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={styles.tab}
            onLayout={measureTab(index)}
            onPress={() => {
              if (!isActive) onPress(index);
            }}
          >
            <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
            {isActive && <View style={styles.underline} />}
          </PressableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = createStyles({
  tabs: { paddingHorizontal: 6 },
  tab: { alignItems: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 10 },
  label: { fontSize: 15, lineHeight: 21, color: '$grayDarkFont2' },
  activeLabel: { ...FontStyles.style.bold, color: '$fontColor' },
  underline: { position: 'absolute', bottom: 4, width: 30, height: 2, borderRadius: 1, backgroundColor: '$themeColor' },
});
