/*
 * Runs a word quiz on the words held in the store, one locked page at a time, and gathers the
 * first pick for each page in a ref. A tap in a page reaches onSelect, which notes the pick and,
 * when it is right, turns the page or calls finish. finish sends the gathered answers and puts the
 * result scene in place of this one. Without words the page shows the loader, a retry for a failed
 * quiz or an empty state, in that order of precedence.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { useAskedLeave } from '../../../components/Form/useAskedLeave';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { LoadingView } from '../../../components/LoadingView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Pager } from '../../../components/ScrollableTabView/Pager';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { popScene, replaceScene } from '../../../navigations/navigation';
import { useOpenedFrom } from '../../../navigations/useOpenedFrom';
import { analytics } from '../../../services/analytics';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import {
  clearMedWordExam,
  createWordQuiz,
  saveUserAnswer,
  setAudioPlayingLink,
} from '../../../state/medicalEnglish/actions';
import type { QuizAnswer } from '../../../state/medicalEnglish/wordQuiz';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { ExamWordItem, type WordPick } from './ExamWordItem';

/** A quiz with one word per page. Only the right translation leads on, but the first tap counts as the answer. */
export default function MedWordExam() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const { examActivity, examMedWords, examMedWordsLoading, failedQuiz } = useSelector(
    ({ medicalEnglish }: RootState) => medicalEnglish,
  );
  const openedFrom = useOpenedFrom();
  const [currentPage, setCurrentPage] = useState(0);
  // The index is the page, so the answers keep the order of the words. A ref will do, because
  // noting an answer changes nothing on the screen.
  const result = useRef<QuizAnswer[]>([]);
  // A ref changes at once, without waiting for a render, so another tap after the last right
  // answer cannot send the answers twice.
  const isOver = useRef(false);
  const leave = useAskedLeave(examMedWords.length > 0, () => dispatch(clearMedWordExam()), {
    title: '',
    message: strings('medWord.give_up'),
  });

  const finish = () => {
    isOver.current = true;
    // The same id goes out with the answers and to the result scene, which compares the two to
    // choose between sending the answers again and only fetching the result.
    const QuizId = examActivity?.QuizId ?? '';
    dispatch(saveUserAnswer({ QuizId, AnswerArray: result.current }));
    // The result takes the place of the choice of a quiz as well.
    if (openedFrom === 'medWordQuiz') popScene();
    replaceScene('medWordResult', { QuizId });
  };
  const onSelect = (page: number, { isRight, MedWordId, Answer }: WordPick) => {
    if (isOver.current) return;
    // Fills the slot only while it is empty. A wrong tap followed by the right one on page 2
    // leaves the wrong pick in slot 2.
    result.current[page] ??= { MedWordId, Answer };
    analytics.onEvent('tab_word_answer_select');
    // A wrong pick leaves the page where it is, so the member can tap again.
    if (!isRight) return;
    dispatch(setAudioPlayingLink());
    // Pages count from 0: with 10 words, page 8 leads to page 9, and a right pick on page 9 ends
    // the quiz.
    if (page < examMedWords.length - 1) setCurrentPage(page + 1);
    else finish();
  };

  const count = examMedWords.length;
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('medWord.word_quiz')}
        showShadowStyle={false}
        onPressLeft={leave}
        rightChild={<Text testID="quiz_page" style={styles.count}>{`${count ? currentPage + 1 : 0}/${count}`}</Text>}
      />
      {examMedWordsLoading ? (
        <LoadingView />
      ) : count ? (
        <Pager page={currentPage} locked onChangePage={() => undefined}>
          {examMedWords.map((item, page) => (
            <ExamWordItem
              key={item.MedWordId}
              item={item}
              isCurrent={page === currentPage}
              onSelect={(pick) => onSelect(page, pick)}
            />
          ))}
        </Pager>
      ) : failedQuiz ? (
        <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={() => dispatch(createWordQuiz(failedQuiz))} />
      ) : (
        <EmptyWithoutButton />
      )}
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  count: { fontSize: 15, lineHeight: 20, color: '$commonDarkFont2' },
});
