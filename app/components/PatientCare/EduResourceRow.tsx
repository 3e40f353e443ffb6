import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { holdsControls } from '../Pressable/holdsControls';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  id: string;
  title: string | undefined;
  /** The cover. */
  children: ReactNode;
  isFirst?: boolean;
  onPress: () => void;
  onSend: () => void;
}

/** An article or video for patients: it can be opened, and sent at once. */
export function EduResourceRow({ id, title, children, isFirst, onPress, onSend }: Props) {
  useTheme();
  return (
    <PressableOpacity
      {...holdsControls}
      testID={`edu_${id}`}
      opacity={0.7}
      style={[styles.row, isFirst && styles.firstRow]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <PressableOpacity testID={`edu_send_${id}`} style={styles.send} onPress={onSend}>
          <Text style={styles.sendText}>{strings('patient.send')}</Text>
        </PressableOpacity>
      </View>
      {children}
    </PressableOpacity>
  );
}

/** The line between two of them. */
export function EduSeparator() {
  useTheme();
  return <View style={styles.line} />;
}

const styles = createStyles({
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: 16, backgroundColor: '$borderColor2' },
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 14,
  },
  firstRow: { paddingTop: 18 },
  texts: { flex: 1, justifyContent: 'space-between', marginRight: 12 },
  title: { fontSize: 15, lineHeight: 21, color: '$fontColor' },
  // The touch area is taller than its text.
  send: { alignSelf: 'flex-start', justifyContent: 'center', height: 36, marginBottom: -10, paddingRight: 16 },
  sendText: { fontSize: 13, lineHeight: 18, color: '$themeColor' },
});
