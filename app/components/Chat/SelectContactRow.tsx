/*
 * Draws one friend as a row that can be ticked. The outer pressable takes the tap and carries the
 * checkbox role, label and state, while the checkbox and the card inside it are for show only. The
 * row holds no selection of its own: it shows `data.isChecked` and hands `data` to `onCardPress`,
 * so the tick moves only when the parent passes a changed record. That record has to be a new
 * object, since `memo` compares props by identity.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { CheckBoxWrapper } from '../button/CheckBoxWrapper';
import { InfoCard } from '../Connection/InfoCard';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import type { SelectableFriend } from './ContactRow';

interface Props {
  data: SelectableFriend;
  language: Language;
  onCardPress: (friend: SelectableFriend) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A friend whom something can be sent to. */
export const SelectContactRow = memo(function SelectContactRow({ data, language, onCardPress, containerStyle }: Props) {
  useTheme();
  // A record without `isChecked` counts as unticked, so the row states false instead of leaving
  // the state out.
  const isChecked = Boolean(data.isChecked);
  return (
    <DimmingPressable
      testID={`select_friend_${data.Id}`}
      accessibilityRole="checkbox"
      accessibilityLabel={inEitherLanguage(data.DisplayName, language)}
      aria-checked={isChecked}
      disabled={data.disabled}
      opacity={1}
      style={[styles.row, data.disabled && styles.fixed, containerStyle]}
      onPress={() => onCardPress(data)}
    >
      {/* The whole row takes the tap. */}
      <View aria-hidden style={styles.content}>
        <CheckBoxWrapper disabled isChecked={isChecked} />
        <InfoCard data={data} language={language} pressDisabled touchContainerStyle={styles.card} />
      </View>
    </DimmingPressable>
  );
});

const styles = createStyles({
  row: { paddingLeft: 15, backgroundColor: '$backgroundThirdColor' },
  fixed: { opacity: 0.5 },
  content: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  card: { flex: 1, marginLeft: 15, paddingTop: 12 },
});
