import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { BaseMessageAvatar } from './BaseMessageAvatar';
import type { CardProps } from './rowProps';

/** Where a consultation begins or ends: a rule across the room with a text on it. */
export function TipMsg({ start, ...props }: CardProps & { start: boolean }) {
  useTheme();
  return (
    <BaseMessageAvatar {...props} showUserAvatar={false}>
      <View style={styles.tip}>
        <View style={[styles.rule, start && styles.startRule]} />
        <Text style={[styles.text, start && styles.startText]}>
          {inEitherLanguage(props.currentMessage.text, props.language)}
        </Text>
      </View>
    </BaseMessageAvatar>
  );
}

/** In place of a message that its author has taken back. */
export function RevokeMessage({ text }: { text: string }) {
  useTheme();
  return <Text style={[styles.text, styles.revoked]}>{text}</Text>;
}

const styles = createStyles({
  tip: { marginHorizontal: -16, marginTop: 16, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
  rule: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: '$summaryBorder' },
  startRule: { backgroundColor: BaseColors.theme, opacity: 0.3 },
  text: {
    paddingHorizontal: 10,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 17,
    color: '$grayDarkFont3',
    backgroundColor: '$backgroundThirdColor',
  },
  startText: { fontWeight: '500', color: BaseColors.theme },
  // The bubble before has a margin of its own.
  revoked: { marginTop: 6, marginBottom: 16 },
});
