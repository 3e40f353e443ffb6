import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomButtonView } from '../../../components/button/BottomButtonView';
import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { MedWordCard } from '../../../components/MedicalEnglish/MedWordCard';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { share } from '../../../components/ShareAction/ShareAction';
import { HtmlWebView } from '../../../components/WebView/HtmlWebView';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { WEBVIEW_TYPE } from '../../../services/constants/content';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { academyType } from '../../../state/academy/contentTypes';
import * as english from '../../../state/medicalEnglish/actions';
import type { MedWord, MedWordDetail as Detail, MedWordDetailParams } from '../../../state/medicalEnglish/medWord';
import { quietly } from '../../../state/requests';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { getBookmarkProps } from '../../../utils/bookmarkButtons';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useBookmark } from '../../../utils/useBookmark';
import { ExampleCard } from './ExampleCard';
import { Interpretation } from './Interpretation';
import { RelatedWord } from './RelatedWord';
import { sectionStyles } from './sectionStyles';

interface Page {
  word: Detail;
  related: readonly MedWord[];
}

/** A shorter source is nothing but an empty paragraph. */
const EMPTY_SOURCE = 7;
/** Paragraphs would stand apart from each other. */
const withoutParagraphs = (html: string) => html.replaceAll('<p>', '<div>').replaceAll('</p>', '</div>');

const openZone = () => openScene('medicalEnglish');

/** Loads the word. Opening a word counts as learning it, so lists and counts are updated. */
function useWord(id: string, actionHandler: MedWordDetailParams['actionHandler']) {
  const dispatch = useDispatch();
  useBeforePaint(() => void dispatch(english.setAudioPlayingLink()), id);
  return useApiRequest(async (): Promise<Page | null> => {
    const [word, related] = await Promise.all([api.getMedWordDetail({ mId: id }), api.getRelatedMedWords({ mId: id })]);
    if (!word) return null;
    dispatch(quietly(english.getLearnedWordsNumber()));
    dispatch(english.syncMedWord(word));
    actionHandler?.({ FeedItemId: id, NewsFeedViewCount: word.NewsFeedViewCount });
    return { word, related: related?.MedWords ?? [] };
  }, id);
}

/** The page of one word of medical English. */
export default function MedWordDetail({ kqvId, mId = '', hideRightBtn, actionHandler }: MedWordDetailParams) {
  const isDark = checkIsDark(useTheme());
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const request = useWord(kqvId || mId, actionHandler);
  const word = request.data?.word;
  const bookmark = useBookmark(academyType.MedWord, word?.kqvId, word);

  const shareWord = () => {
    if (!word) return;
    void share(word, {
      isSelf: true,
      shareType: SHARE_TYPE.MedWordDetail,
      shareSocial: (report) => dispatch(english.shareMedWordSocial({ ...report, MedWordId: word.kqvId })),
    });
    analytics.onEvent('num_tap_word_detail_share');
  };

  const renderPage = ({ word: shown, related }: Page) => (
    <ScrollView contentContainerStyle={styles.content}>
      <MedWordCard
        Word={shown.Word}
        PhoneticAlphabet={shown.PhoneticAlphabet}
        Translation={shown.Translation}
        Pronunciation={shown.Pronunciation}
        NewsFeedViewCount={shown.NewsFeedViewCount}
        showAll
        soundWidth={width - 32}
        style={[sectionStyles.section, styles.word]}
        wordStyle={styles.wordText}
      />
      <Interpretation Explanation={shown.Explanation} Formation={shown.Formation} />
      <ExampleCard
        Examples={shown.Examples}
        ImageFileName={shown.ImageFileName}
        ImageDescription={shown.ImageDescription}
      />
      {(shown.Source?.length ?? 0) > EMPTY_SOURCE && (
        <HtmlWebView
          type={WEBVIEW_TYPE.MED_WORD}
          htmlContent={withoutParagraphs(shown.Source!)}
          initHeight={100}
          containerStyle={styles.source}
        />
      )}
      <RelatedWord words={related} hideRightBtn={hideRightBtn} />
      {!hideRightBtn && (
        <PressableOpacity testID="english_zone" style={styles.zone} onPress={openZone}>
          <Text style={styles.zoneText}>{strings('medWord.english_zone')}</Text>
        </PressableOpacity>
      )}
    </ScrollView>
  );
  const { medical_english, medical_english_dark } = Images.word;
  return (
    <View style={styles.page}>
      <LoadedPage
        title={strings('academy.daily_word')}
        {...(!hideRightBtn && {
          rightChild: <Picture source={isDark ? medical_english_dark : medical_english} style={styles.zoneIcon} />,
          rightLabel: strings('academy.medical_english'),
          onPressRight: openZone,
        })}
        request={request}
        renderPage={renderPage}
      />
      <BottomButtonView
        {...getBookmarkProps(bookmark.isBookmarked)}
        leftOnPress={bookmark.press}
        rightIcon={Images.word.share}
        rightText={strings('common.share')}
        rightTextStyle={styles.share}
        rightOnPress={shareWord}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { paddingBottom: 24 },
  word: { paddingVertical: 20 },
  wordText: { fontSize: 26, lineHeight: 34 },
  source: { marginTop: 8, paddingHorizontal: 16, paddingVertical: 12 },
  zone: { alignSelf: 'center', justifyContent: 'center', height: 44, marginTop: 12, paddingHorizontal: 16 },
  zoneText: { fontSize: 14, lineHeight: 20, color: '$btnTheme' },
  zoneIcon: { width: 24, height: 24 },
  share: { color: '$fontColor2' },
});
