import { ScrollView, Text } from 'react-native';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { HotTag } from '../../state/tag/tagRecords';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { getHotTagCardStyle } from '../../utils/hotTags';
import { DimmingPressable } from '../Pressable/PressableOpacity';

interface CardProps {
  topic: HotTag;
  follow: boolean;
  language: Language;
  onPress: () => void;
}

/** A topic among others to choose from. */
function SelectHotTagCard({ topic, follow, language, onPress }: CardProps) {
  const { btnContainStyle, fontStyle } = getHotTagCardStyle({ ...chipStyles, follow });
  return (
    <DimmingPressable
      role="checkbox"
      aria-checked={follow}
      style={[btnContainStyle, language === 'zh' && chipStyles.third]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={fontStyle}>
        {inEitherLanguage(topic.TagName, language)}
      </Text>
    </DimmingPressable>
  );
}

interface Props {
  topics: readonly HotTag[];
  /** The ids of the chosen ones. */
  chosen: ReadonlySet<string>;
  language: Language;
  onToggle: (id: string) => void;
}

/** Topics to choose from. Chinese ones, which are short, stand three in a row. */
export function SelectHotPicsScrollView({ topics, chosen, language, onToggle }: Props) {
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.topics}>
      {topics.map((topic) => (
        <SelectHotTagCard
          key={topic.TagId}
          topic={topic}
          follow={chosen.has(topic.TagId)}
          language={language}
          onPress={() => onToggle(topic.TagId)}
        />
      ))}
    </ScrollView>
  );
}

const styles = createStyles({
  list: { flexGrow: 0, flexShrink: 1, minHeight: 80, maxHeight: 300 },
  topics: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});

const chipStyles = createStyles({
  containerStyle: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: '$btnTheme',
  },
  unFollowContainerStyle: { backgroundColor: '$disabledAppliedButton' },
  third: { width: '31%', paddingHorizontal: 4 },
  textStyle: { fontSize: 14, textAlign: 'center', color: ThemeColors.white },
  unFollowTextStyle: { color: '$fontColor2' },
});
