/*
 * Draws one comment with its author, its text or translation, and the controls to translate,
 * answer, delete or report it. It changes nothing itself: each control calls one of the
 * `CommentActions`, and the result comes back as new `commentData`. CommentList supplies these
 * actions and keeps them the same between renders, which lets `memo` skip the rows that have not
 * changed.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { FeedComment } from '../../state/feeds/feedComment';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { CommentTranslate } from './CommentTranslate';
import { CommentUser } from './CommentUser';
import { ReplyComment } from './ReplyComment';

/**
 * The one whom a comment answers, a member or an institution. Null is excluded here, so check
 * `PreCommentor` before using this type.
 */
type PreCommentor = NonNullable<FeedComment['PreCommentor']>;

export interface CommentActions {
  /**
   * May be missing. It is also withheld from CommentTranslate while the comment is being sent.
   */
  translateAction?: (commentId: string, language: string) => void;
  /** Shows the translation, or the text again. */
  checkOriginal: (commentId: string, isTranslated: boolean) => void;
  deleteComment: (comment: FeedComment) => void;
  onReport: (comment: FeedComment) => void;
  onPressComment: (comment: FeedComment) => void;
  onPressPrecommentator: (answered: PreCommentor) => void;
}

interface Props extends CommentActions {
  commentData: FeedComment;
  language: Language;
  isSelf: boolean;
}

/**
 * An `InstitutionId` decides for the institution's name, even if there is a `DisplayName` too.
 * CommentList makes the same choice when it opens the page behind the name, so the two have to
 * agree.
 */
const nameOf = ({ InstitutionId, InstitutionName, DisplayName }: PreCommentor, language: Language) =>
  inEitherLanguage(InstitutionId ? InstitutionName : DisplayName, language);

/**
 * The actions arrive as separate props, and `memo` compares each of them. A single callback made
 * anew at each render would redraw all rows.
 */
export const CommentItem = memo(function CommentItem({ commentData, language, isSelf, ...actions }: Props) {
  useTheme();
  const { kqvId, EntityType, PreCommentor, Text: text, TextTranslate, viewOriginal, CanDelete, sending } = commentData;
  // Despite its name, a true `viewOriginal` selects the translation. If there is none in this
  // language, the value is undefined and the comment's own text is shown below.
  const translation = viewOriginal ? TextTranslate?.[language] : undefined;
  // Shared by the text and the reply button, so both go through `authDecorator`. Reporting does
  // too, while deleting calls its action directly.
  const answer = authDecorator(() => actions.onPressComment(commentData));
  const report = authDecorator(() => actions.onReport(commentData));

  // The sheet has a single entry: deleting where `CanDelete` is set, otherwise reporting. Title
  // and callback belong together by position, so both arrays must test the same flag.
  const showMenu = () =>
    ActionSheet.show({
      itemTitles: [CanDelete ? strings('common.del') : strings('contact.report')],
      selectionCallbacks: [CanDelete ? () => actions.deleteComment(commentData) : report],
    });

  // A comment still being sent is faded, and has neither the menu nor an answer on pressing its
  // text. The name of the one answered is a Text inside the pressable text. Its own handler takes
  // the press, so touching the name opens that page and does not start an answer.
  return (
    <View style={[styles.comment, sending && styles.sending]}>
      <View style={styles.head}>
        <CommentUser data={commentData} language={language} />
        {!sending && (
          <PressableOpacity
            testID="comment_more"
            accessibilityLabel={strings('common.more')}
            style={styles.more}
            onPress={showMenu}
          >
            <Picture source={Images.feed.followed_more} style={styles.moreIcon} />
          </PressableOpacity>
        )}
      </View>
      <View style={styles.body}>
        <Text testID="comment_text" style={styles.text} onPress={sending ? undefined : answer}>
          {EntityType === 'Comment' && PreCommentor && (
            <>
              {strings('feeds.reply_comment')}
              <Text style={styles.name} onPress={() => actions.onPressPrecommentator(PreCommentor)}>
                {nameOf(PreCommentor, language)}
              </Text>
              ：
            </>
          )}
          {translation ?? text}
        </Text>
        <View style={styles.controls}>
          <CommentTranslate
            data={commentData}
            language={language}
            translateAction={sending ? undefined : actions.translateAction}
            pressTranslate={() => actions.checkOriginal(kqvId, true)}
            pressOriginal={() => actions.checkOriginal(kqvId, false)}
          />
          {!isSelf && <ReplyComment text={strings('feeds.reply')} onPress={answer} />}
        </View>
      </View>
    </View>
  );
});

/**
 * The button for the menu is 44 high for the finger, but its margins of -4 let it take only 36 in
 * the layout, so it adds less height to the head.
 */
const styles = createStyles({
  comment: { paddingTop: 16, paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  sending: { opacity: 0.6 },
  head: { flexDirection: 'row', alignItems: 'center' },
  more: { alignItems: 'center', justifyContent: 'center', width: 52, height: 44, marginVertical: -4 },
  moreIcon: { width: 20, height: 20 },
  // Under the name, not under the avatar.
  body: { marginTop: 6, marginLeft: 46, marginRight: 16 },
  text: { fontSize: 15, lineHeight: 22, color: '$fontColor2' },
  name: { fontWeight: '600' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
