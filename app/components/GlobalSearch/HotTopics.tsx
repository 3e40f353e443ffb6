import { Keyboard, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openSpot } from '../../navigations/openSpot';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { useApiRequest } from '../LoadedPage/useApiRequest';
import { PressableOpacity } from '../Pressable/PressableOpacity';

const SPOT = 'HotTopics';

function open(topic: SpotEvent, language: 'en' | 'zh') {
  if (!topic.RouteType) return;
  analytics.onWrapperAttrEvent('tap_search_hot_topic', topic.Title?.zh);
  api.clickHotTopic({ OpEventId: topic.kqvId }).catch(() => undefined);
  Keyboard.dismiss();
  openSpot(topic, language);
}

/** What editors recommend to those who are about to search. */
export function HotTopics({ language }: { language: 'en' | 'zh' }) {
  useTheme();
  const { data: topics } = useApiRequest(() => api.getEventsBySpotCode({ code: SPOT }));

  if (!topics?.length) return null;
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings('feeds.hot')}
      </Text>
      <View style={styles.chips}>
        {topics.map((topic, index) => (
          <PressableOpacity
            key={topic.kqvId}
            testID={`hot_search_item_${index}`}
            hitSlop={6}
            style={styles.chip}
            onPress={() => open(topic, language)}
          >
            <Text numberOfLines={1} style={styles.chipText}>
              {inEitherLanguage(topic.Title, language)}
            </Text>
          </PressableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = createStyles({
  card: { marginBottom: '$grid', padding: 16, paddingBottom: 4, backgroundColor: '$backgroundThirdColor' },
  title: { ...FontStyles.style.bold, marginBottom: 12, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    height: 32,
    marginRight: 12,
    marginBottom: 12,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: '$backgroundSecondColor',
  },
  chipText: { fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
});
