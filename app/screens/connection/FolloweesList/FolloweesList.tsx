/*
 * Shows what a member follows under three tabs, with the total in the title. The selected index is
 * the only local state; it picks both the highlighted tab and the list below it. Each list fetches
 * for itself from `mId`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { FollowsFetch } from '../../../components/Connection/FollowsFetch';
import { OpportunityListTab } from '../../../components/Control/OpportunityListTab';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { FollowType } from '../../../state/connection/connectionEnums';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import { FollowGroupList } from './FollowGroupList';
import { FollowTagList } from './FollowTagList';

interface Props {
  mId: string;
  /** How many there are, of all three kinds. */
  num: number;
  /** The signed-in member's own list, whose number follows each press. */
  isSelf?: boolean;
}

/** What a member follows: people, institutions and topics. */
export default function FolloweesList({ mId, num, isSelf }: Props) {
  useTheme();
  useLanguage();
  // Preferred for the member's own list, with `num` as the fallback until the store has a value. A
  // stored 0 counts as a value: with `num` 5 and `ownNum` 0 the title says 0. For other members
  // `num` is used throughout.
  const ownNum = useSelector(({ connection }: RootState) => connection.summary.FolloweeNum);
  const [selectedIndex, select] = useState(0);
  // The order must match the tab labels below, since both are addressed by the same index. Only
  // the chosen element is rendered, so changing tabs unmounts the previous list, and a list is not
  // mounted before its tab is first selected.
  const lists = [
    <FollowsFetch key="people" followType={FollowType.GetFollowees} mId={mId} />,
    <FollowGroupList key="institutions" mId={mId} />,
    <FollowTagList key="topics" mId={mId} />,
  ];
  return (
    <View style={styles.page}>
      <CommonNavBar
        title={strings('contact.followees_title', { num: isSelf ? (ownNum ?? num) : num })}
        showShadowStyle={false}
      />
      <OpportunityListTab
        values={[strings('common.user'), strings('userInfo.institution'), strings('common.topic')]}
        selectedIndex={selectedIndex}
        onTabPress={select}
      />
      {lists[selectedIndex]}
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
