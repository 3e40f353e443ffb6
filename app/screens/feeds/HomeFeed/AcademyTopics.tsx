import { memo } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { openSpot } from '../../../navigations/openSpot';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { SpotEvent } from '../../../state/feeds/spotEvent';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';
import { bannerPicture } from '../../../components/Banner/bannerPicture';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { withShowCard } from './withShowCard';

const MOST_TOPICS = 4;
/** What the edges and the gap take of each half of the window. */
const SPACE = 23;

interface TopicProps {
  index: number;
  title?: string;
  description?: string;
  picture?: string;
  onPress: () => void;
}

const AcademyTopic = memo(function AcademyTopic({ index, title, description, picture, onPress }: TopicProps) {
  useTheme();
  const width = useWindowDimensions().width / 2 - SPACE;
  return (
    <PressableOpacity testID={`home_topic_${index}`} style={[styles.topic, { width }]} onPress={onPress}>
      <View style={styles.titleLine}>
        <Picture source={picture} style={styles.icon} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <Text numberOfLines={2} style={styles.description}>
        {description}
      </Text>
    </PressableOpacity>
  );
});

interface Props {
  data: readonly SpotEvent[];
  language: Language;
}

/** The topics of the academy that editors chose. */
export const AcademyTopics = withShowCard(({ data, language }: Props) => (
  <View style={styles.topics}>
    {data.slice(0, MOST_TOPICS).map((topic, index) => (
      <AcademyTopic
        key={topic.kqvId}
        index={index}
        title={inEitherLanguage(topic.Title, language)}
        description={inEitherLanguage(topic.Description, language)}
        picture={bannerPicture(topic, language)}
        onPress={() => {
          openSpot(topic, language);
          analytics.onWrapperAttrEvent('tap_home_topics', inEitherLanguage(topic.Title, language));
        }}
      />
    ))}
  </View>
));

const styles = createStyles({
  topics: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, paddingHorizontal: 16 },
  topic: { height: 92, padding: 12, borderRadius: 6, backgroundColor: '$f7AndFifthColor' },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 6 },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 15, lineHeight: 20, color: '$fontColor' },
  description: { marginTop: 8, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
});
