import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { COMMENT_TYPE, COMMENTOR_TYPE, FeedEntityType } from '../../state/feeds/feedEnums';
import type { MemberComment } from '../../state/feeds/feedComment';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { formatTime } from '../../utils/datePatterns';
import { setOssImageSize } from '../../utils/setOssImageSize';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { UserAvatar } from '../UserAvatar';
import { postPicture } from '../../utils/postPicture';

interface Props {
  item: MemberComment;
  language: Language;
  /** Whose comments these are. */
  memberId: string;
}

function pictureOf({
  EntityType,
  CoverImageFileName,
  PictureFileNames,
  FeedItemGroupId: GroupId,
  DateBucket,
}: MemberComment) {
  const name = EntityType === FeedEntityType.Article ? CoverImageFileName : PictureFileNames?.[0];
  if (!name) return Images.common.link_icon_news;
  return postPicture({ GroupId, DateBucket }, name) + setOssImageSize(100, 100, 'png');
}

function openAnswered({ CommentorType, Institution, MemberId }: NonNullable<MemberComment['RepComment']>) {
  if (CommentorType === COMMENTOR_TYPE.Institution) {
    if (Institution) openScene('groupDetail', { gId: Institution.Id });
  } else if (MemberId) openScene('friendDetail', { id: MemberId });
}

/** A comment that a member wrote, with a glimpse of what it is about. */
export const UserComments = memo(function UserComments({ item, language, memberId }: Props) {
  useTheme();
  const { CommentType, CommentorDisplayName, RepComment, FeedItemId } = item;
  const isReply = CommentType === COMMENT_TYPE.Recomment;
  const openWriter = () => openScene('friendDetail', { id: memberId });
  const answeredName =
    RepComment?.CommentorType === COMMENTOR_TYPE.Institution
      ? RepComment.Institution?.Name
      : RepComment?.CommentorDisplayName;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <UserAvatar
          avatar={item.CommentorId}
          avatarVersion={item.CommentorAvatarVersion}
          userStatus={item.CommentorStatus}
          type={item.CommentorType}
          name={CommentorDisplayName}
          avatarStyle={styles.avatar}
          onAvatarPress={openWriter}
        />
        <View style={styles.texts}>
          <View style={styles.names}>
            <PressableOpacity hitSlop={8} onPress={openWriter}>
              <Text numberOfLines={1} style={[styles.name, styles.writer]}>
                {inEitherLanguage(CommentorDisplayName, language)}
              </Text>
            </PressableOpacity>
            <Text style={styles.action}>{isReply ? strings('feeds.replied') : strings('feeds.commented')}</Text>
            {isReply && RepComment && (
              <PressableOpacity hitSlop={8} style={styles.answered} onPress={() => openAnswered(RepComment)}>
                <Text numberOfLines={1} style={styles.name}>
                  {inEitherLanguage(answeredName, language)}
                </Text>
              </PressableOpacity>
            )}
          </View>
          <Text style={styles.time}>{formatTime(item.CreatedDate, 'yyyy.MM.dd hh:mm:ss')}</Text>
        </View>
      </View>
      <Text numberOfLines={3} style={styles.text}>
        {item.Text}
      </Text>
      <PressableOpacity
        testID="commented_item"
        style={styles.about}
        onPress={() => openScene('feedItemDetail', { FeedItemId })}
      >
        <Picture source={pictureOf(item)} contentFit="cover" style={styles.picture} />
        <Text numberOfLines={2} style={styles.description}>
          {item.EntityType === FeedEntityType.Article ? item.Title : item.ContentSummary}
        </Text>
      </PressableOpacity>
    </View>
  );
});

const styles = createStyles({
  card: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  head: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, marginLeft: 10 },
  names: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$fontColor2' },
  writer: { maxWidth: 100 },
  answered: { flexShrink: 1 },
  action: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  time: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  text: { marginTop: 12, fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  about: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    padding: 8,
    borderRadius: 4,
    backgroundColor: '$f7AndFifthColor',
  },
  picture: { width: 36, height: 36, borderRadius: 2 },
  description: { flex: 1, marginLeft: 10, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
});
