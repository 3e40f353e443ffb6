/*
 * Draws the entries of a follow-up plan as cards, one component for each kind: survey, article,
 * video course and plain text. All of them take the same props, so a caller can pick a card by
 * kind and render it without knowing which it got. They only draw; presses and the time of sending
 * are left to the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { config } from '../../../services/config';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { FollowUpPlanEntry } from '../../../state/patientCare/followUpPlan';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { getVideoTime } from '../../../utils/durations';
import { CoverImage } from '../../../components/FeedCard/CoverImage';
import { Picture } from '../../../components/Picture/Picture';

/**
 * Shared by all four cards. Only the survey card reads isDark, as its gradient gets its colours
 * directly and not through the styles.
 */
interface Props {
  data: FollowUpPlanEntry;
  language: Language;
  isDark: boolean;
}

/**
 * Gradient points are fractions of the box, so going from x 0 to x 1 at the same y runs straight
 * across.
 */
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
/**
 * The const assertion keeps these as fixed pairs of colours; a plain string array would lose the
 * length that the gradient's type asks for.
 */
const SURVEY_GROUND = ['#DBF5FF', ThemeColors.white] as const;
/**
 * The same colour twice gives a flat ground, so dark mode needs no separate component.
 */
const DARK_SURVEY_GROUND = [ThemeColors.darkThird, ThemeColors.darkThird] as const;
/**
 * Appended to the picture's address to have the storage service scale the preview to 250 by 150;
 * limit_0 lets it enlarge a smaller picture as well.
 */
const VIDEO_SIZE = '?x-oss-process=image/resize,limit_0,w_250,h_150';

/**
 * Cuts the text after two lines unless told otherwise. In React Native 0 means no limit, which is
 * how the text card shows its message in full.
 */
const Title = ({ lines = 2, children }: { lines?: number; children: ReactNode }) => (
  <Text numberOfLines={lines} style={styles.title}>
    {children}
  </Text>
);

/** What a follow-up plan sends, each kind in its own card. */
export function SurveyCard({ data, language, isDark }: Props) {
  useTheme();
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>{strings('patient.survey_title')}</Text>
      <LinearGradient
        colors={isDark ? DARK_SURVEY_GROUND : SURVEY_GROUND}
        start={LEFT}
        end={RIGHT}
        style={styles.survey}
      >
        <Picture source={Images.patientCare.survey_card_back} contentFit="cover" style={styles.surveyPicture} />
        <Title>{inEitherLanguage(data.Title, language)}</Title>
      </LinearGradient>
    </View>
  );
}

export function FeedCard({ data, language }: Props) {
  useTheme();
  return (
    <View style={[styles.card, styles.article]}>
      <CoverImage item={data} style={styles.cover} />
      <View style={styles.articleTitle}>
        <Title>{inEitherLanguage(data.Title, language)}</Title>
      </View>
    </View>
  );
}

/**
 * The layers are drawn in order: preview, shade, play mark, length. The shade darkens towards the
 * bottom so that the white length stays readable on a bright preview.
 */
export function CourseCard({ data, language }: Props) {
  useTheme();
  return (
    <View style={styles.card}>
      <View style={styles.video}>
        <Picture
          source={`${config.staticVideoPreview}${data.PreviewFileName}${VIDEO_SIZE}`}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.5)']} style={StyleSheet.absoluteFill} />
        <Picture source={Images.video.list_play} style={styles.play} />
        <Text style={styles.length}>{getVideoTime(data.Length)}</Text>
      </View>
      <View style={styles.videoTitle}>
        <Title>{inEitherLanguage(data.Title, language)}</Title>
      </View>
    </View>
  );
}

/**
 * Its words come from Text, where the other cards show Title.
 */
export function TextCard({ data, language }: Props) {
  useTheme();
  return (
    <View style={[styles.card, styles.text]}>
      <Title lines={0}>{inEitherLanguage(data.Text, language)}</Title>
    </View>
  );
}

/**
 * The card's hidden overflow is what clips pictures to the rounded corners. In the survey card the
 * text keeps 72 clear of the right edge while the picture is 84 wide, so a long title may run 12
 * over the picture.
 */
const styles = createStyles({
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  title: { fontSize: 14, lineHeight: 20, color: '$fontColor' },
  heading: { paddingVertical: 8, paddingHorizontal: 12, fontSize: 12, lineHeight: 17, color: '$grayDarkFont2' },
  survey: { justifyContent: 'center', minHeight: 56, paddingVertical: 8, paddingLeft: 12, paddingRight: 72 },
  surveyPicture: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 84 },
  article: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  cover: { width: 50, height: 50 },
  articleTitle: { flex: 1, marginLeft: 10 },
  video: { alignItems: 'center', justifyContent: 'center', height: 140 },
  play: { width: 40, height: 40 },
  length: { position: 'absolute', right: 8, bottom: 6, fontSize: 12, lineHeight: 17, color: ThemeColors.white },
  videoTitle: { paddingVertical: 10, paddingHorizontal: 12 },
  text: { padding: 12 },
});
