import { MESSAGE_TYPE } from '../../services/constants/push';
import { type BellAlert, EntityType } from '../../state/notifications/bellAlert';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { InstitutionLogo } from '../InstitutionLogo';
import { Picture } from '../Picture/Picture';
import { UserAvatar } from '../UserAvatar';

const pictures = Images.notification;

const byKind = new Map([
  [MESSAGE_TYPE.SUBSCRIPTION as string, pictures.subscribe_notification],
  [MESSAGE_TYPE.SUMMARY_LEARN_UPTODATE, pictures.notice_icon_learn],
]);

const ofFeedItems = new Map([
  [MESSAGE_TYPE.GROUP_FEED as string, pictures.icon_alert_organization],
  [MESSAGE_TYPE.TRIGGER_BELL_ALERT, pictures.message_icon_news],
  [MESSAGE_TYPE.FEED_ITEM_RECOMMEND, pictures.message_recommend],
  [MESSAGE_TYPE.DELETE_COMMENT, pictures.icon_alert_system],
]);

const byEntity = new Map([
  [EntityType.Application as string, pictures.icon_alert_job],
  [EntityType.User, pictures.icon_alert_certification],
  [EntityType.System, pictures.icon_alert_system],
  [EntityType.RemindLearnUpToDate, pictures.notice_icon_learn],
  [EntityType.SummaryLearnUpToDate, pictures.notice_icon_learn],
  [EntityType.Permission, pictures.icon_alert_permissions],
  [EntityType.Group, pictures.icon_alert_organization],
  [EntityType.Opportunity, pictures.message_icon_opportunity],
  [EntityType.Course, pictures.message_icon_news],
  [EntityType.Guide, pictures.message_icon_news],
  [EntityType.MedWord, pictures.message_icon_news],
  [EntityType.Subscription, pictures.subscribe_notification],
  [EntityType.BroadCast, pictures.live_remind],
]);

/** Who has commented, liked or shared: an institution with its logo, or a member. */
function Sender({ LatestSender, Senders }: BellAlert) {
  const sender = LatestSender ?? Senders?.[0];
  const { Id, LogoFilename, LogoVersion } = sender?.Institution ?? {};
  if (Id) {
    return (
      <InstitutionLogo
        disabled
        id={Id}
        logoFilename={LogoFilename}
        logoVersion={LogoVersion}
        logoStyle={[styles.picture, styles.logo]}
      />
    );
  }
  return (
    <UserAvatar
      avatar={sender?.UserId}
      avatarVersion={sender?.AvatarVersion}
      userStatus={sender?.UserStatus}
      avatarStyle={[styles.picture, styles.avatar]}
    />
  );
}

/** The picture left on a card: by the kind of event, by what it is about, or whoever set it off. */
export function NotificationImg({ data }: { data: BellAlert }) {
  const { EntityType: entity, NotificationTypeName: kind = '' } = data;
  const isAboutFeedItem = entity === EntityType.FeedItem || entity === EntityType.Comment;
  const source = byKind.get(kind) ?? (isAboutFeedItem ? ofFeedItems.get(kind) : byEntity.get(entity));
  return isAboutFeedItem && !source ? <Sender {...data} /> : <Picture source={source} style={styles.picture} />;
}

const styles = createStyles({
  picture: { width: 40, height: 40, marginRight: 12 },
  logo: { borderRadius: 2 },
  avatar: { borderRadius: 20 },
});
