/*
 * Covers the screen with guide pictures, one at a time, and moves on with each tap. The index of
 * the current picture is the only state: it selects picture and label, and once it reaches the
 * number of pictures the modal hides and onDismiss is called.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WrapperModal } from '../../components/Modal/WrapperModal';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import { useLanguage } from '../../context/useLanguage';
import { ifIphoneX } from '../../platform/screen';
import { strings } from '../../services/translations';
import { commonStyles } from '../../theme/commonStyles';
import { FeedGuidePictures, TallFeedGuidePictures } from '../../theme/guidePictures';

/** Tells a newcomer of opportunities and posts, a picture for each tap. */
export default function FeedGuidanceView({ onDismiss }: { onDismiss: () => void }) {
  const pictures = ifIphoneX(TallFeedGuidePictures, FeedGuidePictures)[useLanguage()];
  // In the same order as the pictures, since one index reads both.
  const labels = [strings('feeds.top_opportunity'), strings('common.post')];
  const [shown, setShown] = useState(0);
  const showNext = () => {
    // With two pictures the first tap moves from 0 to 1, and the second from 1 to 2, which equals
    // the length and ends the guide.
    setShown(shown + 1);
    if (shown + 1 === pictures.length) onDismiss();
  };
  return (
    <WrapperModal transparent visible={shown < pictures.length}>
      <DimmingPressable
        testID="feed_guide"
        accessibilityLabel={labels[shown]}
        opacity={1}
        style={commonStyles.flex1}
        onPress={showNext}
      >
        <Picture source={pictures[shown]} contentFit="cover" style={StyleSheet.absoluteFill} />
      </DimmingPressable>
    </WrapperModal>
  );
}
