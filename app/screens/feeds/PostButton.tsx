/*
 * Floats a round button that starts a new post. A press passes through authDecorator, is counted,
 * and then loads the posting code, which gets the state of the store. The parent can animate the
 * button through the style it passes.
 */
import { Animated, type ViewProps } from 'react-native';
import { useStore } from 'react-redux';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { authDecorator } from '../../navigations/authDecorator';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import type { RootState } from '../../state/rootReducer';
import { icon } from '../../theme/images/icon';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { whenFetched } from '../../utils/whenFetched';

/**
 * Made once, when the module loads, and shared by all renders.
 */
const pen = icon(require('lucide-static/icons/square-pen.svg'), ThemeColors.white);

/** The round button over the home feed. */
export function PostButton({ style }: Pick<Animated.AnimatedProps<ViewProps>, 'style'>) {
  // The store itself is taken, not a selection, so changes of state do not render the button
  // again.
  const store = useStore<RootState>();
  const press = authDecorator(() => {
    analytics.onEvent('num_tap_post');
    // The module is imported on a press, not at start. The state is read after it has arrived, so
    // startPost sees the values of that moment.
    return whenFetched(import('./startPost'), ({ startPost }) => startPost(store.getState()));
  });
  return (
    <Animated.View style={[styles.place, style]}>
      <PressableOpacity
        testID="home_post_button"
        opacity={0.7}
        accessibilityLabel={strings('common.post')}
        style={styles.button}
        onPress={() => void press()}
      >
        <Picture source={pen} style={styles.icon} />
      </PressableOpacity>
    </Animated.View>
  );
}

/**
 * A radius of 26 is half of 52 and makes the button a circle.
 */
const styles = createStyles({
  place: { position: 'absolute', zIndex: 1, right: 16, bottom: 20 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: '$btnTheme',
  },
  icon: { width: 24, height: 24 },
});
