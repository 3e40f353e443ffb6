/*
 * Fills an empty standings list with a picture for the current theme and a line of explanation.
 * The text is the one the list for today also shows at its end, so a change of that translation
 * shows in both places.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

/** Nobody has a place yet: it says who gets one. */
export function TodayStandingEmpty() {
  const isDark = checkIsDark(useTheme());
  const { standing_empty, standing_empty_dark } = Images.learn;
  return (
    <View style={styles.page}>
      <Picture source={isDark ? standing_empty_dark : standing_empty} style={styles.picture} />
      <Text style={styles.text}>{strings('study.standing_desc')}</Text>
    </View>
  );
}

/**
 * The picture has a fixed height, so the text below stays in place whatever the image's own size.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  picture: { width: '100%', height: 310 },
  text: { marginHorizontal: 32, fontSize: 14, lineHeight: 22, textAlign: 'center', color: '$grayDarkFont2' },
});
