import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { type Description, StaticDescription } from './StaticDescription';

interface Props {
  /** The present step, from 0 to 2. */
  progress?: number;
  displayText?: Description;
}

/** The steps of a review, the present one in front, and what there is to say of it. */
export function AuthProgress({ progress = 0, displayText = {} }: Props) {
  useTheme();
  const labels = [
    strings('profile.upload_document'),
    strings('profile.verifying'),
    strings('profile.verifying_complete'),
  ];
  return (
    <View style={styles.box}>
      <View style={styles.steps}>
        {labels.map((label, step) => {
          const isReached = step <= progress;
          const isPresent = step === progress;
          return (
            <View key={label} aria-current={isPresent ? 'step' : undefined} style={styles.step}>
              <View style={styles.line}>
                <View style={[styles.half, step > 0 && styles.rail, step > 0 && isReached && styles.reached]} />
                <View style={[styles.halo, isPresent && styles.presentHalo]}>
                  <View style={[styles.dot, isPresent && styles.presentDot, isReached && styles.reached]} />
                </View>
                <View style={[styles.half, step < 2 && styles.rail, step < 2 && step < progress && styles.reached]} />
              </View>
              <Text style={[styles.label, isPresent && styles.presentLabel]}>{label}</Text>
              <View style={[styles.pointer, !isPresent && styles.hidden]} />
            </View>
          );
        })}
      </View>
      <StaticDescription {...displayText} />
    </View>
  );
}

const styles = createStyles({
  box: { padding: 16 },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', height: 24 },
  half: { flex: 1, height: 2 },
  rail: { backgroundColor: '$borderColor2' },
  reached: { backgroundColor: '$themeColor' },
  halo: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12 },
  presentHalo: { backgroundColor: 'rgba(7, 191, 227, 0.2)' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '$borderColor2' },
  presentDot: { width: 14, height: 14, borderRadius: 7 },
  label: { flexGrow: 1, marginTop: 6, fontSize: 12, lineHeight: 17, textAlign: 'center', color: '$commonDarkFont2' },
  presentLabel: { fontWeight: '600', color: '$fontColor' },
  pointer: {
    width: 0,
    height: 0,
    marginTop: 6,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: '$backgroundThirdColor',
  },
  hidden: { opacity: 0 },
});
