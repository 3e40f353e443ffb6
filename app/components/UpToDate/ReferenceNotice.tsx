import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  text: string;
  onRefresh: () => void;
}

/** Stands in place of an outside service's page that cannot be shown. */
export function ReferenceNotice({ text, onRefresh }: Props) {
  useTheme();
  useLanguage();
  return (
    <View style={styles.page}>
      <Text style={styles.text}>{text}</Text>
      <PressableOpacity testID="reference_refresh" style={styles.button} onPress={onRefresh}>
        <Text style={styles.label}>{strings('common.refresh')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: '$backgroundThirdColor',
  },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: '$fontColor2' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 120,
    height: 44,
    marginTop: 24,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: '$themeColor',
  },
  label: { fontSize: 16, color: '$themeColor' },
});
