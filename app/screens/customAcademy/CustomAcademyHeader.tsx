/*
 * Draws the name of an academy above a row with its description, in white for use on a picture.
 * The description turns into a link that opens the web view when there is a url. What the caller
 * passes as children, such as the subscribe button, ends that row.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  name?: NameByLanguage;
  description?: NameByLanguage;
  /** A page that tells more. */
  url?: string;
  language: Language;
  /** Stands at the right of the description. */
  children?: ReactNode;
}

/** The name of an academy and what it is, on its picture. */
export function CustomAcademyHeader({ name, description, url, language, children }: Props) {
  // Made ahead of the two branches below, so that the description looks the same with and without
  // a link.
  const text = (
    <Text numberOfLines={2} style={styles.description}>
      {inEitherLanguage(description, language)}
    </Text>
  );
  // An undefined or empty url gives a plain View, so there is nothing to press and no link role
  // for screen readers.
  return (
    <View>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
        {inEitherLanguage(name, language)}
      </Text>
      <View style={styles.row}>
        {url ? (
          <PressableOpacity
            testID="academy_description"
            accessibilityRole="link"
            style={styles.link}
            onPress={() => openScene('navbarWebView', { url })}
          >
            {text}
          </PressableOpacity>
        ) : (
          <View style={styles.link}>{text}</View>
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * link takes the width that the children leave, in both branches. This keeps the children at the
 * right edge even beside a short description.
 */
const styles = createStyles({
  name: { fontSize: 24, lineHeight: 31, fontWeight: '600', color: ThemeColors.white },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  link: { flex: 1, marginRight: 12 },
  description: { fontSize: 13, lineHeight: 18, color: ThemeColors.white },
});
