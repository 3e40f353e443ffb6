import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { BaseMessageAvatar } from '../Chat/BaseMessageAvatar';
import { menuOpener } from '../Chat/messageMenu';
import { ReSend } from '../Chat/ReSend';
import type { CardProps } from '../Chat/rowProps';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props extends CardProps {
  children: ReactNode;
  onPress?: () => void;
  /** Lets the doctor take the message back. */
  canHold?: boolean;
  /** What stands over and under the card, and belongs to it. */
  above?: ReactNode;
  below?: ReactNode;
  cardStyle?: StyleProp<ViewStyle>;
}

/** What doctor and patient send each other beside texts: a card in the frame of every message. */
export function CareCard({ children, onPress, canHold = true, above, below, cardStyle, ...row }: Props) {
  useTheme();
  const style = [cardLook.box, styles.card, cardStyle];
  // A card that is still being sent has no page yet.
  const open = row.currentMessage.preView ? undefined : onPress;
  const menu = canHold ? menuOpener(row, !open) : undefined;
  return (
    <BaseMessageAvatar {...row}>
      {above}
      <View>
        {open || menu ? (
          <PressableOpacity
            accessibilityRole={open ? 'button' : 'none'}
            opacity={open ? 0.8 : 1}
            style={style}
            onPress={open}
            {...menu}
          >
            {children}
          </PressableOpacity>
        ) : (
          <View style={style}>{children}</View>
        )}
        <ReSend {...row} />
      </View>
      {below}
    </BaseMessageAvatar>
  );
}

interface GroundProps {
  /** From left to right. In the dark there is one colour only. */
  colors: readonly [string, string];
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const START = { x: 0, y: 0 };
const END = { x: 1, y: 0 };
const DARK = [ThemeColors.darkThird, ThemeColors.darkThird] as const;

/** The coloured part of a card. */
export const CardGround = ({ colors, children, style }: GroundProps) => {
  const isDark = checkIsDark(useTheme());
  return (
    <View style={style}>
      <LinearGradient colors={isDark ? DARK : colors} start={START} end={END} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
};

/** How cards and notices of a chat stand out from its ground. */
export const cardLook = createStyles({
  box: {
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundFifthColor',
    shadowColor: '$shadowColorDDD',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 6,
  },
});

const styles = createStyles({ card: { width: 250, overflow: 'hidden' } });
