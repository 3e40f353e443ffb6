import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { LoadingView } from '../LoadingView';
import { MaskedModal } from './MaskedModal';

/** In milliseconds. What is done sooner shows no mask, which would only flash. */
const QUICK = 300;

interface Props {
  modalVisible: boolean;
  statusText?: string;
}

/** Covers the screen and takes all touches until its owner lets go of it. */
export function LoadingModal({ modalVisible, ...props }: Props) {
  // Removed, not only hidden: a hidden window would keep the focus from going back to the form.
  return modalVisible ? <Cover {...props} /> : null;
}

function Cover({ statusText }: Omit<Props, 'modalVisible'>) {
  const [isMasked, setMasked] = useState(false);
  useEffect(() => {
    // An iPhone's keyboard would go on typing into the field below.
    Keyboard.dismiss();
    const timer = setTimeout(() => setMasked(true), QUICK);
    return () => clearTimeout(timer);
  }, []);
  return (
    <MaskedModal visible label={statusText} style={isMasked ? styles.mask : styles.clear}>
      {isMasked && (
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
