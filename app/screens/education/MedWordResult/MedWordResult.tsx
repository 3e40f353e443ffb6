/*
 * Shows the score of a quiz in a ring that fills up, with the wrong and the right words below. The
 * result comes from the store, where the exam's dispatch puts it; this screen asks for it only on
 * a retry or through the reconnect hook. While the store is loading, a loader takes the whole
 * page. Once loading ends, useFilling gets the percentage and moves the ring, and without a result
 * the page offers a retry in its place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonButton } from '../../../components/button/CommonButton';
import { ProgressRing } from '../../../components/Charts/ProgressRing';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene, replaceScene } from '../../../navigations/navigation';
import { MustFit } from '../../../platform/mustFit';
import { IsAndroid } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { getQuizResult, saveUserAnswer } from '../../../state/medicalEnglish/actions';
import type { RootState } from '../../../state/rootReducer';
import { FontStyles } from '../../../theme/fonts';
import { useNativeDriver } from '../../../theme/motion';
import { ThemeColors } from '../../../theme/palette';
import { createStyles, styleVariable } from '../../../theme/styleSheet';
import { useReconnected } from '../../../utils/useReconnected';
import { ResultWordList } from './ResultWordList';

/**
 * Side of the ring and its card, and also the scroll distance over which the card fades on
 * Android.
 */
const RING = 156;
/**
 * Milliseconds before the ring starts to fill.
 */
const REST = 300;
/**
 * Milliseconds between two steps of the filling.
 */
const STEP = 30;
/**
 * The upper bound of one step, as a share of the full ring. Steps average half of it, so a score
 * of 80% takes about nine steps and never fewer than five.
 */
const LARGEST_STEP = 0.2;

/** Fills the ring in small uneven steps once the result is there. */
function useFilling(percent?: number) {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    // No percentage means loading or no result: no timer starts and the ring stays as it is.
    if (percent === undefined) return;
    // The score counts from 0 to 100, the ring from 0 to 1.
    const end = percent / 100;
    let done = 0;
    let timer: ReturnType<typeof setTimeout>;
    const fill = () => {
      // The cap makes the last step land exactly on the score, which also ends the loop. With an
      // end of 0.8, a step of 0.12 from 0.72 would reach 0.84 and is cut to 0.8. A score of 0 ends
      // after the first call.
      done = Math.min(end, done + LARGEST_STEP * Math.random());
      setProgress(done);
      if (done < end) timer = setTimeout(fill, STEP);
    };
    timer = setTimeout(fill, REST);
    // The variable holds the latest timer, so this stops the chain wherever it is when the score
    // changes or the screen goes away.
    return () => clearTimeout(timer);
  }, [percent]);
  return progress;
}

/**
 * Makes no new quiz: the exam scene takes up the words that the store still holds.
 */
const tryAgain = () => {
  analytics.onEvent('tab_quiz_try_again');
  replaceScene('medWordExam');
};

/**
 * The frame shared by the loader and the result. In the dark theme both ends of the gradient are
 * the same colour, which gives a plain ground.
 */
function Ground({ children }: { children: ReactNode }) {
  const isDark = checkIsDark(useTheme());
  // The gradient takes real colours, not the $ names that the style sheets understand, so the name
  // is resolved here on each render.
  const ground = styleVariable('$backgroundColor') as string;
  return (
    <LinearGradient colors={[isDark ? ground : '#D6F5FC', ground]} style={styles.page}>
      <CommonNavBar title={strings('medWord.result')} showShadowStyle={false} containerStyle={styles.clear} />
      {children}
    </LinearGradient>
  );
}

/** How a quiz went, and which words were known. */
export default function MedWordResult({ QuizId }: { QuizId: string }) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const loading = useSelector(({ medicalEnglish }: RootState) => medicalEnglish.loading);
  const answers = useSelector(({ medicalEnglish }: RootState) => medicalEnglish.examAnswers);
  const result = useSelector(({ medicalEnglish }: RootState) => medicalEnglish.examResult);
  const progress = useFilling(loading ? undefined : result?.QuizResult);
  // The initializer runs once, so all renders share one animated value and scrolling updates it
  // without setting state.
  const [scrolled] = useState(() => new Animated.Value(0));
  const tryToGetResult = () => {
    // Serves the retry row and the reconnect hook alike, so it must do nothing while a request
    // runs or once the result is there.
    if (loading || result) return;
    // Answers kept for this very quiz are sent again, as they may not have arrived. Answers of
    // another quiz, or none, mean that the result can only be fetched by its id.
    dispatch(answers?.QuizId === QuizId ? saveUserAnswer(answers) : getQuizResult({ qId: QuizId }));
  };
  useReconnected(tryToGetResult, { isSending: true });
  // This return stands below all the hooks, so their order is the same with and without the
  // loader.
  if (loading) {
    return (
      <Ground>
        <LoadingView containerStyle={styles.clear} />
      </Ground>
    );
  }

  const shareResult = () => {
    openScene('shareQuizResult', { QuizId });
    analytics.onEvent('tab_quiz_share_result');
  };
  // On Android the card fades as it scrolls away: opacity 1 at the top, 0.5 after 78 points and 0
  // from 156 on. The clamp keeps it from leaving that range, for instance when the offset is
  // negative.
  const opacity = IsAndroid()
    ? scrolled.interpolate({ inputRange: [0, RING], outputRange: [1, 0], extrapolate: 'clamp' })
    : 1;
  // Without a result the score is a dash, sharing is disabled and the retry row appears. Both word
  // lists draw nothing then, because their counts are undefined.
  return (
    <Ground>
      <Animated.ScrollView
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver })}
      >
        <Animated.View style={[styles.card, { opacity }]}>
          <MustFit value>
            <View style={styles.disc}>
              <Text testID="quiz_result" style={styles.percent}>
                {result?.QuizResult ?? '–'}
                {result && <Text style={styles.sign}>%</Text>}
              </Text>
              <Text style={styles.accuracy}>{strings('medWord.accuracy')}</Text>
            </View>
          </MustFit>
          <View style={styles.ring}>
            <ProgressRing done={progress} size={RING} thickness={3} />
          </View>
        </Animated.View>
        <Text style={styles.finished}>{strings('medWord.finished')}</Text>
        <View style={styles.buttons}>
          <CommonButton
            testID="quiz_try_again"
            buttonTheme={BUTTON_THEME.default}
            containerStyle={styles.button}
            onPress={tryAgain}
          >
            {strings('medWord.try_again')}
          </CommonButton>
          <CommonButton testID="quiz_share" disabled={!result} containerStyle={styles.button} onPress={shareResult}>
            {strings('common.share')}
          </CommonButton>
        </View>
        {!result && <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={tryToGetResult} />}
        <ResultWordList
          text={strings('medWord.wrong_word')}
          number={result?.FalseCount}
          total={result?.TotalCount}
          data={result?.FalseList}
        />
        <ResultWordList
          text={strings('medWord.correct_word')}
          number={result?.CorrectCount}
          total={result?.TotalCount}
          data={result?.CorrectList}
        />
      </Animated.ScrollView>
    </Ground>
  );
}

/**
 * The disc is white in both themes, so the texts on it use fixed palette colours and not theme
 * names. It sits 8 points inside the card, which leaves the ring of thickness 3 visible around it.
 */
const styles = createStyles({
  page: { flex: 1 },
  clear: { backgroundColor: 'transparent' },
  content: { paddingBottom: 40 },
  card: { alignSelf: 'center', width: RING, height: RING, marginTop: 16 },
  disc: {
    position: 'absolute',
    inset: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RING / 2,
    backgroundColor: ThemeColors.white,
  },
  ring: { position: 'absolute', inset: 0 },
  percent: { ...FontStyles.style.bold, fontSize: 36, lineHeight: 44, color: ThemeColors.black },
  sign: { fontSize: 18 },
  accuracy: { marginTop: 2, fontSize: 13, lineHeight: 18, color: ThemeColors.common },
  finished: {
    marginTop: 16,
    ...FontStyles.style.bold,
    fontSize: 18,
    lineHeight: 24,
    textAlign: 'center',
    color: '$fontColor',
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 16 },
  button: { flex: 0, width: '33.3%', height: 44, borderRadius: 22 },
});
