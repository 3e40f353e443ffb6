/*
 * Shows the outcome of a survey as a card with a coloured title band, or nothing if there is no
 * outcome. hasResult decides this from four sources: dimensions, result, description and class
 * scores. It is exported, so other code can ask the same question without drawing the card.
 * Dimensions take precedence: with at least one, the card lists their scores and leaves out the
 * other three.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Text, View } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CareSurvey } from '../../state/chronicPain/surveyRecords';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

const LIGHT = ['rgba(89, 142, 221, 0.3)', 'rgba(89, 142, 221, 0)'] as const;
/**
 * Two equal stops give one flat colour, so the same LinearGradient serves both themes.
 */
const DARK = [ThemeColors.darkForth, ThemeColors.darkForth] as const;

/**
 * A survey without a template, or a template without dimensions, counts as having none, so callers
 * can use length and map directly.
 */
const dimensionsOf = ({ Template }: CareSurvey) => Template?.Dimensions ?? [];
/**
 * Turns the scores into pairs of name and score. The names are object keys and so unique, which
 * lets them serve as React keys.
 */
const scoresOf = ({ ModelClassScore }: CareSurvey) => Object.entries(ModelClassScore ?? {});

/**
 * One source is enough. Scores are counted by entry and not by value, so a single score of 0 is
 * still a result. The two texts are judged in the language passed in, which should be the one used
 * for drawing.
 */
export const hasResult = (survey: CareSurvey, language: Language) =>
  dimensionsOf(survey).length > 0 ||
  inEitherLanguage(survey.Result, language) !== '' ||
  inEitherLanguage(survey.ResultDesc, language) !== '' ||
  scoresOf(survey).length > 0;

/** What the server has worked out from the answers: a score for each dimension, or a result in words. */
export function SurveyResultCard({ survey }: { survey: CareSurvey }) {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  // Stands after both hooks, as React needs them to run on each render, including those that draw
  // nothing.
  if (!hasResult(survey, language)) return null;
  const dimensions = dimensionsOf(survey);
  const result = inEitherLanguage(survey.Result, language);
  const description = inEitherLanguage(survey.ResultDesc, language);
  // A dimension without a score shows '--', while 0 shows '0.00' and 3.456 shows '3.46'. Number()
  // also takes a score that comes as text: '7.5' becomes '7.50'. If there are no dimensions,
  // result, description and class scores appear in that order, each only where present.
  return (
    <View style={styles.card}>
      <LinearGradient start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} colors={isDark ? DARK : LIGHT} style={styles.band}>
        <View style={styles.holder}>
          <Picture source={Images.survey.icon_survey_result} style={styles.icon} />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {strings('chat.decisionResult')}
        </Text>
      </LinearGradient>
      <View style={styles.body}>
        {dimensions.map(({ Name, Score }, index) => (
          <View key={index} accessible style={[styles.dimension, index > 0 && styles.ruled]}>
            <Text numberOfLines={2} style={styles.name}>
              {inEitherLanguage(Name, language)}
            </Text>
            <Text style={styles.score}>{Score === undefined ? '--' : Number(Score).toFixed(2)}</Text>
          </View>
        ))}
        {!dimensions.length && (
          <View style={styles.words}>
            {Boolean(result) && <Text style={styles.result}>{result}</Text>}
            {Boolean(description) && <Text style={styles.description}>{description}</Text>}
            {scoresOf(survey).map(([name, score]) => (
              <Text key={name} style={styles.result}>{`${name} : ${score}`}</Text>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The card's overflow: 'hidden' cuts the band to the rounded corners, as the band has no radius of
 * its own.
 */
const styles = createStyles({
  card: { marginBottom: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  band: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, paddingHorizontal: 16 },
  holder: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  icon: { width: 24, height: 24 },
  title: { ...FontStyles.style.bold, fontSize: 17, lineHeight: 24, color: '$fontColor' },
  body: { paddingHorizontal: 16 },
  dimension: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
  },
  ruled: { borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  name: { flex: 1, fontSize: 15, lineHeight: 20, color: '$fontColor2' },
  score: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  words: { gap: 6, paddingVertical: 14 },
  result: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor' },
  description: { fontSize: 14, lineHeight: 21, color: '$grayDarkFont3' },
});
