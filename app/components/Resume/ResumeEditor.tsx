import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { EditorPage } from '../Form/EditorPage';
import { DeleteButton } from './DeleteButton';

interface Props extends Omit<ComponentProps<typeof EditorPage>, 'forget'> {
  forget: () => void;
  /** For an entry that is stored already. */
  remove?: ComponentProps<typeof DeleteButton>['remove'];
  onRemoved?: () => void;
}

/** The page on which one entry of the résumé is added, changed or removed. */
export function ResumeEditor({ save, remove, onRemoved, forget, children, ...page }: Props) {
  useTheme();
  // The page below shows the latest entries only, and this one may be an earlier one.
  const saveAndTell = async () => {
    const outcome = await save();
    if (outcome === 'done') showRootToast(strings('patient.save_success'));
    return outcome;
  };
  return (
    <EditorPage
      imageSource={Images.nav.close}
      leftLabel={strings('common.close')}
      {...page}
      save={saveAndTell}
      forget={forget}
    >
      <View style={styles.card}>{children}</View>
      {remove && <DeleteButton remove={remove} onRemoved={onRemoved} forget={forget} />}
    </EditorPage>
  );
}

const styles = createStyles({
  card: { paddingHorizontal: 16, paddingBottom: 24, backgroundColor: '$backgroundThirdColor' },
});
