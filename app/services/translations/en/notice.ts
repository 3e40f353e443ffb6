export const notice = {
  notice: 'Notification',
  verification_notice: 'Verification Notice',
  page_notice: 'Feed Notice',
  permission_change: 'Permission Change Notice',
  group_notice: 'Organization Notice',
  notification: 'Notice',
  notificationMsg:
    'Closing the Notice will miss chat messages and responses to the applications of opportunities. Suggest to open the notice!',
  openNow: 'Open now',
  learning_remind: 'Learning Reminder',
  learning_summary: 'Learning Summary',
  featured: 'Featured',
  subscription_messages: 'Subscription messages',
  broad_cast_remind: 'Live broadcast reminder',
};
