import { StyleSheet, Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

/** Stands in place of an item that is gone. */
export function RemovedPage({ language }: { language: string }) {
  const dark = checkIsDark(useTheme());
  return (
    <View style={styles.page}>
      <Picture
        source={dark ? Images.empty.background_dark : Images.empty.background}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <Text accessibilityRole="header" style={[styles.title, language === Language.EN && styles.smallTitle]}>
        {strings('feeds.no_content')}
      </Text>
      <Text style={styles.text}>{strings('feeds.deleted')}</Text>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, paddingTop: 130, paddingHorizontal: 30, backgroundColor: '$backgroundThirdColor' },
  title: { fontSize: 36, lineHeight: 50, fontWeight: '200', color: '$commonDarkFont' },
  smallTitle: { fontSize: 30, lineHeight: 42 },
  text: { marginTop: 20, fontSize: 16, lineHeight: 22, color: '$commonDarkFont2' },
});
