import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { commonStyles } from '../../theme/commonStyles';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';
import { LoadingView } from '../LoadingView';
import { CommonNavBar, type CommonNavBarProps } from '../NavBar/CommonNavBar';
import { NavBarText } from '../NavBar/NavBarText';
import { FormScroll } from './FormScroll';
import { type LeaveQuestion, useAskedLeave } from './useAskedLeave';

interface Props extends Pick<CommonNavBarProps, 'title' | 'imageSource' | 'leftLabel'> {
  /** Leaving would lose something. */
  hasChanged: boolean;
  /**
   * Sends what was written. The page stays open when this throws, and when it yields `false` or an outcome of `ask` other
   * than "done"; in all other cases it closes.
   */
  save: () => Promise<unknown>;
  /** By default as soon as something has changed. */
  canSave?: boolean;
  saveText?: string;
  /** Asks before anything is sent, and calls back when it may be. */
  askBeforeSave?: (save: () => void) => void;
  /** What is asked before changes are given up, when it is not the usual question. */
  leaveQuestion?: LeaveQuestion;
  /** Of `useKeptForm`: drops what it keeps. */
  forget?: () => void;
  /** Stays above the keyboard. */
  footer?: ReactNode;
  children: ReactNode;
}

const NOT_SAVED: unknown[] = [false, 'failed', 'dropped'];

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
  ...bar
}: Props) {
  useTheme();
  const { close } = useScene();
  const [press, isSaving] = useSending(async () => {
    Keyboard.dismiss();
    if (NOT_SAVED.includes(await save())) return;
    forget?.();
    close();
  });
  // What is on its way is not given up by leaving: should it fail, the form has it still.
  const leave = useAskedLeave(hasChanged && !isSaving, isSaving ? undefined : forget, leaveQuestion);
  const cannotSave = !canSave || isSaving;

  return (
    <View style={styles.page}>
      <CommonNavBar
        {...bar}
        rightChild={<NavBarText disabled={cannotSave}>{saveText ?? strings('common.save')}</NavBarText>}
        rightDisabled={cannotSave}
        onPressLeft={leave}
        onPressRight={() => askBeforeSave(() => void press())}
      />
      <View style={commonStyles.flex1}>
        <FormScroll keyboardDismissMode="on-drag" footer={footer}>
          {children}
        </FormScroll>
        {isSaving && (
          <View style={StyleSheet.absoluteFill}>
            <LoadingView containerStyle={styles.saving} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  saving: { backgroundColor: 'rgba(0, 0, 0, 0.1)' },
});
