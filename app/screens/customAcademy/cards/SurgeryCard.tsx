import { useEffect, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { UserAvatar } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { MemberSummary } from '../../../state/connection/memberSummary';
import type { AcademyArticle } from '../../../state/customAcademy/academyRecord';
import { createStyles } from '../../../theme/styleSheet';
import { renderCount } from '../../../utils/counts';
import { showError } from '../../../utils/rootToast';
import { type CardProps, cardStyles, countTap } from './cardProps';

const SHOWN_LIKERS = 3;

function useLikers(fId: string, refreshDate?: number) {
  const [likers, setLikers] = useState<readonly MemberSummary[]>([]);
  useEffect(() => {
    let isNewest = true;
    api.getLikes({ fId, skip: 0, take: SHOWN_LIKERS }).then(
      (reply) => isNewest && setLikers(reply),
      (error) => isNewest && showError(error),
    );
    return () => {
      isNewest = false;
    };
  }, [fId, refreshDate]);
  return likers.slice(0, SHOWN_LIKERS);
}

/** An article about an operation, with those who like it. */
export function SurgeryCard(props: CardProps<AcademyArticle>) {
  useTheme();
  const width = Math.floor((275 / 375) * useWindowDimensions().width);
  const { item, index, testID } = props;
  const likers = useLikers(item.FeedItemId, props.refreshDate);
  const open = () => {
    countTap(props, item.Title);
    openScene('feedItemDetail', { FeedItemId: item.FeedItemId });
  };
  return (
    <PressableOpacity
      testID={`${testID}_${index}`}
      style={[cardStyles.card, cardStyles.inStrip, styles.card, { width, height: Math.floor((154 / 275) * width) }]}
      onPress={open}
    >
      <Text numberOfLines={2} style={cardStyles.title}>
        {item.Title}
      </Text>
      <View style={styles.rest}>
        <Text numberOfLines={2} style={[cardStyles.text, styles.summary]}>
          {item.ContentSummary}
        </Text>
      </View>
      <View style={styles.foot}>
        <Text style={[cardStyles.quiet, styles.views]}>
          {item.NewsFeedViewCount ? `${renderCount(item.NewsFeedViewCount)} ${strings('control.views')}` : ''}
        </Text>
        {likers.map(({ UserId, AvatarVersion }, place) => (
          <View key={UserId} style={[place > 0 && styles.behind, { zIndex: SHOWN_LIKERS - place }]}>
            <UserAvatar avatar={UserId} avatarVersion={AvatarVersion} avatarStyle={styles.liker} />
          </View>
        ))}
      </View>
    </PressableOpacity>
  );
}

const styles = createStyles({
  card: { padding: 12 },
  // Fills the space around the text: a text that does so itself shows more lines than `numberOfLines`.
  rest: { flex: 1 },
  summary: { marginTop: 4 },
  foot: { flexDirection: 'row', alignItems: 'center', height: 20 },
  views: { flex: 1 },
  behind: { marginLeft: -4 },
  liker: { width: 20, height: 20, borderRadius: 10 },
});
