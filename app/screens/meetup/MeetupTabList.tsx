/*
 * Shows a coloured head with the caller's content and a strip of months, and below it the meetups
 * of the chosen month. The month is the only state and lives in the outer component: a press on a
 * tab sets it, and the new value goes both to the strip and to the list. Year and departments come
 * from the caller and are passed on unchanged.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTabInSight } from '../../components/ScrollableTabView/useTabInSight';
import type { Language } from '../../services/constants/locale';
import { MEETING_MONTHS } from '../../state/meetup/meetupConstants';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { nowInChina } from '../../utils/chinaTime';
import { MeetupList } from './MeetupList';

/**
 * These colours do not depend on the theme, which is why the labels on them are fixed shades of
 * white too.
 */
const GROUND = ['#2CC7E8', '#1F8DFF'] as const;

interface MonthTabsProps {
  /** From 0 to 11. */
  month: number;
  language: Language;
  onPress: (month: number) => void;
}

function MonthTabs({ month, language, onPress }: MonthTabsProps) {
  // The hook works from measurements, so the ref, the strip's layout and the layout of each tab
  // must all stay connected.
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
        // The place in MEETING_MONTHS is the month number itself, so its order matters. The testID
        // counts from one: index 0 is meetup_change_month_1.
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

interface Props {
  language: Language;
  /**
   * A new year keeps the chosen month while the component stays mounted.
   */
  year: number;
  departmentIds: readonly string[];
  /** What stands above the months, on the same coloured ground. */
  children: ReactNode;
}

/** The months of a year, and the meetups of the one that is chosen. */
export function MeetupTabList({ language, year, departmentIds, children }: Props) {
  // The function form reads the clock once, on mounting. The month is the Chinese one: at 20:00
  // UTC on 31 May it is already June there, so the strip starts at 5.
  const [month, setMonth] = useState(() => nowInChina().month());
  return (
    <>
      <LinearGradient colors={GROUND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }}>
        {children}
        <MonthTabs month={month} language={language} onPress={setMonth} />
      </LinearGradient>
      <MeetupList year={year} month={month} departmentIds={departmentIds} topSpace={23} />
    </>
  );
}

/**
 * The mark is positioned absolutely, so it does not push the label when it appears.
 */
const styles = createStyles({
  strip: { flexGrow: 0 },
  tabs: { paddingHorizontal: 4 },
  tab: { alignItems: 'center', justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  label: { fontSize: 15, lineHeight: 20, color: 'rgba(255, 255, 255, 0.75)' },
  activeLabel: { fontWeight: '600', color: ThemeColors.white },
  mark: { position: 'absolute', bottom: 4, width: 20, height: 2, borderRadius: 1, backgroundColor: ThemeColors.white },
});
