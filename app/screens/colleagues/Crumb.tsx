/*
 * Lays out a path of levels as one horizontal strip, with a '>' between neighbouring crumbs. The
 * last crumb is disabled and takes the theme colour, so its onPress is not needed. The strip
 * starts out unscrollable and becomes scrollable once the measured row turns out wider than the
 * window.
 */
import { useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';

export interface CrumbEntry {
  id: string;
  title: string;
  onPress?: () => void;
}

/** The way to the present level; all but the last lead back. */
export function Crumb({ data }: { data: CrumbEntry[] }) {
  useTheme();
  const { width } = useWindowDimensions();
  // Goes to true and is not set back: a row of 420 in a window of 390 switches scrolling on, and a
  // later, shorter path leaves it on.
  const [isWide, setWide] = useState(false);
  // Is -1 for an empty path, which draws no crumbs.
  const last = data.length - 1;
  return (
    <ScrollView
      horizontal
      scrollEnabled={isWide}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={styles.strip}
    >
      <View
        style={styles.row}
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.width > width) setWide(true);
        }}
      >
        {data.map(({ id, title, onPress }, index) => (
          <View key={`${id}-${index}`} style={styles.row}>
            <PressableOpacity disabled={index === last} style={styles.crumb} onPress={onPress}>
              <Text style={[styles.text, index === last && styles.present]}>{title}</Text>
            </PressableOpacity>
            {index < last && <Text style={styles.separator}>{'>'}</Text>}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = createStyles({
  strip: { flexGrow: 0, height: 50, paddingHorizontal: 12, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', height: 50 },
  crumb: { height: 44, justifyContent: 'center', paddingHorizontal: 8 },
  text: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  present: { color: '$themeColor' },
  separator: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
