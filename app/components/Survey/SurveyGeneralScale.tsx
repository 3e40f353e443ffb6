/*
 * Shows a question's choices as points on a line and lets ScaleSlider move a knob between them.
 * The slider works with positions from 0, while the question stores labels: pointOf turns the
 * stored answer into a position, and labelOf turns the chosen position back into the label that
 * onChange sends. The track is drawn here but called by the slider, so it follows the knob during
 * a drag.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { QuestionPicture } from './QuestionPicture';
import type { QuestionProps } from './questionProps';
import { labelOf, pointOf } from './scaleAnswer';
import { ScaleSlider } from './ScaleSlider';
import { SurveyHeader } from './SurveyHeader';

/**
 * Used for the slider's knob and for the spacing of the track, which must agree for the two to
 * line up.
 */
const KNOB = 22;

/** A scale of as many points as the question has choices. */
export function SurveyGeneralScale({ data, ordinal, questionType, disabled, isNormal, onChange }: QuestionProps) {
  useTheme();
  const language = useLanguage();
  const label = inEitherLanguage(data.QuestionText, language);
  const choices = data.Choices ?? [];
  // The last position: 11 choices give 10. With one choice or none it is 0, and the slider is
  // disabled because there is nowhere to move.
  const most = Math.max(choices.length - 1, 0);
  // A template shows its knob at the first point without storing an answer; elsewhere a missing
  // answer stays undefined and reads as pending.
  const value = pointOf(data) ?? (isNormal ? 0 : undefined);
  // Read out by a screen reader. The trim removes the space left when a choice has a label but no
  // text.
  const textOf = (point?: number) =>
    point === undefined
      ? strings('survey.pending')
      : `${labelOf(data, point)} ${inEitherLanguage(choices[point]?.Text, language)}`.trim();

  // Without an answer the point is -1, which colours nothing. At point 2 of 5 choices, segments 0
  // and 1 and dots 0 to 2 are coloured, and the dots stand at 0, 25, 50, 75 and 100 percent.
  const renderTrack = (point = -1) => (
    <View>
      <View style={styles.line}>
        {choices.slice(0, most).map((_choice, index) => (
          <View key={index} style={[styles.segment, index < point && styles.reached]} />
        ))}
      </View>
      {choices.map((choice, index) => (
        <View key={index} style={[styles.point, { left: `${most ? (100 * index) / most : 0}%` }]}>
          <View
            style={[
              styles.dot,
              index <= point && styles.reached,
              index === most && point === most && styles.lastReached,
            ]}
          />
          <Text style={styles.number}>{choice.Label}</Text>
        </View>
      ))}
    </View>
  );
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <QuestionPicture data={data} height={200} />
      <View style={styles.content}>
        <ScaleSlider
          testID={`survey_scale_${data.Code}`}
          most={most}
          value={value}
          numberOf={(point) => labelOf(data, point)}
          textOf={textOf}
          disabled={disabled || !most}
          label={label}
          dotWidth={KNOB}
          renderText={(point) => point === undefined && <Text style={styles.pending}>{textOf()}</Text>}
          renderTrack={renderTrack}
          onChange={(point) => onChange({ AnswerChoice: labelOf(data, point) })}
        />
      </View>
    </>
  );
}

/**
 * A dot of 8 with margins of 7 takes 22 in height, as much as the enlarged last dot without
 * margins, so the labels stay level.
 */
const DOT = 8;

/**
 * A point's top of -10 puts the middle of its 22 on the middle of the line, which is 2 high.
 * Points add no height of their own, and their labels end 34 below the line's top, which the
 * bottom padding of 40 makes room for.
 */
const styles = createStyles({
  content: { paddingHorizontal: 8, paddingTop: 12, paddingBottom: 40 },
  pending: { paddingHorizontal: 8, fontSize: 15, lineHeight: 22, color: '$grayDarkFont3' },
  line: { flexDirection: 'row' },
  segment: { flex: 1, height: 2, backgroundColor: '$borderColor2' },
  reached: { backgroundColor: '$btnTheme' },
  point: { position: 'absolute', top: 1 - KNOB / 2, width: 32, marginLeft: -16, alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    marginVertical: (KNOB - DOT) / 2,
    borderRadius: DOT / 2,
    backgroundColor: '$borderColor2',
  },
  lastReached: { width: KNOB, height: KNOB, marginVertical: 0, borderRadius: KNOB / 2 },
  number: { marginTop: 4, fontSize: 13, lineHeight: 18, color: '$fontColor2' },
});
