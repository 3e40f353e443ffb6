/*
 * Lays out a scrolling page with a picture header, cards that overlap it and a footer outside the
 * scroll area. One animated offset, fed by the scroll events, drives a single opacity, which fades
 * in the dark back arrow and the title bar together. The back button and the title sit in two
 * separate bars, and the one with the title takes no touches.
 */
import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { AboveKeyboard } from '../../../components/Form/AboveKeyboard';
import { useFocusedFieldInView } from '../../../components/Form/useFocusedFieldInView';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Picture } from '../../../components/Picture/Picture';
import { OVERLAP, SurveyDetailHeader } from '../../../components/Survey/SurveyDetailHeader';
import { useTheme } from '../../../context/ThemeManager';
import { NAV_BAR_HEIGHT } from '../../../theme/adaptStyles';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { useNativeDriver } from '../../../theme/motion';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  title: string;
  footer?: ReactNode;
  onLeave: () => void;
  children: ReactNode;
}

/** The cards of a survey under its picture. The bar gets its ground and the title once the picture has scrolled on. */
export function SurveyPage({ title, footer, onLeave, children }: Props) {
  useTheme();
  // The initialiser runs once, so the scroll event and the interpolation stay bound to the same
  // value across renders.
  const [offset] = useState(() => new Animated.Value(0));
  // `onScroll` is taken out of the rest because the scroll view's own `onScroll` is the animated
  // event. The hook's handler runs as the listener of that event; spread with the others, it would
  // be overridden and never called.
  const { onScroll, ...fieldInView } = useFocusedFieldInView();
  // Is 0 until the page has scrolled by NAV_BAR_HEIGHT, 0.5 after 25 points more and 1 after 50.
  // Clamping keeps it between 0 and 1 outside that range.
  const opacity = offset.interpolate({
    inputRange: [NAV_BAR_HEIGHT, NAV_BAR_HEIGHT + 50],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.page}>
      <CommonNavBar
        showShadowStyle={false}
        containerStyle={[styles.bar, styles.clear]}
        leftLabel={strings('common.back')}
        onPressLeft={onLeave}
        leftChild={
          <View>
            <Picture source={Images.nav.nav_white_back} style={[styles.arrow, styles.whiteArrow]} />
            <Animated.View style={[styles.darkArrow, { opacity }]}>
              <Picture source={Images.nav.back} style={styles.arrow} />
            </Animated.View>
          </View>
        }
      />
      <AboveKeyboard>
        <Animated.ScrollView
          {...fieldInView}
          testID="survey"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          style={styles.scroll}
          // oxlint-disable-next-line react/refs -- the listener runs on scrolling, not now
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
            useNativeDriver,
            listener: onScroll,
          })}
        >
          <SurveyDetailHeader title={title} />
          <View style={styles.cards}>{children}</View>
        </Animated.ScrollView>
        {footer}
      </AboveKeyboard>
      <Animated.View aria-hidden style={[styles.bar, styles.untouched, { opacity }]}>
        <CommonNavBar noLeftChild noRightChild title={title} titleStyle={styles.title} />
      </Animated.View>
    </View>
  );
}

/**
 * The negative margin pulls the cards up over the header. `box-none` lets touches through the
 * clear bar but not through its children, so the back button still works, while `none` shuts out
 * the children too. The absolute position lays the dark arrow over the white one.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  scroll: { flex: 1 },
  cards: { marginTop: -OVERLAP, paddingHorizontal: 16, paddingBottom: 16 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  untouched: { pointerEvents: 'none' },
  clear: { backgroundColor: 'transparent', pointerEvents: 'box-none' },
  title: { marginHorizontal: 56 },
  arrow: { width: 25, height: 25 },
  whiteArrow: { opacity: 0.6 },
  darkArrow: { position: 'absolute' },
});
