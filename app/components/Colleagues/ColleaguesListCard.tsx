/*
 * Makes a pressable card of a colleague's row and, on request, puts it into a SwipeRow that
 * reveals an action. The props for swiping pass through to SwipeRow unread, except for
 * `onSwipeBtnPress`, which gets a default.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import type { Colleague } from '../../state/colleagues/colleague';
import { createStyles } from '../../theme/styleSheet';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import { SwipeRow } from '../SwipeComponent/SwipeRow';
import { ColleaguesDesc } from './ColleaguesDesc';

/**
 * Taken from SwipeRow for the same `Row`, so the types here follow those of SwipeRow.
 */
type Swiping<Row extends object> = Pick<
  ComponentProps<typeof SwipeRow<Row>>,
  'swipeBtnText' | 'asksItself' | 'onSwipeBtnPress' | 'onRowOpen' | 'onRowClose'
>;

interface Props<Row extends object> extends Partial<Swiping<Row>> {
  data: Row;
  language: Language;
  onCardPress?: (colleague: Row) => void;
  /**
   * Stops presses on the card only; the swiping props are not touched by it.
   */
  pressDisabled?: boolean;
  /** The row slides aside to show an action. */
  useSwipeCard?: boolean;
}

const noAction = () => undefined;

function Card<Row extends Colleague>({ useSwipeCard, pressDisabled, onCardPress, ...props }: Props<Row>) {
  useTheme();
  // SwipeRow gets this value after the spread props, so a missing handler becomes `noAction`
  // there.
  const { data, language, onSwipeBtnPress = noAction } = props;
  const content = (
    <TouchableHighlightEx disabled={pressDisabled} style={styles.card} onPress={() => onCardPress?.(data)}>
      <View>
        <ColleaguesDesc data={data} language={language} />
        <View style={styles.line} />
      </View>
    </TouchableHighlightEx>
  );
  // Switching `useSwipeCard` on a mounted card changes its outermost component, so React builds
  // the content anew.
  if (!useSwipeCard) return content;
  return (
    <SwipeRow {...props} onSwipeBtnPress={onSwipeBtnPress}>
      {content}
    </SwipeRow>
  );
}

/**
 * `memo` would lose the type parameter, and the cast brings it back. The comparison is shallow: an
 * `onCardPress` made anew at each render defeats it.
 */
export const ColleaguesListCard = memo(Card) as typeof Card;

/**
 * The line starts below the texts: 20 padding, 50 avatar and 15 margin in ColleaguesDesc make 85.
 * Change them together.
 */
const styles = createStyles({
  card: { flexGrow: 1, flexShrink: 1, minWidth: 0, backgroundColor: '$backgroundThirdColor' },
  line: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 85,
    height: StyleSheet.hairlineWidth,
    backgroundColor: '$borderColor2',
  },
});
