import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import { NavBarText } from '../NavBar/NavBarText';
import { FormScroll } from './FormScroll';
import { SavingCover } from './SavingCover';
import { type EditorOptions, useEditor } from './useEditor';

interface Props extends Pick<CommonNavBarProps, 'title' | 'imageSource' | 'leftLabel'>, EditorOptions<[]> {
  /** By default as soon as something has changed. */
  canSave?: boolean;
  saveText?: string;
  /** Asks the member before anything is sent, and calls `save` when the answer is yes. */
  askBeforeSave?: (save: () => void) => void;
  /** Stays above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

/**
 * A page on which a record is edited, for scenes with `gesturesEnabled: false`. With the fields of `useKeptForm` nothing
 * typed is lost until it is saved.
 */
export function EditorPage({
  hasChanged,
  save,
  canSave = hasChanged,
  saveText,
  askBeforeSave = (send) => send(),
  leaveQuestion,
  forget,
  footer,
  children,
  title,
  imageSource,
  leftLabel,
}: Props) {
  useTheme();
  const { press, isSaving, leave } = useEditor({ hasChanged, save, forget, leaveQuestion });
  const cannotSave = !canSave || isSaving;

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={title}
        imageSource={imageSource}
        leftLabel={leftLabel}
        rightChild={<NavBarText disabled={cannotSave}>{saveText ?? strings('common.save')}</NavBarText>}
        rightDisabled={cannotSave}
        onPressLeft={leave}
        onPressRight={() => askBeforeSave(() => void press())}
      />
      <SavingCover isSaving={isSaving}>
        <FormScroll keyboardDismissMode="on-drag" footer={footer}>
          {children}
        </FormScroll>
      </SavingCover>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
});
