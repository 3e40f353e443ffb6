/*
 * Shows clinical dialogues as a row of video cards that scrolls sideways, below a header that can
 * lead to the full list. With no data the whole section is absent. While data that is already
 * there is loaded again, the header stays and placeholder cards take the place of the row.
 */
import { Platform, ScrollView, useWindowDimensions, View } from 'react-native';
import { VideoCard } from '../../../components/Academy/VideoCard';
import { Placeholder, PlaceholderBlock, PlaceholderLine } from '../../../components/CustomPlaceholder/Placeholder';
import { openScene } from '../../../navigations/navigation';
import { openSpot } from '../../../navigations/openSpot';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { CourseSummary } from '../../../state/academy/courseSummary';
import { commonStyles } from '../../../theme/commonStyles';
import { createStyles } from '../../../theme/styleSheet';
import { ContentHeader } from './ContentHeader';

/**
 * From this many dialogues on, the header offers the way to the full list.
 */
const MANY = 10;

/** Stands for dialogues that are read anew. */
export function ClinicalDialoguePlaceholder({ itemCount = 3 }: { itemCount?: number }) {
  // A window 390 wide gives cards of 240, and the picture below then gets a height of 120 * 240 /
  // 225 = 128.
  const width = useWindowDimensions().width - 150;
  // The index will do as a key, since these shapes are never reordered. The first line is capped
  // at the card's width for narrow windows.
  const card = (_: unknown, index: number) => (
    <View key={index} style={{ width }}>
      <PlaceholderBlock height={(120 * width) / 225} style={styles.picture} />
      <PlaceholderLine width={Math.min(200, width)} />
      <PlaceholderLine width={120} />
      <PlaceholderLine width={72} />
    </View>
  );
  const shapes = <View style={styles.row}>{Array.from({ length: itemCount }, card)}</View>;
  return <Placeholder animate="fade" shapes={shapes} style={styles.shapes} />;
}

/** Editors can link a dialogue to another page than its course. */
type Dialogue = CourseSummary & { RouteType?: string; RouteData?: Record<string, unknown> };

interface Props {
  loading: boolean;
  data: readonly Dialogue[];
  /** The tag of these courses. */
  tId: string;
  language: Language;
  isDark: boolean;
}

/** Films of what is said at the bedside. */
export function ClinicalDialogue({ loading, data, tId, language, isDark }: Props) {
  // Rounded down to whole points: a window 390 wide gives cards of 234 and covers of 132.
  const width = Math.floor(0.6 * useWindowDimensions().width);
  // Comes before the check for loading, so a first load with no data yet shows neither header nor
  // placeholder.
  if (!data.length) return null;
  // Sets a card off from a light ground: a thin border on Android, a shadow on iOS. The dark theme
  // leaves it out.
  const edge = Platform.select({
    android: styles.thinBorder,
    ios: commonStyles.painAcademyCardShadow,
    default: undefined,
  });
  const card = (item: Dialogue, index: number) => {
    const title = inEitherLanguage(item.Title, language);
    // The whole item is handed over, so that a route set by the editors goes along with the
    // course.
    const follow = () => {
      openSpot(item, language);
      analytics.onWrapperAttrEvent('tap_clinical_dialogue', title);
    };
    return (
      <VideoCard
        key={item.kqvId}
        item={item}
        language={language}
        label="english_lectures"
        index={index}
        containerStyle={[{ width }, !isDark && edge]}
        coverBgStyle={{ width, height: Math.floor((127 * width) / 225) }}
        onPress={follow}
      />
    );
  };
  return (
    <>
      <ContentHeader
        testID="clinical_dialogues_more"
        language={language}
        title={strings('academy.clinical_dialogue')}
        onPressMore={data.length >= MANY ? () => openScene('courseListWithTag', { TagId: tId }) : undefined}
      />
      {loading ? (
        <ClinicalDialoguePlaceholder />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {data.map(card)}
        </ScrollView>
      )}
    </>
  );
}

/**
 * The placeholder and the real row share one style, so gaps and side padding stay the same when
 * the cards arrive. Three placeholder cards are wider than a phone, and the hidden overflow cuts
 * off the rest.
 */
const styles = createStyles({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  shapes: { overflow: 'hidden' },
  picture: { marginBottom: 12 },
  thinBorder: { borderWidth: 0.5, borderColor: '$borderColor2' },
});
