/*
 * Draws the heading of a question in one of two layouts, chosen by its level. A level above 1
 * gives a row with the ordinal in a badge and the caption after the label; otherwise a band has
 * the caption above the label and the ordinal in front of it. Both mark a question as optional
 * unless it is required. It has no state and reports nothing back.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';

interface Props {
  questionType: string;
  label: string;
  /**
   * When undefined, the band shows the label without a number; 0 would still be written as "0. ".
   */
  ordinal?: number;
  required?: boolean;
  /** Above 1 the question belongs to a section. */
  level?: number | string;
  /** A line between a section's questions. */
  isShowTopLine?: boolean;
  /**
   * Drops the optional note though the question isn't required. The layout for levels above 1
   * doesn't read it.
   */
  hiddenOpt?: boolean;
  /** The heading stands alone in its card. */
  isEmpty?: boolean;
}

export function SurveyHeader(props: Props) {
  useTheme();
  const { questionType, label, ordinal, required, level, isShowTopLine, hiddenOpt, isEmpty } = props;
  const optional = strings('survey.optional');
  // Number() lets a level come as text: '2' becomes 2 and takes this branch. A missing level
  // becomes NaN, and NaN > 1 is false, so it falls through to the band. isShowTopLine has an
  // effect in this branch alone, isEmpty in the band alone.
  if (Number(level) > 1) {
    return (
      <View style={[styles.inner, isShowTopLine && styles.topLine]}>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{ordinal}</Text>
        </View>
        <Text style={styles.innerLabel}>
          {label}
          <Text style={styles.caption}>{`（${questionType}${required ? '' : `，${optional}`}）`}</Text>
        </Text>
      </View>
    );
  }
  // With isEmpty the caption line goes entirely, the question type included, and the band loses
  // its bottom border.
  return (
    <View style={[styles.band, isEmpty && styles.alone]}>
      {!isEmpty && (
        <Text style={styles.caption}>{`${questionType}${required || hiddenOpt ? '' : `（${optional}）`}`}</Text>
      )}
      <Text accessibilityRole="header" style={styles.label}>
        {ordinal === undefined ? label : `${ordinal}. ${label}`}
      </Text>
    </View>
  );
}

/**
 * The badge is a circle of 18 by 18 for a short ordinal, as its radius is half its height.
 * minWidth with side padding lets it grow into a pill for a longer one.
 */
const styles = createStyles({
  band: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$surveyTitleBg',
  },
  alone: { borderBottomWidth: 0, backgroundColor: '$backgroundThirdColor' },
  caption: { fontSize: 13, lineHeight: 20, color: '$grayDarkFont3' },
  label: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 24, color: '$fontColor' },
  inner: { flexDirection: 'row', gap: 10, marginHorizontal: 16, paddingTop: 16 },
  topLine: { borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  badge: {
    minWidth: 18,
    height: 18,
    marginTop: 3,
    paddingHorizontal: 4,
    alignItems: 'center',
    borderRadius: 9,
    backgroundColor: '$backgroundSecondColor',
  },
  badgeText: { fontSize: 12, lineHeight: 18, color: '$fontColor2' },
  innerLabel: { flex: 1, fontSize: 16, lineHeight: 24, color: '$fontColor' },
});
