import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { LoadingView } from '../components/LoadingView';
import { CommonNavBar } from '../components/NavBar/CommonNavBar';
import { useTheme } from '../context/ThemeManager';
import { useLanguage } from '../context/useLanguage';
import { SceneFrame } from '../platform/SceneFrame';
import { strings } from '../services/translations';
import type { RootState } from '../state/rootReducer';
import { createStyles } from '../theme/styleSheet';
import { openScenes } from './navigation';
import type { SceneRow } from './scene';
import { SceneBoundary } from './SceneBoundary';
import { PlaceContext } from './usePlace';

interface Props {
  routeName: string;
  row: SceneRow;
  /** What the scene was opened with. A fresh `key` among it builds the screen anew. */
  given?: Record<string, unknown>;
  hasWayBack: boolean;
  onFailure?: () => void;
}

const UNNOTICED = 1000;
/** Milliseconds before a slow connection counts as a missing one. */
const PATIENCE = 8000;

function useHasPassed(time: number) {
  const [hasPassed, setPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPassed(true), time);
    return () => clearTimeout(timer);
  }, [time]);
  return hasPassed;
}

/** Stands there until the screen has been fetched. In a browser without a connection that takes until there is one. */
function Fetching() {
  const isSlow = useHasPassed(UNNOTICED);
  const isLate = useHasPassed(PATIENCE);
  return (
    <>
      {isSlow && openScenes().length > 1 && <CommonNavBar />}
      <LoadingView statusText={isLate ? strings('common.error') : undefined} containerStyle={styles.message} />
    </>
  );
}

/**
 * Changes when the scene is shown again after a visitor has signed in above it. The sign-in's own scenes stay as they
 * are, since they close anyway.
 */
function useIsForVisitor({ isOwnStep }: SceneRow) {
  const isShown = useIsFocused();
  const isVisitor = useSelector(({ auth }: RootState) => auth.isVisitor);
  const [isForVisitor, setForVisitor] = useState(isVisitor);
  if (isShown && !isOwnStep && isForVisitor !== isVisitor) setForVisitor(isVisitor);
  return isForVisitor;
}

/** A scene's screen, fetched when the scene is first opened. Its opening parameters arrive as its properties. */
export function SceneHost({ routeName, row, given: { key, ...given } = {}, ...boundary }: Props) {
  // Draws the screen again when the mode or the language changes.
  useTheme();
  useLanguage();
  const isForVisitor = useIsForVisitor(row);
  // oxlint-disable-next-line react/exhaustive-deps -- a scene that is built anew begins as usual
  const noted = useMemo(() => new Map<string, unknown>(), [key]);
  const place = useMemo(() => ({ isForVisitor, noted }), [isForVisitor, noted]);
  const { Screen } = row;
  return (
    <SceneFrame style={styles.scene}>
      <PlaceContext value={place}>
        <SceneBoundary key={`${String(key)} ${isForVisitor}`} {...boundary}>
          <Screen fallback={<Fetching />} {...given} {...{ routeName }} />
        </SceneBoundary>
      </PlaceContext>
    </SceneFrame>
  );
}

const styles = createStyles({
  scene: { flex: 1, backgroundColor: '$backgroundColor' },
  message: { paddingHorizontal: 32 },
});
