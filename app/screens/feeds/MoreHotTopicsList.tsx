/*
 * Lets the member follow topics from a list whose entries and status come from the store. Both
 * ways out, the arrow in the bar and the back press, first ask for the followed topics again, so
 * that other screens reading them can catch up.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { bindActionCreators } from 'redux';
import { HotTopicList } from '../../components/Follow/HotTopicList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useLanguage } from '../../context/useLanguage';
import { popScene } from '../../navigations/navigation';
import { useBackPress } from '../../platform/useBackPress';
import { strings } from '../../services/translations';
import { addHistoryType, followHotTag, getFollowHotTags, getHotTag } from '../../state/feeds/actions';
import { quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';

/**
 * The keys become the names of the props of HotTopicList, hence the new name for followHotTag.
 */
const creators = { addHistoryType, onFollowHandler: followHotTag, getHotTag };

/** All topics that the member may want to follow. */
export default function MoreHotTopicsList() {
  useLanguage();
  const dispatch = useDispatch();
  const actions = useMemo(() => bindActionCreators(creators, dispatch), [dispatch]);
  // The selector builds a new object each time; without shallowEqual every change in the store
  // would render the screen again.
  const topics = useSelector(
    ({ feeds: { hotTagList, hotTagStatus } }: RootState) => ({ hotTagList, hotTagStatus }),
    shallowEqual,
  );

  /** The followed topics may be others now. */
  const refreshFollowed = () => void dispatch(quietly(getFollowHotTags()));
  useBackPress(() => {
    refreshFollowed();
    // False leaves the press to its usual handling, so nothing is popped here.
    return false;
  });
  // The scene closes at once and does not wait for the request.
  const leave = () => {
    refreshFollowed();
    popScene();
  };

  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('feeds.more_topics')} onPressLeft={leave} />
      <HotTopicList {...topics} {...actions} />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundThirdColor' } });
