/*
 * Catches what a scene throws while it is drawn and shows a message with a retry button in its
 * place. One flag decides between the two: an error sets it, a retry clears it. Errors in event
 * handlers or asynchronous code do not arrive here, as React error boundaries see only rendering
 * and lifecycle.
 */
import { Component, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CommonNavBar } from '../components/NavBar/CommonNavBar';
import { PressableOpacity } from '../components/Pressable/PressableOpacity';
import { useTheme } from '../context/ThemeManager';
import { strings } from '../services/translations';
import { createStyles } from '../theme/styleSheet';

function CannotBeShown({ hasWayBack, onRetry }: { hasWayBack: boolean; onRetry: () => void }) {
  useTheme();
  return (
    <>
      {hasWayBack && <CommonNavBar />}
      <View style={styles.message}>
        <Text style={styles.text}>{strings('common.fetchError')}</Text>
        <PressableOpacity testID="scene_retry" style={styles.button} onPress={onRetry}>
          <Text style={styles.retry}>{strings('common.retry')}</Text>
        </PressableOpacity>
      </View>
    </>
  );
}

interface Props {
  hasWayBack: boolean;
  /**
   * Told of each caught error; a tab uses it to forget saved lists before a retry.
   */
  onFailure?: () => void;
  children: ReactNode;
}

/** A screen that cannot be drawn, because of an odd record perhaps, costs neither the way back nor the application. */
export class SceneBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  /**
   * Runs during rendering and so must stay free of side effects; those belong in
   * componentDidCatch.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch() {
    this.props.onFailure?.();
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    // The failed children were unmounted, so a retry mounts them with fresh state. If they throw
    // again, the message returns.
    return <CannotBeShown hasWayBack={this.props.hasWayBack} onRetry={() => this.setState({ hasFailed: false })} />;
  }
}

const styles = createStyles({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$fontColor2' },
  button: { justifyContent: 'center', minWidth: 88, height: 44, marginTop: 12 },
  retry: { fontSize: 14, textAlign: 'center', color: '$btnTheme' },
});
