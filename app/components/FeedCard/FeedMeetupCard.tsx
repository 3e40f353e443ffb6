import { memo } from 'react';
import { Pressable, type StyleProp, Text, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { FeedItem } from '../../state/feeds/feedItem';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { getDateTime } from '../../utils/dates';
import { getAddress } from '../Address';
import { HeightLightWords } from '../HeightLightWords';
import { Picture } from '../Picture/Picture';

interface Props {
  data: Partial<FeedItem>;
  language: Language;
  style?: StyleProp<ViewStyle>;
  /** Marked in the title. */
  searchValue?: string;
  numberOfLines?: number;
}

/** A meetup: what, when and where. */
export const FeedMeetupCard = memo(function FeedMeetupCard(props: Props) {
  const { data, language, style, searchValue, numberOfLines = 2 } = props;
  useTheme();
  const open = useGuardedPress(() => openScene('conferenceDetail', { kqvId: data.EntityId }));
  const { StartDate, EndDate, HourMinuteSelected } = data;
  return (
    <Pressable testID="feed_meetup" accessibilityRole="button" style={[styles.card, style]} onPress={() => open()}>
      {data.IsMainTagMeetup && (
        <Picture
          source={Images.meetup.featured_recap_feed[language]}
          style={[styles.label, language === Language.EN && styles.labelEn]}
        />
      )}
      <HeightLightWords
        searchWords={searchValue ? [searchValue] : undefined}
        textToHighlight={inEitherLanguage(data.SyncTitle, language)}
        numberOfLines={numberOfLines}
        style={styles.title}
      />
      <Text numberOfLines={1} style={styles.line}>
        {StartDate ? getDateTime(StartDate, EndDate, HourMinuteSelected) : ''}
      </Text>
      <Text numberOfLines={1} style={styles.line}>
        {getAddress({ data, language })}
      </Text>
    </Pressable>
  );
});

const styles = createStyles({
  card: { marginBottom: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  label: { width: 50, height: 18, marginBottom: 8 },
  labelEn: { width: 84 },
  title: { marginBottom: 2, fontSize: 18, lineHeight: 25, fontWeight: '500', color: '$fontColor2' },
  line: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
