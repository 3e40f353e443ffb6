import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { api } from '../../services/api';
import { BUTTON_THEME } from '../../services/constants/controls';
import { getLanguage, strings } from '../../services/translations';
import type { FeedQuery } from '../../state/feeds/actions';
import type { HotTag } from '../../state/tag/tagRecords';
import { createStyles } from '../../theme/styleSheet';
import { getChangeHotTagsInfo } from '../../utils/hotTags';
import { CheckBoxWrapper } from '../button/CheckBoxWrapper';
import { CommonButton } from '../button/CommonButton';
import { MaskedModal } from '../Modal/MaskedModal';
import { popUpStyles } from '../Overlay/popUpStyles';
import type { PopUpProps } from '../Overlay/showPopUp';
import { showError } from '../../utils/rootToast';
import { SelectHotPicsScrollView } from './SelectHotPicsScrollView';

const OFFERED = 100;
const LEAST = 3;

/** The topics that the member follows already, filled up with others to the least number. */
function preselect(topics: HotTag[]) {
  const followed = topics.filter(({ Following }) => Following);
  const others = topics.filter(({ Following }) => !Following).slice(0, Math.max(0, LEAST - followed.length));
  return new Set([...followed, ...others].map(({ TagId }) => TagId));
}

function SelectAllHotTagsRadio({ isCheckAll, onPress }: { isCheckAll: boolean; onPress: () => void }) {
  return (
    <View style={styles.all}>
      <CheckBoxWrapper isChecked={isCheckAll} rightText={strings('feeds.select_all')} onClick={onPress} />
    </View>
  );
}

/** Confirms the choice, or says how much is missing. */
function SelectHotTopicBtn({ canSave, onPress }: { canSave: boolean; onPress: () => void }) {
  return (
    <CommonButton
      testID="hot_topics_save"
      disabled={!canSave}
      disabledTheme={BUTTON_THEME.disabled}
      containerStyle={styles.button}
      onPress={onPress}
    >
      {canSave ? strings('common.confirm') : strings('feeds.select_more_three_topics')}
    </CommonButton>
  );
}

export interface SelectHotTopicsProps extends PopUpProps {
  /** Fetch anew what the choice changes. */
  getFollowHotTags?: () => void;
  getFollowFeedList?: (query: FeedQuery) => void;
}

/** Asks the member to follow at least three topics. It closes only with a choice. */
export function SelectHotTopics({
  modalVisible = false,
  handleClose,
  getFollowHotTags,
  getFollowFeedList,
}: SelectHotTopicsProps) {
  const [isOpen, setOpen] = useState(modalVisible);
  const [language] = useState(getLanguage);
  const [topics, setTopics] = useState<HotTag[]>([]);
  const [chosen, setChosen] = useState(new Set<string>());
  const [canSave, setCanSave] = useState(false);
  const isCheckAll = topics.length > 0 && chosen.size === topics.length;

  /** Closes the pop-up when there are too few topics: the member could never choose enough of them. */
  const leave = useEffectEvent(() => {
    setOpen(false);
    handleClose?.();
  });
  useEffect(() => {
    const load = async () => {
      const { Tags = [] } = (await api.getHotTag({ take: OFFERED })) as { Tags?: HotTag[] };
      if (Tags.length < LEAST) {
        leave();
        return;
      }
      setTopics(Tags);
      setChosen(preselect(Tags));
      setCanSave(true);
    };
    load().catch((error) => {
      showError(error);
      leave();
    });
  }, []);

  const choose = (ids: Set<string>) => {
    setChosen(ids);
    setCanSave(ids.size >= LEAST);
  };
  const toggle = (id: string) => {
    const ids = new Set(chosen);
    if (!ids.delete(id)) ids.add(id);
    choose(ids);
  };
  const save = async () => {
    setOpen(false);
    try {
      const { followTagIds = [], unFollowTagIds = [] } = getChangeHotTagsInfo(
        topics.map(({ TagId, Following }) => ({ TagId, isFollow: Following })),
        topics.map(({ TagId }) => ({ TagId, isFollow: chosen.has(TagId) })),
      );
      if (followTagIds.length) await api.followTags({ TagIds: followTagIds });
      if (unFollowTagIds.length) await api.unfollowTags({ TagIds: unFollowTagIds });
      getFollowHotTags?.();
      getFollowFeedList?.({ skip: 0, rf: true });
    } catch (error) {
      showError(error);
    } finally {
      handleClose?.();
    }
  };

  return (
    <MaskedModal
      visible={isOpen}
      animationType="fade"
      label={strings('feeds.follow_more_interested_topics')}
      style={[popUpStyles.mask, styles.mask]}
    >
      <View style={[popUpStyles.card, styles.card]}>
        <Text accessibilityRole="header" style={[popUpStyles.title, styles.title]}>
          {strings('feeds.follow_more_interested_topics')}
        </Text>
        <SelectHotPicsScrollView topics={topics} chosen={chosen} language={language} onToggle={toggle} />
        <SelectAllHotTagsRadio
          isCheckAll={isCheckAll}
          onPress={() => choose(new Set(isCheckAll ? [] : topics.map(({ TagId }) => TagId)))}
        />
        <SelectHotTopicBtn canSave={canSave} onPress={() => void save()} />
      </View>
    </MaskedModal>
  );
}

const styles = createStyles({
  mask: { padding: 24 },
  card: {
    width: '100%',
    maxWidth: 360,
    maxHeight: '85%',
    padding: 20,
  },
  title: { marginBottom: 16 },
  all: { alignSelf: 'flex-start', marginVertical: 18 },
  button: { flex: 0, height: 44, borderRadius: 22 },
});
