/*
 * Draws the pain question as a slider over a coloured track with numbers, captions and two
 * markers. The stored answer is turned into a point by pointOf, and a moved slider sends the label
 * of its new point back through onChange. ScaleSlider calls the render functions with a point, so
 * the text and the track follow the point it hands them. The length of the scale comes from the
 * list of colours.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { QuestionPicture } from './QuestionPicture';
import type { QuestionProps } from './questionProps';
import { labelOf, pointOf } from './scaleAnswer';
import { ScaleSlider } from './ScaleSlider';
import { SurveyHeader } from './SurveyHeader';

/**
 * A colour's index is its point on the scale. Each segment runs from its own colour to the next,
 * so neighbouring segments meet in the same colour.
 */
const COLOURS = [
  '#47C690',
  '#7BD883',
  '#66CE77',
  '#7BD065',
  '#E5CB59',
  '#FFB445',
  '#F89D3B',
  '#FF8A2D',
  '#FB6E2D',
  '#F75531',
  '#F24140',
] as const;
/**
 * Eleven colours give a highest point of 10. Adding or removing a colour changes the length of the
 * scale, and with it the slider and the positions on the track.
 */
const MOST = COLOURS.length - 1;
const POINTS = COLOURS.map((_colour, point) => point);

const NO_PAIN = '一点不痛';
/**
 * The computed key puts the second caption at the last point, here 10, so it moves along if the
 * scale changes.
 */
const ENDS = { 0: '无痛', [MOST]: '剧痛' };
const MARKERS = [
  { point: 4, caption: '影响睡眠', line: '#E4CD5E', dot: '#E4CD5E' },
  { point: 7, caption: '难以入睡', line: '#FE8A2D', dot: '#FF8A2D' },
];

/**
 * Gives the place as a share of the track: point 4 lies at 40%, point 7 at 70%. This sets the left
 * edge; the negative margins in the styles, half of each width, centre the item there.
 */
const placeOf = (point: number) => ({ left: `${(100 * point) / MOST}%` }) as const;

function Track({ value = 0 }: { value?: number }) {
  useTheme();
  // Ten segments lie between eleven points. A segment is paled by a cover when its end is beyond
  // the value: at 3, the segments from 0, 1 and 2 keep full colour and those from 3 to 9 are
  // covered. Without a value all ten are covered.
  return (
    <View style={styles.track}>
      <View style={styles.segments}>
        {POINTS.slice(0, MOST).map((point) => (
          <View key={point} style={[styles.segment, point === 0 && styles.first, point === MOST - 1 && styles.last]}>
            <LinearGradient
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              colors={[COLOURS[point], COLOURS[point + 1]]}
              style={styles.colour}
            />
            {point + 1 > value && <View style={styles.cover} />}
          </View>
        ))}
      </View>
      {POINTS.map((point) => (
        <View key={point} style={[styles.point, placeOf(point)]}>
          <Text style={styles.number}>{point}</Text>
          {point in ENDS && <Text style={styles.caption}>{ENDS[point]}</Text>}
        </View>
      ))}
      {MARKERS.map(({ point, caption, line, dot }) => (
        <View key={point} style={[styles.marker, placeOf(point)]}>
          <View style={[styles.line, { backgroundColor: line }]} />
          <View style={[styles.dot, { backgroundColor: dot }]} />
          <Text style={styles.caption}>{caption}</Text>
        </View>
      ))}
    </View>
  );
}

/** How much it hurts, from 0 to 10. */
export function SurveyPainScale({ data, ordinal, questionType, disabled, isNormal, onChange }: QuestionProps) {
  useTheme();
  const language = useLanguage();
  // Lives only as long as this component is mounted, and isn't part of the answer.
  const [isMoved, setMoved] = useState(false);
  const label = inEitherLanguage(data.QuestionText, language);
  // Undefined stands for unanswered and leads to the pending text. A template starts at 0 instead.
  const value = pointOf(data) ?? (isNormal ? 0 : undefined);
  const textOf = (point?: number) => {
    if (point === undefined) return strings('survey.pending');
    // Choices are read by position, so they must be in the order of the points: point 3 takes the
    // text of Choices[3]. Point 0 has the fixed wording until the slider is moved, and from then
    // on the text of Choices[0].
    return point === 0 && !isMoved ? NO_PAIN : inEitherLanguage(data.Choices?.[point]?.Text, language);
  };
  return (
    <>
      <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      <QuestionPicture data={data} height={200} />
      <View style={styles.content}>
        <ScaleSlider
          testID={`survey_scale_${data.Code}`}
          most={MOST}
          value={value}
          numberOf={(point) => labelOf(data, point)}
          textOf={(point) => `${point ?? ''} ${textOf(point)}`.trim()}
          disabled={disabled}
          label={label}
          renderText={(point) => (
            <Text style={[styles.chosen, point === undefined && styles.pending]}>{textOf(point)}</Text>
          )}
          renderTrack={(point) => <Track value={point} />}
          onChange={(point) => {
            // Set on any move, so that a 0 reached by moving shows the words of its own choice.
            setMoved(true);
            // The answer holds the label of the point, not the point itself.
            onChange({ AnswerChoice: labelOf(data, point) });
          }}
        />
      </View>
    </>
  );
}

/**
 * Half of it, 4, both rounds the ends of the track and pulls the track up by half its height.
 */
const THICKNESS = 8;

/**
 * Numbers, captions and markers are placed absolutely and add no height to the track. A marker
 * reaches 34 + 18 + 5 + 16 = 73 points below the top of the track, so the bottom padding of
 * content has to leave room for it.
 */
const styles = createStyles({
  content: { paddingHorizontal: 8, paddingTop: 12, paddingBottom: 64 },
  chosen: {
    ...FontStyles.style.bold,
    minHeight: 24,
    paddingHorizontal: 8,
    fontSize: 16,
    lineHeight: 24,
    color: '$fontColor',
  },
  pending: { fontWeight: 'normal', color: '$grayDarkFont3' },
  track: { marginTop: -THICKNESS / 2 },
  segments: { flexDirection: 'row', gap: 2 },
  segment: { flex: 1, height: THICKNESS, overflow: 'hidden' },
  first: { borderTopLeftRadius: THICKNESS / 2, borderBottomLeftRadius: THICKNESS / 2 },
  last: { borderTopRightRadius: THICKNESS / 2, borderBottomRightRadius: THICKNESS / 2 },
  colour: { flex: 1 },
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    opacity: 0.8,
    backgroundColor: '$backgroundThirdColor',
  },
  point: { position: 'absolute', top: 18, width: 40, marginLeft: -20, alignItems: 'center' },
  number: { fontSize: 12, lineHeight: 16, color: '$fontColor2' },
  marker: { position: 'absolute', top: 34, width: 60, marginLeft: -30, alignItems: 'center' },
  line: { width: 1, height: 18 },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
  caption: { fontSize: 11, lineHeight: 16, color: '$grayDarkFont3' },
});
