/*
 * Draws a header and a banner in the current language; pressing the banner opens the quiz scene by
 * way of authDecorator.
 */
import { useWindowDimensions } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { authDecorator } from '../../../navigations/authDecorator';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { ContentHeader } from './ContentHeader';

/**
 * Depends on no props, so it is wrapped once for the module and not on each render. The event is
 * sent inside the wrapped function, after openScene, so it is counted only when authDecorator lets
 * the function run.
 */
const begin = authDecorator(() => {
  openScene('medWordQuiz');
  analytics.onEvent('page_quiz_start_view');
});

/** The way to the quizzes. */
export function WordQuiz({ language = Language.ZH }: { language?: Language }) {
  // Leaves 16 on each side. The height keeps the ratio of 343 to 85, so a window 375 wide gives a
  // banner of 343 by 85.
  const width = useWindowDimensions().width - 32;
  return (
    <>
      <ContentHeader language={language} title={strings('medWord.word_quiz')} />
      <PressableOpacity
        testID="medical_english_begin_test"
        accessibilityLabel={strings('medWord.word_quiz')}
        opacity={0.8}
        style={styles.banner}
        onPress={begin}
      >
        <Picture source={Images.word.quiz_banner[language]} style={{ width, height: (85 * width) / 343 }} />
      </PressableOpacity>
    </>
  );
}

const styles = createStyles({ banner: { alignSelf: 'center' } });
