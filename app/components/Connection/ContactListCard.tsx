/*
 * Draws a member's row in a list, built from InfoCard, an optional button or other action, and a
 * thin line below. By default the row sits in a SwipeRow and the whole of it reacts to a press;
 * with useSwipeCard off it is a plain view in which only the InfoCard does. Both forms share the
 * same card settings and the same button, so a change to either shows in both.
 */
import { type ComponentProps, memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { createStyles } from '../../theme/styleSheet';
import { holdsControls } from '../Pressable/holdsControls';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { SwipeRow } from '../SwipeComponent/SwipeRow';
import { CardBtn } from './CardBtn';
import { InfoCard } from './InfoCard';

/**
 * Takes the swipe props from SwipeRow's own types, so that they follow it. Only onSwipeBtnPress is
 * made optional here, since a row may have nothing to do on that press.
 */
type Swiping<Row extends object> = Pick<
  ComponentProps<typeof SwipeRow<Row>>,
  'swipeBtnText' | 'asksItself' | 'onRowOpen' | 'onRowClose' | 'disableLeftSwipe' | 'leftSwipeFilter'
> & { onSwipeBtnPress?: ComponentProps<typeof SwipeRow<Row>>['onSwipeBtnPress'] };

interface Props<Row extends object> extends Swiping<Row> {
  data: Row;
  index?: number;
  language: Language;
  /**
   * Takes precedence over action: when both are given, the CardBtn is drawn and action is ignored.
   */
  hasButton?: boolean;
  defaultBtnText?: string;
  onPressBtn?: (member: Row) => void;
  /** Stands at the right end in place of the button. */
  action?: ReactNode;
  onCardPress?: (member: Row) => void;
  /** Says that the member is a friend already. */
  hasFriendIcon?: boolean;
  pressDisabled?: boolean;
  /** The row slides aside to show an action. */
  useSwipeCard?: boolean;
  customerStyles?: { swipeBtnContainer?: StyleProp<ViewStyle>; cardContainer?: StyleProp<ViewStyle> };
}

/**
 * Stands in for a missing onSwipeBtnPress. Being one constant, it is the same function on each
 * render.
 */
const noAction = () => undefined;

/**
 * Written as a plain generic function because memo's type would lose Row; the cast at the export
 * brings it back.
 */
function Card<Row extends Partial<MemberSummary>>({ useSwipeCard = true, ...props }: Props<Row>) {
  useTheme();
  const { data, language, onCardPress, pressDisabled, leftSwipeFilter } = props;
  // leftSwipeFilter goes to the button as well as to SwipeRow. While it returns true, CardBtn
  // shows the waiting text instead of a button, also in a row that does not swipe.
  const button = props.hasButton ? (
    <CardBtn
      data={data}
      btnText={props.defaultBtnText}
      onPressBtn={props.onPressBtn}
      leftSwipeFilter={leftSwipeFilter}
    />
  ) : (
    props.action
  );
  const card = {
    data,
    language,
    hasFriendIcon: props.hasFriendIcon,
    customerStyle: styles.info,
    descContainerStyle: styles.texts,
  };
  // Here the button stands beside the touchable InfoCard, not inside it, so pressDisabled stops
  // only the press on the card and leaves the button as it is.
  if (!useSwipeCard) {
    return (
      <View style={[styles.row, styles.plain, props.customerStyles?.cardContainer]}>
        <InfoCard {...card} pressDisabled={pressDisabled} touchContainerStyle={styles.card} onPress={onCardPress} />
        {button}
        <View style={styles.line} />
      </View>
    );
  }
  // The outer touchable handles the press, so the InfoCard inside is given pressDisabled
  // regardless of the prop. If it were pressable too, it would take the taps meant for the row.
  // Its background is cleared so that it does not cover what the touchable draws behind it.
  return (
    <SwipeRow
      data={data}
      swipeBtnText={props.swipeBtnText}
      asksItself={props.asksItself}
      onSwipeBtnPress={props.onSwipeBtnPress ?? noAction}
      onRowOpen={props.onRowOpen}
      onRowClose={props.onRowClose}
      disableLeftSwipe={props.disableLeftSwipe}
      leftSwipeFilter={leftSwipeFilter}
      customerStyles={{ swipeBtnContainer: props.customerStyles?.swipeBtnContainer }}
    >
      <TouchableHighlightEx
        {...holdsControls}
        testID={`contact_card_${props.index}`}
        disabled={pressDisabled}
        style={styles.touch}
        onPress={() => onCardPress?.(data)}
      >
        <View style={styles.row}>
          <InfoCard {...card} pressDisabled touchContainerStyle={[styles.card, styles.clear]} />
          {button}
          <View style={styles.line} />
        </View>
      </TouchableHighlightEx>
    </SwipeRow>
  );
}

/** A member in a list: who it is, and what can be done. */
export const ContactListCard = memo(Card) as typeof Card;

/**
 * The line starts where the texts do: 20 of padding in info, 50 for InfoCard's avatar and 15 of
 * margin before its texts make 85. A change to one of these needs the same change in left.
 */
const styles = createStyles({
  touch: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 76 },
  plain: { backgroundColor: '$backgroundThirdColor' },
  card: { flex: 1 },
  clear: { backgroundColor: 'transparent' },
  info: { alignItems: 'center', paddingLeft: 20, paddingVertical: 12 },
  texts: { marginTop: 0, marginBottom: 0 },
  line: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 85,
    height: StyleSheet.hairlineWidth,
    backgroundColor: '$borderColor2',
  },
});
