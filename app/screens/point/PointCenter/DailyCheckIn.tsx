/*
 * Draws the check-in cycle as a row of day tiles and lets the member press the day that is due.
 * `dayState` turns the count of days and the pending flag into one state per tile, and that state
 * picks the picture, the colours and whether the tile can be pressed. The component holds no
 * progress itself: a press only calls `onPressCheckIn`, and the tiles change once new props
 * arrive.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { CHECKINDATA } from '../../../state/point/checkInDays';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  language: Language;
  /** Days checked in within the cycle. */
  cycleDay: number;
  /**
   * True while today's check-in has yet to be made; without it no tile is open.
   */
  checkInPending: boolean;
  onPressCheckIn: () => void;
}

type DayState = 'done' | 'open' | 'toCome';

/**
 * With 3 days done and a check-in pending, today is 4: days 1 to 3 are done, 4 is open and the
 * rest are to come. Once it is no longer pending, `cycleDay` itself is the last day done and
 * nothing is open. The cap covers a full count that is still pending: 7 + 1 is held at 7, so the
 * last day is open rather than none.
 */
function dayState(index: number, cycleDay: number, checkInPending: boolean): DayState {
  const today = checkInPending ? Math.min(cycleDay + 1, CHECKINDATA.length) : cycleDay;
  if (index === today && checkInPending) return 'open';
  return index <= today ? 'done' : 'toCome';
}

const { point } = Images;
/**
 * Keyed by state and then by the points of the day. Only 1, 2 and 5 have pictures, and the `as 1`
 * cast at the lookup hides a missing key from the type check, so a new amount in `CHECKINDATA`
 * needs an entry in both groups. Done days share one picture and have no group.
 */
const pictures = {
  open: { 1: point.point_icon_coin_shadow, 2: point.point_icon_coins, 5: point.point_icon_coin_bonus_shadow },
  toCome: {
    1: point.point_icon_coin_shadow_opacity,
    2: point.point_icon_coins_opacity,
    5: point.point_icon_coin_bonus,
  },
};

/** The seven days of a check-in cycle. */
export function DailyCheckIn({ language, cycleDay, checkInPending, onPressCheckIn }: Props) {
  const isDark = checkIsDark(useTheme());
  const { width } = useWindowDimensions();
  // Scaled from a layout 375 wide: there a tile is 42 by 64, at 750 it is 84 by 128. Rounding down
  // keeps the row from outgrowing its space.
  const size = { width: Math.floor((width * 42) / 375), height: Math.floor((width * 64) / 375) };
  return (
    <View style={styles.panel}>
      <CustomModuleHeader title={strings('point.dailyCheckIn')} />
      <View style={styles.days}>
        <View style={styles.line} />
        {CHECKINDATA.map(({ index, Point, label }) => {
          const state = dayState(index, cycleDay, checkInPending);
          // Only the open tile is enabled, so `onPressCheckIn` needs no day number. The dark style
          // comes last to override the pale background of a done day.
          return (
            <PressableOpacity
              key={index}
              testID={`check_in_day_${index}`}
              accessibilityLabel={`${index}: +${Point}`}
              aria-selected={state === 'done'}
              disabled={state !== 'open'}
              style={[styles.day, size, dayStyles[state], state === 'done' && isDark && styles.doneInDark]}
              onPress={onPressCheckIn}
            >
              <Text style={[styles.points, pointStyles[state]]}>{`+${Point}`}</Text>
              <Picture
                source={state === 'done' ? point.point_icon_check_in : pictures[state][Point as 1]}
                style={styles.coin}
              />
              {label && (
                <Text
                  allowFontScaling={false}
                  numberOfLines={1}
                  style={[styles.tag, { width: language === 'zh' ? 27 : 36 }]}
                >
                  {strings(label)}
                </Text>
              )}
            </PressableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const YELLOW = '#FFBE00';

/**
 * The panel's margin of -16 pulls its rounded corners up over the block above. The line is
 * rendered before the tiles and so runs behind them.
 */
const styles = createStyles({
  panel: {
    marginTop: -16,
    paddingHorizontal: 16,
    paddingTop: 20,
    paddingBottom: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  days: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 24 },
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: '$borderColor2' },
  day: { alignItems: 'center', justifyContent: 'space-evenly', borderRadius: 6 },
  doneInDark: { backgroundColor: '#2D2D2D' },
  points: { fontSize: 13, lineHeight: 18, fontWeight: '500' },
  coin: { width: 24, height: 24 },
  tag: {
    position: 'absolute',
    top: -10,
    right: -4,
    overflow: 'hidden',
    borderRadius: 7,
    fontSize: 9,
    lineHeight: 14,
    textAlign: 'center',
    color: ThemeColors.black,
    backgroundColor: '#FFE27A',
  },
});
/**
 * These styles and `pointStyles` are looked up by `DayState`, so a new state needs an entry in
 * both.
 */
const dayStyles = createStyles({
  done: { backgroundColor: '#FFF6D9' },
  open: { backgroundColor: '#FFBF00' },
  toCome: { backgroundColor: '$f7AndThirdColor' },
});
const pointStyles = createStyles({
  done: { color: YELLOW },
  open: { color: ThemeColors.white },
  toCome: { color: '$c2DarkFont6' },
});
