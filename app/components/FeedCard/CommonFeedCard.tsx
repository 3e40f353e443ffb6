import { memo } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useStore } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { createStyles } from '../../theme/styleSheet';
import { FeedActionType, type FeedImageGroupType, FeedLike } from '../../state/feeds/feedEnums';
import { BasicCard } from './BasicCard';
import type { ActionHandler, CardProps, Marking, UpdateCount } from './cardProps';
import type { PressCount } from './FeedBottomAction';
import { FeedCardBottom } from './FeedCardBottom';
import { FeedUser } from './FeedUser';
import { dispatchLike, openComments, shareItem, showItemMenu } from './itemActions';
import { sendingLook } from './sendingLook';

interface Props extends CardProps, Marking {
  containerStyle?: StyleProp<ViewStyle>;
  mainStyle?: StyleProp<ViewStyle>;
  showRightMenu?: boolean;
  showBottom?: boolean;
  /** In place of everything that a tap on the author or the body would do. */
  pressCard?: () => void;
  pressContent?: () => void;
  pressDisabled?: boolean;
  imageGroupType?: FeedImageGroupType;
  updateCount?: UpdateCount;
  actionHandler?: ActionHandler;
}

/** The card of a post. */
export const CommonFeedCard = memo(function CommonFeedCard({ item, language, index, actionHandler, ...props }: Props) {
  useTheme();
  const store = useStore();
  const press = useGuardedPress(props.pressCard);

  const pressCount: PressCount = (action, change) => {
    if (action === FeedLike) {
      dispatchLike(store, change);
      actionHandler?.(change, action);
    } else if (action.type === FeedActionType.Share) shareItem(store, item);
    else openComments(item, { actionHandler });
  };

  const content = (
    <>
      <FeedUser
        data={item.Creator}
        language={language}
        creatorType={item.CreatorType}
        institution={item.Institution}
        activityType={item.ActivityType}
        pressDisabled={props.pressDisabled}
        index={index}
        showRightMenu={props.showRightMenu}
        onPressRight={() => showItemMenu(store, item)}
      />
      <BasicCard
        data={item}
        language={language}
        index={index}
        imageGroupType={props.imageGroupType}
        searchValue={props.searchValue}
        highlightWords={props.highlightWords}
        pressContent={props.pressContent}
        updateCount={props.updateCount}
        style={[styles.body, props.mainStyle]}
      />
    </>
  );
  return (
    <View style={[styles.card, sendingLook(item), props.style, props.containerStyle]}>
      {props.pressCard ? (
        <Pressable onPress={() => press()}>
          <View style={styles.untouchable}>{content}</View>
        </Pressable>
      ) : (
        content
      )}
      {props.showBottom !== false && (
        <FeedCardBottom data={item} language={language} index={index} onPressCount={pressCount} />
      )}
    </View>
  );
});

const styles = createStyles({
  card: { paddingTop: 16, marginBottom: '$grid', backgroundColor: '$backgroundThirdColor' },
  body: { marginTop: 10, marginHorizontal: 16 },
  untouchable: { pointerEvents: 'none' },
});
