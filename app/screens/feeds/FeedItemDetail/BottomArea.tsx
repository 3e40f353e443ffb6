import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { InputComment } from '../../../components/Comment/InputComment';
import type { PressCount } from '../../../components/FeedCard/FeedBottomAction';
import { FeedDetailBottom } from './FeedDetailBottom';
import { share } from '../../../components/ShareAction/ShareAction';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { Announcement } from '../../../platform/Announcement';
import { strings } from '../../../services/translations';
import { like, shareSocial, unLike } from '../../../state/feeds/actions';
import { FeedLike, KOL } from '../../../state/feeds/feedEnums';
import { likeArticle, unLikeArticle } from '../../../state/kol/actions';
import type { RootState } from '../../../state/rootReducer';
import { createStyles } from '../../../theme/styleSheet';
import type { DetailParams } from './detailParams';
import { EducationBar } from './EducationBar';
import { useCommentText } from './useCommentText';
import type { useCommentWriter } from './useCommentWriter';
import type { useFeedItem } from './useFeedItem';

interface Props {
  params: DetailParams;
  shown: ReturnType<typeof useFeedItem>;
  writer: ReturnType<typeof useCommentWriter>;
  onWrite: (isBegun: boolean) => void;
}

/** What stands below the item: the things that can be done to it, or the bar in which a comment is written. */
export function BottomArea({ params, shown, writer, onWrite }: Props) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const userId = useSelector(({ users }: RootState) => users.userId);
  const { item } = shown;
  const { FeedItemId, fromSence, actionHandler } = params;
  const { field, send } = useCommentText(FeedItemId, writer.textKey);
  const [sentCount, setSentCount] = useState(0);
  const sendComment = async (text: string) => {
    if ((await send(text, writer.toRequest(text))) === 'done') setSentCount((count) => count + 1);
  };

  if (params.hideBottom) return null;
  if (params.isFromPatientEdu)
    return params.disableSendToPatient ? null : <EducationBar params={params} shown={shown} />;
  if (!item.Creator || !shown.hasCounts || shown.status === 'removed') return null;

  const pressCount: PressCount = (action, data) => {
    if (writer.hasJustSent()) return;
    if (action === FeedLike) {
      const { ILiked, LikeCount } = data;
      if (params.fetchType === KOL) dispatch((ILiked ? likeArticle : unLikeArticle)(FeedItemId));
      else dispatch((ILiked ? like : unLike)(FeedItemId, fromSence));
      actionHandler?.({ FeedItemId, ILiked, LikeCount }, { type: FeedLike });
    } else {
      void share(item, {
        isSelf: item.Creator?.UserId === userId,
        shareSocial: (report) => dispatch(shareSocial({ ...report, FeedItemId })),
      });
    }
  };

  return (
    <View style={styles.area}>
      <Announcement id={String(sentCount)} text={sentCount ? strings('common.sended') : ''} />
      {writer.isWriting ? (
        <InputComment
          {...field}
          maxLength={300}
          placeholder={writer.placeholder}
          testID="article_comment_input"
          onBlur={writer.close}
          addComment={(text) => void sendComment(text)}
        />
      ) : (
        <FeedDetailBottom
          data={item}
          language={language}
          takesFocus={writer.hasJustSent()}
          onPress={pressCount}
          onPressInput={() => onWrite(field.value !== '')}
          onPressBookmark={shown.sendBookmark}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  area: {
    // Its shadow lies on the item.
    zIndex: 1,
    backgroundColor: '$backgroundThirdColor',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.4,
    shadowRadius: 4,
    elevation: '$elevation',
  },
});
