/*
 * Lays out the home page of medical English as a column of sections. The page starts four requests
 * when it opens and again on a pull to refresh, and their results come back through the
 * medicalEnglish slice of the store, from which the sections get their data as props. The word
 * categories and the featured columns draw nothing when their lists are empty, so the page can be
 * shorter than its code suggests.
 */
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Refresh } from '../../../components/List/Refresh';
import { useStoreRequests } from '../../../components/LoadedPage/useStoreRequest';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withNewDay } from '../../../hoc/withNewDay';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { strings } from '../../../services/translations';
import * as english from '../../../state/medicalEnglish/actions';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { CheckInCard } from './CheckInCard';
import { ClinicalDialogue } from './ClinicalDialogue';
import { FeaturedColumn } from './FeaturedColumn';
import { WordCategory } from './WordCategory';
import { WordQuiz } from './WordQuiz';

/** The home of medical English. */
function MedicalEnglish() {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const request = useStoreRequests();
  // Takes the whole slice, so a change to any part of it renders the page again.
  const zone = useSelector(({ medicalEnglish }: RootState) => medicalEnglish);
  // Serves both the opening of the page and the pull to refresh. The refresh control is given
  // refreshing as false throughout; the loading flags in the slice are what tell the dialogues and
  // the columns that a request is under way.
  const load = () =>
    request(
      english.getCheckedInInfo(),
      english.getMedWordEventList(),
      english.getClinicalDialogues(),
      english.getFeaturedColumnsEventsList(),
    );
  useBeforePaint(load);

  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('academy.medical_english')} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<Refresh refreshing={false} onRefresh={load} />}
      >
        <CheckInCard totalDays={zone.totalDays} totalWords={zone.totalWords} todayStatus={zone.todayStatus} />
        <WordQuiz language={language} />
        <WordCategory data={zone.medWordCategory} language={language} />
        <ClinicalDialogue
          loading={zone.loadingClinicalDialogues}
          data={zone.clinicalDialogues}
          tId={zone.clinicalDialoguesTagId}
          language={language}
          isDark={isDark}
        />
        <FeaturedColumn
          loading={zone.loadingFeaturedColumnsEventsList}
          data={zone.featuredColumnsEventsList}
          language={language}
        />
      </ScrollView>
    </View>
  );
}

/**
 * The plain function is not exported, so an import, the test's included, gets the page inside both
 * wrappers, with withNoInternet outermost.
 */
export default withNoInternet(withNewDay(MedicalEnglish));

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' }, content: { paddingBottom: 40 } });
