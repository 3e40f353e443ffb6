/*
 * Shows the member's own meetups on two pages, those still open and those that are over. One page
 * number drives both the tab bar and the pager, so a press on a tab and a swipe end in the same
 * state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { BellAlertTabBar } from '../../components/ScrollableTabView/BellAlertTabBar';
import { Pager } from '../../components/ScrollableTabView/Pager';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { MeetupList } from './MeetupList';

/** The meetups that the member is interested in. */
export default function MyMeetup() {
  useTheme();
  useLanguage();
  const [page, setPage] = useState(0);
  // The order has to match the pager's children, as both are addressed by the same index: 0 is
  // open, 1 is closed.
  const tabs = [
    { title: strings('meetup.open'), testID: 'my_meetup_open' },
    { title: strings('meetup.closed'), testID: 'my_meetup_closed' },
  ];
  // The past values are strings on purpose of the list's check: 'false' is truthy and gets sent,
  // while a boolean false would be left out of the request.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('meetup.my_conferences')} showShadowStyle={false} />
      <BellAlertTabBar types={tabs} activeTab={page} goToPage={setPage} underlineStyle={styles.underline} />
      <Pager page={page} onChangePage={setPage}>
        <MeetupList key="open" requestFunc={api.getMyFollowedMeetups} past="false" topSpace={16} />
        <MeetupList key="closed" requestFunc={api.getMyFollowedMeetups} past="true" topSpace={16} />
      </Pager>
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  underline: { width: 32, height: 3, borderRadius: 1.5, backgroundColor: '$themeColor' },
});
