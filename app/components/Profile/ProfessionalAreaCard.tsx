import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  data?: NameByLanguage | null;
  language: Language;
  onPress: () => void;
  testID?: string;
}

/** The text of an expertise or a research area, which leads on to the whole of it. */
export function ProfessionalAreaCard({ data, language, onPress, testID }: Props) {
  useTheme();
  return (
    <PressableOpacity testID={testID} style={styles.row} onPress={onPress}>
      <Text numberOfLines={3} style={styles.text}>
        {data?.[language]}
      </Text>
      <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 12, paddingHorizontal: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  arrow: { width: 16, height: 16, marginLeft: 8 },
});
