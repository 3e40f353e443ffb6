import { View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { LoadingView } from '../LoadingView';
import { MaskedModal } from './MaskedModal';
import { useIsSlow } from './useIsSlow';

interface Props {
  modalVisible: boolean;
  statusText?: string;
}

/** Covers the screen and takes all touches until its owner lets go of it. */
export function LoadingModal({ modalVisible, statusText }: Props) {
  const isSlow = useIsSlow(modalVisible);
  // Removed, not only hidden: a hidden window would keep the focus from going back to the form.
  if (!modalVisible) return null;
  return (
    <MaskedModal visible label={statusText} style={isSlow ? styles.mask : styles.clear}>
      {isSlow && (
        <View testID="loading_modal" style={styles.box}>
          <LoadingView statusText={statusText} containerStyle={styles.content} />
        </View>
      )}
    </MaskedModal>
  );
}

const styles = createStyles({
  clear: { backgroundColor: 'transparent' },
  mask: { backgroundColor: 'rgba(64, 64, 64, 0.7)' },
  box: { width: 120, height: 120, borderRadius: 10, overflow: 'hidden', backgroundColor: '$loadingModalBack' },
  content: { backgroundColor: 'transparent' },
});
