/*
 * Shows the members who are interested in the meetup given by mId, as a scrolling list under a
 * navigation bar. The screen fetches nothing by itself: it hands the request function and its
 * parameters to the list, along with a way to draw a row and a way to key it. A press on a row
 * leads to the detail scene of that member.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { InfoCard } from '../../components/Connection/InfoCard';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CommonList } from '../../components/List/CommonList';
import { ItemSeparatorComponent } from '../../components/List/ItemSeparatorComponent';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { createStyles } from '../../theme/styleSheet';

/**
 * Standing outside the component, this stays the same function on each render, so it is no
 * dependency of the row renderer.
 */
const openMember = ({ MemberId }: MemberSummary) => openScene('friendDetail', { id: MemberId });
const keyOf = ({ MemberId }: MemberSummary) => MemberId;

export default function MeetupInterestedList({ mId }: { mId: string }) {
  useTheme();
  const language = useLanguage();
  // Keeps its identity until the language changes, since everything else it uses is a module
  // constant.
  const renderRow = useCallback(
    ({ item }: { item: MemberSummary }) => (
      <InfoCard data={item} language={language} customerStyle={styles.member} onPress={openMember} />
    ),
    [language],
  );
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('meetup.interested')} />
      <CommonList<MemberSummary>
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        testID="interested_list"
        requestFunc={api.getMeetupParticipants}
        requestParams={{ mId }}
        renderItem={renderRow}
        keyExtractor={keyOf}
        ItemSeparatorComponent={ItemSeparatorComponent}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  member: { paddingHorizontal: 16, paddingTop: 16 },
});
