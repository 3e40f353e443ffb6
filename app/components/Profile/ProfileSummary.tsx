import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import type { ConnectionSummary } from '../../state/connection/memberSummary';
import { createStyles } from '../../theme/styleSheet';
import { SummaryBlock } from './SummaryBlock';

interface Props {
  data?: Partial<ConnectionSummary>;
  memberId?: string;
  userId?: string;
  /** The signed-in member's own numbers. */
  isSelf?: boolean;
  /** Called before the own friends open. */
  pressContact?: () => void;
  language: Language;
  cardContainerStyle?: StyleProp<ViewStyle>;
}

const labels = {
  FeedItemNum: { en: 'Activities', zh: '动态' },
  FollowerNum: { en: 'Fans', zh: '粉丝' },
  FolloweeNum: { en: 'Following', zh: '关注' },
  FriendNum: { en: 'Friends', zh: '人脉' },
};

/** How much a member does, and with how many others; each number opens its list. */
export function ProfileSummary({ data = {}, memberId: mId = '', userId, isSelf, pressContact, ...props }: Props) {
  useTheme();
  const { FollowerNum = 0, FolloweeNum = 0, FriendNum = 0 } = data;
  const open: Record<keyof typeof labels, (() => void) | false> = {
    FeedItemNum: () => openScene('activityList', { memberId: mId, userId }),
    FollowerNum: FollowerNum > 0 && (() => openScene('followersList', { mId, num: FollowerNum })),
    FolloweeNum: FolloweeNum > 0 && (() => openScene('followeesList', { mId, num: FolloweeNum, isSelf })),
    FriendNum:
      (isSelf || FriendNum > 0) &&
      (() => {
        pressContact?.();
        openScene('contactsList', { mId: { mId } });
      }),
  };
  return (
    <View style={[styles.row, props.cardContainerStyle]}>
      {(Object.keys(labels) as (keyof typeof labels)[]).map((name, index) => (
        <SummaryBlock
          key={name}
          testID={`summary_${name}`}
          index={index}
          count={data[name]}
          text={labels[name][props.language]}
          language={props.language}
          onPress={open[name] || undefined}
        />
      ))}
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 68,
    borderTopWidth: 0.5,
    borderTopColor: '$summaryBorder',
  },
});
