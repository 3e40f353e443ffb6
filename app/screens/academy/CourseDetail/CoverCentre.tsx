/*
 * Chooses what stands in the middle of a course cover. The cases are tried in a fixed order: a
 * spinner while preparing, a notice when the recording is missing, the play icon when there are no
 * seats, and otherwise the button to reserve with the count below it. It keeps no state; reserving
 * is left to the function inside seats.
 */
import { ActivityIndicator, Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { renderCount } from '../../../utils/counts';

/** The seats of a broadcast that is still far ahead. */
export interface Seats {
  isReserved: boolean;
  /**
   * The plain number; it is shortened for display by renderCount.
   */
  count: number;
  reserve: () => void;
}

interface Props {
  isPreparing: boolean;
  /** The broadcast is over, and its recording not there yet. */
  isMissing: boolean;
  /**
   * Left out unless the broadcast is far ahead: DetailView passes seats only while isFarAhead
   * holds, and without them the play icon appears.
   */
  seats?: Seats;
}

/** What stands in the middle of a cover: what can be done, or why nothing can. */
export function CoverCentre({ isPreparing, isMissing, seats }: Props) {
  useTheme();
  // The order matters when several values are given: with isPreparing and seats both set, the
  // spinner wins and nothing can be reserved meanwhile.
  if (isPreparing) return <ActivityIndicator color={ThemeColors.white} />;
  if (isMissing) {
    return (
      <View style={styles.notice}>
        <Text style={styles.noticeText}>{strings('academy.create_video')}</Text>
      </View>
    );
  }
  // The icon takes no touches itself. They fall through to the cover that DetailVideo lays beneath
  // it, which starts the playing.
  if (!seats) return <Picture source={Images.video.course_play} style={styles.play} />;

  // Once isReserved is true the button is disabled and only states the fact, so reserve cannot be
  // called from here a second time. The button is 32 points high, and the hitSlop of 8 above and
  // below makes 48 to touch.
  const { isReserved, count, reserve } = seats;
  return (
    <>
      <PressableOpacity
        testID="course_reserve"
        disabled={isReserved}
        hitSlop={8}
        style={[styles.reserve, isReserved && styles.reserved]}
        onPress={reserve}
      >
        {!isReserved && <Picture source={Images.video.add} style={styles.plus} />}
        <Text style={styles.reserveText}>{strings(isReserved ? 'academy.reserved' : 'academy.rsvp')}</Text>
      </PressableOpacity>
      <Text style={styles.count}>{strings('academy.reserved_count', { count: renderCount(count) })}</Text>
    </>
  );
}

const styles = createStyles({
  play: { width: 60, height: 60, pointerEvents: 'none' },
  notice: { maxWidth: 270, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 4, backgroundColor: '$btnTheme' },
  noticeText: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ThemeColors.white },
  reserve: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingHorizontal: 18,
    borderRadius: 16,
    backgroundColor: '$btnTheme',
  },
  reserved: { backgroundColor: '#767676' },
  plus: { width: 16, height: 16, marginRight: 6 },
  reserveText: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: ThemeColors.white },
  count: {
    marginTop: 8,
    fontSize: 12,
    lineHeight: 18,
    color: ThemeColors.white,
    textShadowColor: '#000',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 4,
  },
});
