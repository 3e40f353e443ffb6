/*
 * Lays out a booking step: a navigation bar, the title with a count and a progress bar, the
 * content, and a row of buttons at the foot. StepPage wraps the content in a ScrollView unless
 * isList is set; then the content gets a plain flexible box, so that a list is not nested in a
 * second scroller. StepButton fits the row at the foot, where flex: 1 gives the buttons equal
 * shares of the width.
 */
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { getSafeAreaInset } from '../../platform/screen';
import { commonStyles } from '../../theme/commonStyles';
import { FontStyles } from '../../theme/fonts';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/**
 * Both the count and the bar are worked out from this: step 2 shows 2/5 and fills 100 * 2 / 5 =
 * 40% of the track. A step beyond it would give a width over 100%.
 */
const STEPS = 5;

interface StepPageProps {
  title: string;
  /** From 1 on. */
  step: number;
  /** Stands below the content and does not scroll. */
  buttons: ReactNode;
  /** The content scrolls by itself. */
  isList?: boolean;
  /** By default it leads one step back. */
  onPressLeft?: () => void;
  children: ReactNode;
}

/** A step on the way to an expert diagnosis. The whole road speaks Chinese, as the experts do. */
export function StepPage({ title, step, buttons, isList, onPressLeft, children }: StepPageProps) {
  const dark = checkIsDark(useTheme());
  return (
    <View style={styles.page}>
      <CommonNavBar title={title} onPressLeft={onPressLeft} />
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.count}>{`${step}/${STEPS}`}</Text>
        </View>
        <View
          role="progressbar"
          aria-label={title}
          aria-valuemin={0}
          aria-valuemax={STEPS}
          aria-valuenow={step}
          style={[styles.track, dark && styles.darkTrack]}
        >
          <View style={[styles.done, { width: `${(100 * step) / STEPS}%` }]} />
        </View>
      </View>
      {isList ? (
        <View style={commonStyles.flex1}>{children}</View>
      ) : (
        <ScrollView style={commonStyles.flex1} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      )}
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

interface StepButtonProps {
  text: string;
  /** Grey without it. */
  active: boolean;
  /** A grey button takes presses, too, and tells what is missing. */
  isAlwaysPressable?: boolean;
  /**
   * With isAlwaysPressable this also runs while active is false, so the handler has to check for
   * itself whether it may go on.
   */
  onPress: () => void;
  testID: string;
}

export const StepButton = ({ text, active, isAlwaysPressable, onPress, testID }: StepButtonProps) => {
  // The styles lie over each other in order: the dark grey replaces the light one, and the active
  // colour, coming last, wins in both themes. The text is dimmed only on a dark, inactive button.
  const dark = checkIsDark(useTheme());
  return (
    <PressableOpacity
      testID={testID}
      opacity={0.8}
      disabled={!active && !isAlwaysPressable}
      style={[styles.button, dark && styles.darkButton, active && styles.active]}
      onPress={onPress}
    >
      <Text style={[styles.buttonText, dark && !active && styles.darkInactive]}>{text}</Text>
    </PressableOpacity>
  );
};

/**
 * The bottom inset in buttons is read once, when the module loads, and does not follow a later
 * change.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  header: { paddingTop: 12, backgroundColor: '$backgroundThirdColor' },
  titles: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingBottom: 8 },
  title: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  count: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  track: { height: 4, backgroundColor: '#E5E7EB' },
  darkTrack: { backgroundColor: '$borderColor2' },
  done: { height: 4, backgroundColor: '#234CF4' },
  content: { flexGrow: 1, padding: 16 },
  buttons: {
    flexDirection: 'row',
    gap: 1,
    paddingBottom: getSafeAreaInset().bottom,
    backgroundColor: '$backgroundThirdColor',
  },
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: '#C9C9C9' },
  darkButton: { backgroundColor: '$borderColor2' },
  active: { backgroundColor: ThemeColors.theme },
  buttonText: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: ThemeColors.white },
  darkInactive: { color: '$grayDarkFont3' },
});
