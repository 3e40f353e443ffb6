import { Pressable, type StyleProp, Text, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { CardLabel } from './CardLabel';

interface Props {
  content: string;
  /** The line below; undefined leaves it out, an empty text keeps its place. */
  extra?: string;
  language: Language;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress: () => void;
}

/** What the editors recommend: a label, what it is, and one line more. */
export function EditorsChoiceFrame({ content, extra, language, style, testID, onPress }: Props) {
  useTheme();
  const press = useGuardedPress(onPress);
  return (
    <Pressable testID={testID} accessibilityRole="button" style={[styles.card, style]} onPress={() => press()}>
      <CardLabel style={language === Language.EN ? styles.labelEn : styles.labelZh}>
        {strings('feeds.editors_choice')}
      </CardLabel>
      <Text numberOfLines={2} style={styles.content}>
        {content}
      </Text>
      {extra !== undefined && (
        <Text numberOfLines={1} style={styles.extra}>
          {extra}
        </Text>
      )}
    </Pressable>
  );
}

const styles = createStyles({
  card: { marginBottom: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  labelEn: { width: 90 },
  labelZh: { width: 60 },
  content: { marginTop: 8, fontSize: 18, lineHeight: 25, fontWeight: '500', color: '$fontColor2' },
  extra: { marginTop: 6, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
