/*
 * Draws a message of the system as a box with an icon, a title, an optional link and an optional
 * body. It holds no state: the caller decides through `link` and `onPressLink` which of three
 * forms the link takes. Other messages of the care chat build on it and pass their row props
 * along.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { BaseMessageAvatar } from '../Chat/BaseMessageAvatar';
import type { CardProps } from '../Chat/rowProps';
import { Picture, type PictureSource } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { cardLook } from './CareCard';

/**
 * `link` and `onPressLink` work together. Without `link` nothing is drawn, even if a handler is
 * given; with `link` alone the text is grey and cannot be pressed; with both it is an active link.
 */
interface Props extends CardProps {
  icon: PictureSource;
  title: string;
  /** What the doctor can do about the notice. */
  link?: string;
  /**
   * Applied last, so it overrides the normal and the grey look of the link.
   */
  linkStyle?: StyleProp<TextStyle>;
  /** Without this handler, `link` says what has been done. */
  onPressLink?: () => void;
  /**
   * Without children the body is left out as a whole, together with its padding and the line above
   * it.
   */
  children?: ReactNode;
}

/** What the system tells the doctor in a chat, across the whole room. */
export function Notice({ icon, title, link, linkStyle, onPressLink, children, ...row }: Props) {
  useTheme();
  // `Boolean(link)` keeps an empty string from being rendered directly inside a `View`, which
  // React Native does not allow. `hitSlop` widens the touch area of the small link by 12 on each
  // side.
  return (
    <BaseMessageAvatar {...row} showUserAvatar={false}>
      <View style={[cardLook.box, styles.notice]}>
        <View style={styles.header}>
          <Picture source={icon} style={styles.icon} />
          <Text style={styles.title}>{title}</Text>
          {Boolean(link) && (
            <PressableOpacity
              testID="notice_link"
              disabled={!onPressLink}
              hitSlop={12}
              style={styles.link}
              onPress={onPressLink}
            >
              <Text style={[styles.linkText, !onPressLink && styles.linkOff, linkStyle]}>{link}</Text>
            </PressableOpacity>
          )}
        </View>
        {children ? <View style={styles.body}>{children}</View> : null}
      </View>
    </BaseMessageAvatar>
  );
}

const styles = createStyles({
  notice: { paddingHorizontal: 12 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 8 },
  icon: { width: 16, height: 16, marginRight: 8 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  link: { marginLeft: 12 },
  linkText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
  linkOff: { color: '$grayDarkFont3' },
  body: { paddingVertical: 10, borderTopWidth: 0.5, borderColor: '$borderColor2' },
});
