/*
 * Draws a plan as a timeline: each day gets a dot and a heading, with its entries as cards beside
 * them. The table of kinds turns an entry's type into a card and, where there is a page for it, a
 * way to open it. An entry whose type isn't in the table is left out, so a new kind has to be
 * added there before it shows up.
 */
import type { ComponentType } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { getSafeAreaInset } from '../../../platform/screen';
import type { Language } from '../../../services/constants/locale';
import { FOLLOW_UP_PLAN_ITEMS_TYPE as KIND } from '../../../state/patientCare/careEnums';
import type { FollowUpPlanDay, FollowUpPlanEntry } from '../../../state/patientCare/followUpPlan';
import { FontStyles } from '../../../theme/fonts';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { AntiFixedWidthLine } from '../../../components/Line/AntiFixedWidthLine';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { CourseCard, FeedCard, SurveyCard, TextCard } from './FollowUpPlanCardManage';

/**
 * The card's props match those of the four cards, which lets the list render any of them the same
 * way.
 */
interface Kind {
  card: ComponentType<{ data: FollowUpPlanEntry; language: Language; isDark: boolean }>;
  /** Nothing can be opened without it. */
  open?: (id: string) => void;
}
/**
 * Undefined is part of the type because entries are looked up by a type that may not be listed.
 * Each scene names its id differently, so each opener maps the one id to its own parameter.
 */
const kinds: Record<string, Kind | undefined> = {
  [KIND.Survey]: { card: SurveyCard, open: (tId) => openScene('surveyDetail', { tId, hideBottom: true }) },
  [KIND.FeedItem]: {
    card: FeedCard,
    open: (FeedItemId) => openScene('feedItemDetail', { FeedItemId, hideBottom: true }),
  },
  [KIND.Course]: { card: CourseCard, open: (cId) => openScene('courseDetail', { cId, hideBottom: true }) },
  [KIND.Text]: { card: TextCard },
};

interface Props {
  plantItemsByDays?: FollowUpPlanDay[];
  language: Language;
  isDark: boolean;
}

/**
 * A month wins over a day: Month 3 gives "第3月", while Month 0 or none falls back to the day, such
 * as "第1天".
 */
const headingOf = ({ Day, Month }: FollowUpPlanDay) => (Month ? `第${Month}月` : `第${Day}天`);
/**
 * Tests for a finite number and not for truth, so midnight counts: 0 gives "00:00" and 8 gives
 * "08:00". Without an hour there is no time line at all.
 */
const timeOf = ({ Hour }: FollowUpPlanEntry) =>
  Number.isFinite(Hour) ? `${String(Hour).padStart(2, '0')}:00` : undefined;

/** What a plan sends, day by day or month by month. */
export function FollowUpPlanInfo({ plantItemsByDays, language, isDark }: Props) {
  useTheme();
  // Only a list that is present and empty gets the empty view. A missing one falls through and
  // leaves the page blank.
  if (plantItemsByDays?.length === 0) return <EmptyWithoutButton />;
  // Drops missing days first, so that the index used for the last day below is counted among the
  // days really drawn.
  const days = (plantItemsByDays ?? []).filter(Boolean);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: 20 + getSafeAreaInset().bottom }]}
    >
      {days.map((day, index) => (
        <View key={index} style={styles.day}>
          <View style={styles.rail}>
            <View style={styles.dot} />
            {index < days.length - 1 && (
              <AntiFixedWidthLine vertical lightcolor={ThemeColors.c2Weak} isDark={isDark} style={styles.line} />
            )}
          </View>
          <View style={styles.entries}>
            <Text style={styles.heading}>{headingOf(day)}</Text>
            {(day.PlanItems ?? []).map((entry, place) => {
              // A missing entry and an unknown type both end without a kind and are skipped, so
              // the code below can rely on entry.
              const kind = kinds[entry?.EntityType ?? ''];
              if (!kind) return null;
              // Renamed with a capital because JSX takes a lowercase tag for a built-in element.
              const { card: Card, open } = kind;
              const { EntityId = '' } = entry;
              const time = timeOf(entry);
              const content = (
                <>
                  {time && <Text style={styles.time}>{time}</Text>}
                  <Card data={entry} language={language} isDark={isDark} />
                </>
              );
              // Only a kind with an opener becomes pressable; a text entry stays a plain view that
              // doesn't react to touch.
              return open ? (
                <PressableOpacity
                  key={place}
                  testID={`plan_entry_${EntityId}`}
                  opacity={0.7}
                  style={styles.entry}
                  onPress={() => open(EntityId)}
                >
                  {content}
                </PressableOpacity>
              ) : (
                <View key={place} style={styles.entry}>
                  {content}
                </View>
              );
            })}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The rail stretches to the height of the entries beside it, and the line fills what the dot
 * leaves. The space between days is therefore padding inside entries; as a margin around the day
 * it would break the line.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingTop: 16, paddingHorizontal: 16 },
  day: { flexDirection: 'row' },
  rail: { alignItems: 'center', width: 12, marginRight: 10 },
  dot: { width: 10, height: 10, marginVertical: 6, borderRadius: 5, backgroundColor: '$themeColor' },
  line: { flex: 1, width: 1 },
  entries: { flex: 1, paddingBottom: 20 },
  heading: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  entry: { marginTop: 10 },
  time: { marginBottom: 6, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
