import { Text, useWindowDimensions, View } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { GuideSummary } from '../../../state/academy/guideSummary';
import { createStyles } from '../../../theme/styleSheet';
import { formatTime } from '../../../utils/datePatterns';
import { type CardProps, cardStyles, countTap } from './cardProps';

export function GuidelineCard(props: CardProps<GuideSummary>) {
  useTheme();
  const width = Math.floor((256 / 375) * useWindowDimensions().width);
  const { item, index, language, testID } = props;
  const title = inEitherLanguage(item.Title, language);
  const open = () => {
    countTap(props, title);
    openScene('guideDetail', { GuideId: item.kqvId });
  };
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      style={[cardStyles.card, cardStyles.inStrip, styles.card, { width }]}
      onPress={open}
    >
      {!props.isShowNew && <View style={styles.marker} />}
      <Text numberOfLines={2} style={cardStyles.title}>
        {title}
      </Text>
      <Text numberOfLines={1} style={[cardStyles.text, styles.setter]}>
        {inEitherLanguage(item.Setter, language)}
      </Text>
      <Text style={cardStyles.quiet}>{formatTime(item.PublishDate, 'yyyy-MM-dd')}</Text>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { height: 128, paddingHorizontal: 16, paddingVertical: 16 },
  marker: { position: 'absolute', top: 20, left: 0, width: 4, height: 15, backgroundColor: '$themeColor' },
  setter: { flex: 1, marginTop: 6 },
});
