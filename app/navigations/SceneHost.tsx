import { Suspense } from 'react';
import { View } from 'react-native';
import { LoadingView } from '../components/LoadingView';
import { createStyles } from '../theme/styleSheet';
import type { SceneRow } from './scene';

interface Props {
  routeName: string;
  row: SceneRow;
  /** What the scene was opened with. A fresh `key` among it builds the screen anew. */
  given?: Record<string, unknown>;
}

/** A scene's screen, fetched when the scene is first opened. Its opening parameters arrive as its properties. */
export function SceneHost({ routeName, row: { Screen }, given: { key, ...given } = {} }: Props) {
  return (
    <View style={styles.scene}>
      <Suspense fallback={<LoadingView />}>
        <Screen key={String(key)} {...given} {...{ routeName }} />
      </Suspense>
    </View>
  );
}

const styles = createStyles({ scene: { flex: 1, backgroundColor: '$backgroundColor' } });
