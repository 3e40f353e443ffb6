import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import { LoadingView } from '../components/LoadingView';
import { createStyles } from '../theme/styleSheet';
import type { SceneRow } from './scene';

type Screen = ComponentType<object>;
const screens = new Map<SceneRow, Screen>();

function screenOf(row: SceneRow) {
  const known = screens.get(row);
  if (known) return known;
  const screen = lazy(row.load as () => Promise<{ default: Screen }>);
  screens.set(row, screen);
  return screen;
}

interface Props {
  routeName: string;
  row: SceneRow;
  /** What the scene was opened with. A fresh `key` among it builds the screen anew. */
  given?: Record<string, unknown>;
}

/** A scene's screen, fetched when the scene is first opened. Its opening parameters arrive as its properties. */
export function SceneHost({ routeName, row, given: { key, ...given } = {} }: Props) {
  const Screen = screenOf(row);
  return (
    <View style={styles.scene}>
      <Suspense fallback={<LoadingView />}>
        <Screen key={String(key)} {...given} {...{ routeName }} />
      </Suspense>
    </View>
  );
}

const styles = createStyles({ scene: { flex: 1, backgroundColor: '$backgroundColor' } });
