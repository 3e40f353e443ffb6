/*
 * Offers a quiz of 10 or 20 words, each on a card with the share of right answers so far. Opening
 * the screen drops the previous quiz from the store and asks for both rates. A tap on a card
 * starts the quiz in the store and then opens the exam scene, which reads the words from there.
 */
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture, type PictureSource } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withNoInternet } from '../../hoc/withNoInternet';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { clearMedWordExam, createWordQuiz } from '../../state/medicalEnglish/actions';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

/**
 * The full width of the bar. The fill is computed from the same number, so a rate of 1 fills the
 * track exactly.
 */
const TRACK = 120;

/**
 * Both rates are asked for at the same time. If either request rejects, the whole read does, and
 * neither card gets a rate.
 */
const readRates = async () => {
  const [ten, twenty] = await Promise.all([
    api.countQuizCorrectRate({ count: 10 }),
    api.countQuizCorrectRate({ count: 20 }),
  ]);
  // A reply without a rate counts as 0 and shows as 0.0%, unlike a rate that is still unknown,
  // which shows as dashes.
  return { 10: ten?.CorrectRate ?? 0, 20: twenty?.CorrectRate ?? 0 };
};

interface ScopeProps {
  count: 10 | 20;
  picture: PictureSource;
  /** The share of right answers until now, from 0 to 1; missing while it is not known. */
  rate?: number;
  onPress: () => void;
}

/**
 * A rate of 0.75 gives a fill of 90 out of 120 and the text 75.0%. While the rate is undefined the
 * bar is empty and the text reads --%, so an unknown rate is not taken for a poor one.
 */
const Scope = ({ count, picture, rate, onPress }: ScopeProps) => (
  <PressableOpacity testID={`quiz_${count}`} opacity={0.8} style={styles.card} onPress={onPress}>
    <Text style={styles.title}>{strings('medWord.random_words', { num: count })}</Text>
    <View style={styles.track}>
      <View style={[styles.done, { width: TRACK * (rate ?? 0) }]} />
    </View>
    <Text
      style={styles.rate}
    >{`${strings('medWord.accuracy')} ${rate === undefined ? '--' : (100 * rate).toFixed(1)}%`}</Text>
    <View style={styles.start}>
      <Text style={styles.startText}>{strings('medWord.word_start')}</Text>
      <Picture source={Images.arrow.daily_english} style={styles.arrow} />
    </View>
    <Picture source={picture} style={styles.picture} />
  </PressableOpacity>
);

/** The choice between a short and a long quiz. */
function MedWordQuiz() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const { data } = useApiRequest(readRates);
  // Words and results of an earlier quiz would otherwise still be in the store when the next one
  // opens. The void keeps the dispatch's return value from leaving the callback.
  useBeforePaint(() => void dispatch(clearMedWordExam()));

  // Returns the press handler for one size. The quiz has to be requested here, since the exam
  // scene creates one itself only when a failed quiz is retried.
  const begin = (Count: 10 | 20) => () => {
    analytics.onWrapperAttrEvent('tab_quiz_range_select', String(Count));
    dispatch(createWordQuiz({ Random: true, Count }));
    openScene('medWordExam');
    analytics.onEvent('tab_quiz_range_bottom');
  };
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('medWord.select_quiz')} />
      <Scope count={10} picture={Images.word.ten_words} rate={data?.[10]} onPress={begin(10)} />
      <Scope count={20} picture={Images.word.twenty_words} rate={data?.[20]} onPress={begin(20)} />
    </View>
  );
}

export default withNoInternet(MedWordQuiz);

/**
 * The track hides its overflow, which keeps the fill within the rounded ends.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  card: {
    marginTop: 16,
    marginHorizontal: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: '$backgroundThirdColor',
  },
  title: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor' },
  track: {
    overflow: 'hidden',
    width: TRACK,
    height: 6,
    marginTop: 16,
    borderRadius: 3,
    backgroundColor: '$borderColor2',
  },
  done: { height: 6, borderRadius: 3, backgroundColor: '$themeColor' },
  rate: { marginTop: 8, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  start: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  startText: { fontSize: 15, lineHeight: 20, color: '$btnTheme' },
  arrow: { width: 16, height: 16, marginLeft: 4 },
  picture: { position: 'absolute', right: 16, bottom: 16, width: 80, height: 80 },
});
