import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { EditorPage } from '../Form/EditorPage';
import { DeleteButton } from './DeleteButton';

interface Props extends Omit<ComponentProps<typeof EditorPage>, 'forget'> {
  forget: () => void;
  /** For an entry that is stored already. */
  remove?: ComponentProps<typeof DeleteButton>['remove'];
  onRemoved?: () => void;
}

/** The page on which one entry of the résumé is added, changed or removed. */
export function ResumeEditor({ remove, onRemoved, forget, children, ...page }: Props) {
  useTheme();
  return (
    <EditorPage imageSource={Images.nav.close} leftLabel={strings('common.close')} {...page} forget={forget}>
      <View style={styles.card}>{children}</View>
      {remove && <DeleteButton remove={remove} onRemoved={onRemoved} forget={forget} />}
    </EditorPage>
  );
}

const styles = createStyles({
  card: { paddingHorizontal: 16, paddingBottom: 24, backgroundColor: '$backgroundThirdColor' },
});
