/*
 * Draws a dimmed band with a label and a running countdown over the foot of its container. The
 * time left is worked out once from the server's clock and handed to `CountDown`, which receives
 * the same number on each later draw of this component.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CountDown } from '../../../components/Countdown';
import { useLanguage } from '../../../context/useLanguage';
import { serverTime } from '../../../services/api/http';
import { strings } from '../../../services/translations';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';

/** The time until a broadcast starts, across the foot of its cover. */
export function StartCountdown({ start }: { start: number }) {
  const language = useLanguage();
  // The division turns milliseconds into seconds: a start 90,000 ms ahead gives 90, and one
  // already past gives 0 instead of a negative number. The initializer runs on the first draw
  // only, so a redraw does not hand over a shorter time while the countdown is running.
  const [until] = useState(() => Math.max(0, (start - serverTime()) / 1000));
  return (
    <View style={styles.band}>
      <Text style={styles.text}>{strings('academy.count_down')} :</Text>
      <CountDown
        until={until}
        size={10}
        language={language}
        showSeparator
        digitStyle={styles.digits}
        digitTxtStyle={styles.digitText}
        separatorStyle={styles.separator}
      />
    </View>
  );
}

const styles = createStyles({
  band: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 35,
    pointerEvents: 'none',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  text: { marginRight: 6, fontSize: 13, lineHeight: 18, color: ThemeColors.white },
  digits: { paddingVertical: 1, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  digitText: { fontSize: 12, color: ThemeColors.white },
  separator: { fontSize: 12, fontWeight: 'normal', color: ThemeColors.white },
});
