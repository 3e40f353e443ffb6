/*
 * Shows the chat list and the notifications as two tabs, chats first. The mark on the second tab
 * follows hasNewBellAlerts in the store.
 */
import { useSelector } from 'react-redux';
import { ChatList } from '../../components/Chat/ChatList';
import { TabViewNavbar } from '../../components/ScrollableTabView/TabViewNavbar';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import Notification from './Notification';

/**
 * Rendered without a routeName, so the list leaves out its own navigation bar. It stands outside
 * the screen so that its type stays the same and the tab is not mounted afresh on each render.
 */
const NotificationList = () => <Notification />;

/** The member's chats and notifications side by side. */
export default function MessagesHome() {
  const language = useLanguage();
  const hasNewBellAlerts = useSelector(({ notification }: RootState) => notification.hasNewBellAlerts);
  const types = [
    { key: 'chat', title: strings('chat.chat'), testID: 'chat_tab', component: ChatList },
    {
      key: 'notice',
      title: strings('notice.notice'),
      testID: 'notice_tab',
      component: NotificationList,
      hasAlert: hasNewBellAlerts,
    },
  ];
  return <TabViewNavbar types={types} locked language={language} />;
}
