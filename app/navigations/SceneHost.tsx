import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import { LoadingView } from '../components/LoadingView';
import { createStyles } from '../theme/styleSheet';
import type { SceneRow } from './scene';

interface Route {
  name: string;
  params?: object;
}

/** A scene's screen, fetched when the scene is first opened. Its opening parameters arrive as its properties. */
export function hostOf({ load }: SceneRow, settings?: object): ComponentType<{ route: Route }> {
  const Screen = lazy(load as () => Promise<{ default: ComponentType<object> }>);
  return function SceneHost({ route: { name, params } }) {
    const { key, ...given } = (params ?? {}) as { key?: unknown };
    return (
      <View style={styles.scene}>
        <Suspense fallback={<LoadingView />}>
          <Screen key={String(key)} {...settings} {...given} {...{ routeName: name }} />
        </Suspense>
      </View>
    );
  };
}

const styles = createStyles({ scene: { flex: 1, backgroundColor: '$backgroundColor' } });
