/*
 * Draws bars that grow from nothing to the share of their group. One animated value runs from 0 to
 * 1 and drives all rows together, and each row turns it into its own length. It runs once after
 * mounting, so data that come later are drawn at the stage reached by then.
 */
import { useEffect, useState } from 'react';
import { Animated, Text, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { PatientStats } from '../../../state/chronicPain/careReport';
import { createStyles } from '../../../theme/styleSheet';
import { percentOf } from './shares';

const GROW_TIME = 1500;

/** A row for each disease group, as long as its share. */
export function DiseaseRatio({ data }: { data: PatientStats['DiseaseBuckets'] }) {
  useTheme();
  // Of the 185 points, 72 go to the label and 41 to the percentage; the rest is space. A window of
  // 375 leaves a track of 190.
  const width = useWindowDimensions().width - 185;
  // The initializer makes the value once. A new one at each render would set the bars back to 0.
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The native driver cannot animate `width`, so it must stay off.
    const grow = Animated.timing(growth, { toValue: 1, duration: GROW_TIME, useNativeDriver: false });
    grow.start();
    return () => grow.stop();
  }, [growth]);

  const groups = (data ?? []).filter(Boolean);
  if (!groups.length) return <Text style={styles.none}>{strings('patient.no_content')}</Text>;
  return groups.map(({ Label, DiseasePercentage }, index) => {
    const percent = percentOf(DiseasePercentage);
    // On a track of 190, a share of 40 ends at 76 and stands at 38 when `growth` is 0.5.
    const length = growth.interpolate({ inputRange: [0, 1], outputRange: [0, (width * percent) / 100] });
    // The index keeps groups with the same label apart.
    return (
      <View key={`${Label}${index}`} style={styles.row}>
        <Text numberOfLines={1} style={styles.label}>
          {Label === 'Unknown' ? '未分组' : Label}
        </Text>
        <View style={[styles.track, { width }]}>
          <Animated.View style={[styles.bar, { width: length }]} />
        </View>
        <Text style={styles.percent}>
          {percent}
          <Text style={styles.sign}>%</Text>
        </Text>
      </View>
    );
  });
}

const styles = createStyles({
  none: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  label: { width: 72, fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  track: { height: 12, borderRadius: 6, backgroundColor: '$f4BackgroundColor', overflow: 'hidden' },
  bar: { height: '100%', borderRadius: 6, backgroundColor: '#47C690' },
  percent: { width: 41, fontSize: 15, lineHeight: 20, fontWeight: '500', textAlign: 'right', color: '$fontColor' },
  sign: { fontSize: 11, fontWeight: '400', color: '$grayDarkFont3' },
});
