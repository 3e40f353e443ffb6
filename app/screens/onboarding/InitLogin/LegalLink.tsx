import type { ReactNode } from 'react';
import { TextLink } from '../../../components/Pressable/TextLink';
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
    <TextLink testID={testID} style={styles.link} onPress={open}>
      {children}
    </TextLink>
  );
}

const styles = createStyles({ link: { color: '$btnTheme' } });
