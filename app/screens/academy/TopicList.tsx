/*
 * Lists academy topics page by page and opens a topic when its row is pressed. The topics, the
 * skip for the next page and the loading flags come from the store, while the outcome of the last
 * request is kept in the component. `load` serves the first read, a refresh and further pages:
 * without an argument it starts from the beginning, with the stored skip it continues.
 */
import { useCallback, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { bannerPicture } from '../../components/Banner/bannerPicture';
import { LinesPlaceholder } from '../../components/CustomPlaceholder/LinesPlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture } from '../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openSpot } from '../../navigations/openSpot';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getAcademyTopics } from '../../state/academy/actions';
import type { SpotEvent } from '../../state/feeds/spotEvent';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

const { LOADING, IDLE, FINISH, FAILED } = LIST_PAGE_STATUS;
/**
 * A query that asks the image store for a copy resized to a height of 164. It is added to the
 * address as it stands, so the address must not already carry a query of its own.
 */
const SMALL = '?x-oss-process=image/resize,limit_0,h_164';

function TopicRow({ topic, language }: { topic: SpotEvent; language: Language }) {
  // A topic without a picture gets the bundled logo, and the resize query is left off.
  const icon = bannerPicture(topic, language);
  return (
    <TouchableHighlightEx onPress={() => openSpot(topic, language)}>
      <View style={styles.row}>
        <View style={styles.head}>
          <Picture source={icon ? icon + SMALL : Images.tag.tag_logo} style={styles.icon} />
          <Text numberOfLines={1} style={styles.title}>
            {inEitherLanguage(topic.Title, language)}
          </Text>
        </View>
        <Text numberOfLines={1} style={styles.description}>
          {inEitherLanguage(topic.Description, language)}
        </Text>
      </View>
    </TouchableHighlightEx>
  );
}
const keyOf = ({ kqvId }: SpotEvent) => kqvId;

/** The topics that editors have chosen for the academy. */
export default function TopicList({ title }: { title?: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const topics = useSelector(({ academy }: RootState) => academy.academyTopics);
  const skip = useSelector(({ academy }: RootState) => academy.topicSkip);
  const isLoading = useSelector(({ academy }: RootState) => academy.loadingTopic);
  const canLoadMore = useSelector(({ academy }: RootState) => academy.canLoadMoreTopic);
  // The store's loading flags do not tell a failure from an end of the list, so the failure is
  // remembered here.
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(
    async (from?: number) => {
      // The test is for `undefined` and not for a falsy value, so a skip of 0 is still passed on
      // as a skip.
      const request = from === undefined ? getAcademyTopics() : getAcademyTopics({ skip: from });
      // Set after each request, so a later success clears an earlier failure.
      setFailed((await ask(dispatch, request)) === 'failed');
    },
    [dispatch],
  );
  useBeforePaint(() => void load());

  // The function changes only with the language, so other renders of the page hand the list the
  // same renderer.
  const renderRow = useCallback(
    ({ item }: { item: SpotEvent }) => <TopicRow topic={item} language={language} />,
    [language],
  );
  // The order of the status cases matters. Loading comes first, so a retry after a failure shows
  // as loading; a failure comes before `canLoadMore`, so it is not hidden by the idle state.
  // `FINISH` remains when nothing is loading, nothing failed and no more can be loaded.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={title || strings('feeds.topics')} />
      <CustomFlatList
        skeleton={<LinesPlaceholder />}
        data={topics}
        keyExtractor={keyOf}
        renderItem={renderRow}
        status={isLoading ? LOADING : hasFailed ? FAILED : canLoadMore ? IDLE : FINISH}
        onEndReached={() => void load(skip)}
        onRefresh={() => void load()}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: { marginHorizontal: 16, paddingVertical: 14, borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  head: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 16, height: 16, marginRight: 8, borderRadius: 4 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  description: { marginTop: 6, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
