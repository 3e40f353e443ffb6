import { Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { createStyles } from '../../../theme/styleSheet';
import { OriginalLabel } from '../../../components/FeedCard/OriginalLabel';

interface Props {
  title?: string;
  /** The article was written for this place. */
  isOriginal?: boolean;
}

/** The title of an article. The mark of an original one stands in its first line like a word. */
export function OriginalArea({ title = '', isOriginal = false }: Props) {
  useTheme();
  return (
    <Text accessibilityRole="header" style={styles.title}>
      {isOriginal && Boolean(title) && (
        <View style={styles.label}>
          <OriginalLabel />
        </View>
      )}
      <Text>{title}</Text>
    </Text>
  );
}

const styles = createStyles({
  title: {
    marginTop: 16,
    marginHorizontal: 16,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '500',
    color: '$fontColor',
  },
  label: { paddingRight: 8 },
});
