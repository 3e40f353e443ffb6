import { View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { LoadingView } from '../LoadingView';
import { WrapperModal } from '../Modal/WrapperModal';

interface Props {
  modalVisible: boolean;
  statusText?: string;
}

/** Covers the screen and takes all touches until its owner lets go of it. */
export function LoadingModal({ modalVisible, statusText }: Props) {
  // A window that is only hidden would still hold on to the focus that the form asks back.
  if (!modalVisible) return null;
  return (
    <WrapperModal transparent statusBarTranslucent navigationBarTranslucent visible animationType="none">
      <View testID="loading_modal" style={styles.cover}>
        <View style={styles.box}>
          <LoadingView statusText={statusText} containerStyle={styles.content} />
        </View>
      </View>
    </WrapperModal>
  );
}

const styles = createStyles({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(64, 64, 64, 0.7)' },
  box: { width: 120, height: 120, borderRadius: 10, overflow: 'hidden', backgroundColor: '$loadingModalBack' },
  content: { backgroundColor: 'transparent' },
});
