/*
 * Draws a horizontal strip of month tabs and keeps no choice of its own. The caller owns the month
 * and learns of a press through onPress; the strip shows the new tab as active only after the
 * caller has passed the new month back in.
 */
import { ScrollView, Text, View } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTabInSight } from '../../components/ScrollableTabView/useTabInSight';
import type { Language } from '../../services/constants/locale';
import { MEETING_MONTHS } from '../../state/meetup/meetupConstants';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  /** From 0 to 11. */
  month: number;
  language: Language;
  /**
   * Gets the month counted from 0, in the same form as the month prop, so a state setter can be
   * passed directly.
   */
  onPress: (month: number) => void;
}

/** The months of a year, on the coloured head of the page. */
export function MonthTabs({ month, language, onPress }: Props) {
  const { strip, measureStrip, measureTab } = useTabInSight(month);
  return (
    <ScrollView
      ref={strip}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      onLayout={measureStrip}
    >
      {MEETING_MONTHS.map((name, index) => {
        const isActive = index === month;
        return (
          <PressableOpacity
            key={name.en}
            testID={`meetup_change_month_${index + 1}`}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={styles.tab}
            onLayout={measureTab(index)}
            onPress={() => {
              // A press on the active tab is swallowed, so the caller hears only of a different
              // month.
              if (!isActive) onPress(index);
            }}
          >
            <Text style={[styles.label, isActive && styles.activeLabel]}>{name[language]}</Text>
            {isActive && <View style={styles.mark} />}
          </PressableOpacity>
        );
      })}
    </ScrollView>
  );
}

/**
 * A horizontal ScrollView would otherwise grow to fill free height, hence flexGrow 0. In a tab 44
 * high the mark covers 38 to 40, clear of the centred label, which ends at 32.
 */
const styles = createStyles({
  strip: { flexGrow: 0 },
  tabs: { paddingHorizontal: 4 },
  tab: { alignItems: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  label: { fontSize: 15, lineHeight: 20, color: 'rgba(255, 255, 255, 0.75)' },
  activeLabel: { fontWeight: '600', color: ThemeColors.white },
  mark: { position: 'absolute', bottom: 4, width: 20, height: 2, borderRadius: 1, backgroundColor: ThemeColors.white },
});
