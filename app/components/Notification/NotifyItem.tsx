import { memo } from 'react';
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import { MESSAGE_TYPE } from '../../services/constants/push';
import { strings } from '../../services/translations';
import { type BellAlert, BellAlertStatus, EntityType } from '../../state/notifications/bellAlert';
import { createStyles } from '../../theme/styleSheet';
import { NotificationCard } from './NotificationCard';
import { NotificationContent } from './NotificationContent';

type Press = (alert: BellAlert) => void;

/** What a tap does, by what the alert is about. An alert without its handler takes no taps. */
export interface AlertHandlers {
  pressApplicationItem?: Press;
  pressFeedItem?: Press;
  pressUserItem?: Press;
  pressPermission?: Press;
  pressOpportunity?: Press;
  pressSystem?: Press;
  pressReminder?: Press;
  pressSummary?: Press;
  pressCourse?: Press;
  pressGuide?: Press;
  pressMedWord?: Press;
  pressLiveVideo?: Press;
  onPressFolded?: Press;
  onPressRight?: Press;
}

const handlerNames = new Map<string, keyof AlertHandlers>([
  [EntityType.Application, 'pressApplicationItem'],
  [EntityType.FeedItem, 'pressFeedItem'],
  [EntityType.Comment, 'pressFeedItem'],
  [EntityType.User, 'pressUserItem'],
  [EntityType.Permission, 'pressPermission'],
  [EntityType.Group, 'pressPermission'],
  [EntityType.Opportunity, 'pressOpportunity'],
  [EntityType.System, 'pressSystem'],
  [EntityType.RemindLearnUpToDate, 'pressReminder'],
  [EntityType.SummaryLearnUpToDate, 'pressSummary'],
  [EntityType.Course, 'pressCourse'],
  [EntityType.Guide, 'pressGuide'],
  [EntityType.MedWord, 'pressMedWord'],
  [EntityType.BroadCast, 'pressLiveVideo'],
]);

const featured = () => strings('notice.featured');
const learningSummary = () => strings('notice.learning_summary');
const subscriptionMessages = () => strings('academy.subscription_messages');

const NOTIFICATION_TITLE_MAP = new Map<string | undefined, () => string>([
  [MESSAGE_TYPE.TRIGGER_BELL_ALERT, featured],
  [MESSAGE_TYPE.SUBSCRIPTION, subscriptionMessages],
  [MESSAGE_TYPE.GROUP_FEED, () => strings('notice.group_notice')],
  [MESSAGE_TYPE.SUMMARY_LEARN_UPTODATE, learningSummary],
]);
const CARD_TITLE_MAP = new Map<string, () => string>([
  [EntityType.Course, featured],
  [EntityType.Guide, featured],
  [EntityType.Opportunity, featured],
  [EntityType.MedWord, featured],
  [EntityType.User, () => strings('notice.verification_notice')],
  [EntityType.Permission, () => strings('notice.permission_change')],
  [EntityType.Group, () => strings('notice.group_notice')],
  [EntityType.System, () => strings('control.app_name')],
  [EntityType.RemindLearnUpToDate, () => strings('notice.learning_remind')],
  [EntityType.SummaryLearnUpToDate, learningSummary],
  [EntityType.Subscription, subscriptionMessages],
  [EntityType.BroadCast, () => strings('notice.broad_cast_remind')],
]);
const getCardTitle = (item: BellAlert) =>
  (NOTIFICATION_TITLE_MAP.get(item.NotificationTypeName) ?? CARD_TITLE_MAP.get(item.EntityType))?.();

const TITLED_FEED_ITEMS = new Set<unknown>([
  MESSAGE_TYPE.GROUP_FEED,
  MESSAGE_TYPE.TRIGGER_BELL_ALERT,
  MESSAGE_TYPE.SUBSCRIPTION,
]);
/** Somebody has done something with a post; the card shows who, and a glimpse of the post. */
const isActivity = ({ EntityType: entity, NotificationTypeName }: BellAlert) =>
  entity === EntityType.Comment || (entity === EntityType.FeedItem && !TITLED_FEED_ITEMS.has(NotificationTypeName));

interface Props extends AlertHandlers {
  item: BellAlert;
  language: Language;
}

/** The card of an alert. */
export const NotifyItem = memo(function NotifyItem({
  item,
  language,
  onPressFolded,
  onPressRight,
  ...handlers
}: Props) {
  useTheme();
  const { NotificationTypeName: kind, Note, SubscribableTagId } = item;

  const pressItem = () => {
    if (item.folded && onPressFolded) {
      onPressFolded(item);
      return;
    }
    const name = handlerNames.get(item.EntityType);
    if (name) (handlers as AlertHandlers)[name]?.(item);
    if (SubscribableTagId) {
      analytics.onWrapperAttrEvent('tap_notification_subscribe', SubscribableTagId);
    }
  };
  const card = {
    item,
    language,
    pressItem,
    onPressRight,
    newStatus: item.Status === BellAlertStatus.New,
    showRightMenu: !item.folded || kind === MESSAGE_TYPE.REMIND_LEARN_UPTODATE,
  };

  if (!isActivity(item)) return <NotificationCard {...card} title={getCardTitle(item)} />;
  const hasNote = Note && (kind === MESSAGE_TYPE.DELETE_COMMENT || item.EntityType === EntityType.Comment);
  return (
    <NotificationCard {...card} isWhole>
      {hasNote && (
        <Text numberOfLines={2} style={styles.note}>
          {Note}
        </Text>
      )}
      <NotificationContent data={item} />
    </NotificationCard>
  );
});

const styles = createStyles({ note: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$grayDarkFont2' } });
