import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useGuardedPress } from '../../../hoc/withPreventDoubleTap';
import { openScene } from '../../../navigations/navigation';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  scene: 'agreement' | 'privacy';
  testID?: string;
  children: ReactNode;
}

/** Opens one of the two legal pages from within a text. */
export function LegalLink({ scene, testID, children }: Props) {
  const open = useGuardedPress(() => openScene(scene));
  return (
    <Text testID={testID} accessibilityRole="link" style={styles.link} onPress={() => open()}>
      {children}
    </Text>
  );
}

const styles = createStyles({ link: { color: '$btnTheme' } });
