/*
 * Shows the split between men and women as avatars, two percentages and a two-coloured bar with a
 * marker at the border. `genderRatio` turns the raw shares into whole percents, and these give
 * both the texts and the target of one animated value. That value runs from 0 to 1 and drives the
 * width of the men's part and the place of the marker together, so the two cannot drift apart.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Picture } from '../../../components/Picture/Picture';
import { useTheme } from '../../../context/ThemeManager';
import type { PatientStats } from '../../../state/chronicPain/careReport';
import { GENDER_AVATAR_MAP, GENDER_TYPE } from '../../../state/patientCare/patientCareConstants';
import { createStyles } from '../../../theme/styleSheet';
import { genderRatio } from './shares';

/**
 * Milliseconds for the bar to grow from the middle to its real split.
 */
const GROW_TIME = 2000;
const MARKER_WIDTH = 7;
/**
 * The men's gradient ends in its second colour at the border, which is why the upper half of the
 * marker uses `MALE[1]`.
 */
const MALE = ['#1C9EFD', '#39CAFF'] as const;
const FEMALE = ['#FF9090', '#FF4A4A'] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

/**
 * The default applies when `value` is undefined, so an unknown ratio reads "--%" while a real 0
 * still reads "0%".
 */
const Percent = ({ value = '--' }: { value?: number | string }) => (
  <Text style={styles.percent}>
    {value}
    <Text style={styles.sign}>%</Text>
  </Text>
);

/** How many of the patients are men and women, as two parts of a bar that grow into their places. */
export function GenderRatio({ ratio }: { ratio: PatientStats['GenderRatio'] }) {
  useTheme();
  const known = genderRatio(ratio);
  // With no known ratio the bar is drawn in two halves, while the texts below read `known` itself
  // and show dashes.
  const { male, female } = known ?? { male: 50, female: 50 };
  // Divided by the sum and not by 100, because the two percents need not add up to 100: 30 and 30
  // give 0.5, and 87 and 13 give 0.87.
  const middle = male / (male + female);
  // The bar's width in the page: 32 for the page margins and 32 for the padding of the card around
  // it. A window 375 wide leaves 311.
  const width = useWindowDimensions().width - 64;
  // Starts in the middle, so an even or unknown split does not move at all.
  const [place] = useState(() => new Animated.Value(0.5));
  useEffect(() => {
    const growth = Animated.timing(place, { toValue: middle, duration: GROW_TIME, useNativeDriver: false });
    growth.start();
    // Stops the growth on unmount or when the split changes; the next one goes on from the place
    // reached.
    return () => growth.stop();
  }, [place, middle]);

  // With one gender alone there is no border to show. The gradient at the back then fills the
  // whole bar, in the men's colours if `female` is 0.
  const isMixed = male > 0 && female > 0;
  // Turns the fraction into a distance along the bar: 0.87 of 311 is about 270.6. A new window
  // width changes this mapping without starting another animation.
  const end = place.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.side}>
          <Picture source={GENDER_AVATAR_MAP.Male} style={[styles.avatar, styles.man]} />
          <Text style={styles.gender}>{GENDER_TYPE.Male}</Text>
        </View>
        <View style={styles.side}>
          <Text style={styles.gender}>{GENDER_TYPE.Female}</Text>
          <Picture source={GENDER_AVATAR_MAP.Female} style={[styles.avatar, styles.woman]} />
        </View>
      </View>
      <View style={styles.row}>
        <Percent value={known?.male} />
        <Percent value={known?.female} />
      </View>
      <View style={styles.bar}>
        <LinearGradient colors={female ? FEMALE : MALE} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
        {isMixed && (
          <Animated.View style={[styles.men, { width: end }]}>
            <LinearGradient colors={MALE} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
          </Animated.View>
        )}
      </View>
      {isMixed && (
        <Animated.View style={[styles.marker, { left: end }]}>
          <Svg width={MARKER_WIDTH} height={20}>
            <Path d="M0 0H7L3.5 10Z" fill={MALE[1]} />
            <Path d="M0 20H7L3.5 10Z" fill={FEMALE[0]} />
          </Svg>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The marker is 20 high, as much as the bar with its margins (4 + 12 + 4), so `bottom: 0` lays it
 * exactly over them. Its negative margin of half its width puts the tips on the border and not
 * beside it.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  side: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 36, height: 36, borderRadius: 18, borderWidth: 1.5 },
  man: { borderColor: '#26AEFD' },
  woman: { borderColor: '#FF7575' },
  gender: { marginHorizontal: 8, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  percent: { marginTop: 8, fontSize: 22, lineHeight: 30, fontWeight: '600', color: '$fontColor' },
  sign: { fontSize: 12, fontWeight: '400', color: '$grayDarkFont3' },
  bar: { height: 12, marginVertical: 4, borderRadius: 6, overflow: 'hidden' },
  men: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden' },
  marker: { position: 'absolute', bottom: 0, marginLeft: -MARKER_WIDTH / 2 },
});
