import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { popScene } from '../../navigations/navigation';
import type { EmptyType } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { CommonButton } from '../button/CommonButton';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { emptyContent } from './emptyContent';
import { EmptyTexts } from './EmptyTexts';

interface Props {
  type?: EmptyType;
  /** `title`, `desc` and `button` win over what the kind says by itself. */
  title?: string;
  desc?: string;
  button?: string;
  /** Without it there is no button. */
  onPress?: () => void;
  /** Laid over the button's size. */
  containerStyles?: StyleProp<ViewStyle>;
}

/** What a page shows when it has nothing else to show: what is missing, what can be done about it, and the way back. */
export function Empty({ type, title, desc, button, onPress, containerStyles }: Props) {
  useTheme();
  useLanguage();
  const content = emptyContent(type);
  return (
    <View style={styles.container}>
      <EmptyTexts title={title || content.title} desc={desc || content.desc} />
      {onPress && (
        <View style={[styles.button, containerStyles]}>
          <CommonButton containerStyle={styles.pill} buttonTextStyle={styles.label} onPress={onPress}>
            {button || content.button}
          </CommonButton>
        </View>
      )}
      <PressableOpacity style={styles.back} onPress={popScene}>
        <Text style={styles.backText}>{strings('common.back')}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = createStyles({
  container: { flex: 1, paddingHorizontal: 30, paddingTop: 55, backgroundColor: '$backgroundThirdColor' },
  button: { alignSelf: 'center', width: 140, height: 44, marginTop: 40 },
  pill: { borderRadius: 22 },
  label: { ...FontStyles.style.bold, fontSize: 14 },
  back: { alignSelf: 'center', justifyContent: 'center', minWidth: 88, height: 44, marginTop: 38 },
  backText: { fontSize: 16, textAlign: 'center', color: '$commonDarkFont' },
});
